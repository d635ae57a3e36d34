import { Pressable, Text } from 'react-native'

import { createLook } from '@/components/look'

import { FixedView } from './FixedView'
import { SearchField, type SearchFieldProps } from './SearchField'

/** In design pixels: what a page leaves free above its list. */
export const SEARCH_BAR_HEIGHT = 100

interface Props extends SearchFieldProps {
  top?: number
  onClear: () => void
  onCancel: () => void
}

/** Pinned to the top of a picker. */
export function ContentSearchBar({ top = 0, onClear, onCancel, ...field }: Props) {
  const look = useLook()
  return (
    <FixedView top={top} bottom="auto" zIndex={10} style={look.bar}>
      <SearchField {...field} onClear={field.searchKeyword ? onClear : undefined} />
      <Pressable role="button" style={look.cancel} onPress={onCancel}>
        <Text style={look.cancelText}>取消</Text>
      </Pressable>
    </FixedView>
  )
}

const useLook = createLook({
  bar: {
    height: SEARCH_BAR_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 32,
    backgroundColor: '#fff',
  },
  cancel: { height: '100%', justifyContent: 'center', paddingLeft: 24, paddingRight: 32 },
  cancelText: { fontSize: 28, color: '#262626' },
})
