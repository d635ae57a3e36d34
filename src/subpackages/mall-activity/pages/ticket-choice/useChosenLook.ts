import { hexToRgba } from '@/common/pure/colors'
import { useThemeTones } from '@/components/hooks/useThemeTones'

/** The colours of a date, a round or a ticket. */
export function useChosenLook(isChosen: boolean, isDisabled = false) {
  const { primary } = useThemeTones()
  if (isChosen)
    return { color: primary, box: { borderColor: primary, backgroundColor: hexToRgba(primary, 0.05) } }
  return { color: isDisabled ? '#999999' : '#000', box: { borderColor: '#fff', backgroundColor: '#fff' } }
}
