import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { type DesignedLink, followLink } from '@/design/shared/Linked'
import { Sensors } from '@/session/tracking/analytics'
import { SensorLinkTargetNames } from '@/session/tracking/analyticsLabels'
import { SensorsEvent } from '@/session/tracking/analyticsVocabulary'

import { Chip, Chips } from './Chips'
import { SearchBlock } from './SearchBlock'

export interface CommonlyUsedLink {
  title: string
  operator?: DesignedLink
}

interface Props {
  title?: string
  isOutlined: boolean
  commonlyUsedNavigate: CommonlyUsedLink[]
}

function follow({ title, operator }: CommonlyUsedLink) {
  if (!operator) return
  const target = operator.params?.target ?? ''
  void followLink(operator)
  Sensors.track(SensorsEvent.SearchHomepage, {
    search_keyword: title,
    search_plant: '',
    search_function: '常用功能',
    search_result_type: SensorLinkTargetNames[target] ?? target,
  })
}

/** Links to what members come for most. */
export function CommonlyUsed({ title, isOutlined, commonlyUsedNavigate }: Props) {
  const look = useLook()
  if (!commonlyUsedNavigate.length) return null
  return (
    <SearchBlock title={title || '常用功能'}>
      <Chips>
        {drawRows(commonlyUsedNavigate, (entry, index) => (
          <Chip
            key={index}
            label={entry.title}
            style={[look.chip, isOutlined && look.outlined]}
            onPress={() => follow(entry)}
          />
        ))}
      </Chips>
    </SearchBlock>
  )
}

const useLook = createLook({
  chip: { paddingLeft: 30, paddingRight: 30 },
  outlined: {
    borderRadius: 8,
    borderWidth: 1,
    borderColor: 'rgba(0, 0, 0, 0.5)',
    backgroundColor: '#FFFFFF',
  },
})
