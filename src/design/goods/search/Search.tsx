import { PageType } from '@/common/enums/page'
import { Area, type AreaStyle } from '@/components/frames/Area'
import type { PageProps } from '@/design/engine/tree'
import { fieldBox, type FieldStyle } from '@/design/shared/fieldStyle'
import { trackHomeFunction } from '@/design/shared/trackTaps'
import { useEntriesInTime } from '@/design/shared/useEntriesInTime'
import { usePageInstance } from '@/platform/navigation/PageHost'
import { useWindow } from '@/platform/window'
import { Sensors } from '@/session/tracking/analytics'
import { SensorsEvent } from '@/session/tracking/analyticsVocabulary'

import { type HotWord, openSearch } from './openSearch'
import { SearchBox } from './SearchBox'

interface Props extends PageProps {
  tends?: HotWord[]
  input?: { style?: FieldStyle }
  style?: AreaStyle
}

const usualFrame = { paddingTop: 16, paddingBottom: 16, paddingLeft: 16, paddingRight: 16 }

function track(pageType: PageType | undefined) {
  if (pageType === PageType.Home) trackHomeFunction('搜索框', { goodsViewLinktype: '' })
  else if (pageType === PageType.Platform)
    Sensors.track(SensorsEvent.GoodsIndexpageClick, { indexpageType: '搜索功能' })
}

/** A search box on a band of its own. */
export default function Search({ tends = [], input, style, pageType }: Props) {
  const { width } = useWindow()
  const isMerchantPage = usePageInstance().path === '/subpackages/merchant/index'
  const hotWords = useEntriesInTime(tends)
  const field = input?.style ?? {}
  const placeholder = isMerchantPage ? '搜索专柜商品' : '搜索商品/专柜'

  function search(index: number) {
    openSearch({ hotWords, index, placeholder })
    track(pageType)
  }

  return (
    <Area style={{ ...usualFrame, ...style }}>
      <SearchBox
        hotWords={hotWords}
        placeholder={placeholder}
        color={field.color}
        style={fieldBox(field, width)}
        onPress={search}
      />
    </Area>
  )
}
