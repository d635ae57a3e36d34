/*
 * Lists the guides of the page's merchant and opens the business card of the one tapped. The
 * number of guides decides the layout: one wide card, two or three side by side, or a scrolling
 * strip. The operator's style is split so that borders and shadow go to the cards and the rest to
 * the area around them.
 */
import { useState } from 'react'
import { View } from 'react-native'

import { Area, type AreaStyle } from '@/components/frames/Area'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { PartFailure } from '@/components/states/PartFailure'
import { usePageMerchantGuides } from '@/design/shared/pageMerchant'
import { showToast } from '@/platform/overlays/toast'
import { ScrollArea } from '@/platform/scrolling/ScrollArea'
import type { MerchantUser } from '@/services/merchants/merchant'

import { GuideCardPopup } from './GuideCardPopup'
import { ShoppingGuideItem } from './ShoppingGuideItem'
import { splitStripStyle } from './stripStyle'

const MOST_SIDE_BY_SIDE = 3

/** The shopping guides of the merchant on whose page it stands. */
export default function MerchantGuide({ style = {} }: { style?: AreaStyle }) {
  const look = useLook()
  const { data: guides, failed, reload } = usePageMerchantGuides()
  // The guide whose card is open; undefined means that none is.
  const [openGuide, setOpenGuide] = useState<MerchantUser>()
  const { card, strip } = splitStripStyle(style)

  // A guide without a card picture gets a toast instead of a popup with nothing to save.
  function openMerchantUserInfo(guide: MerchantUser) {
    if (guide.wechatCardPicture?.path) setOpenGuide(guide)
    else showToast({ title: '导购还没有上传名片哦', mask: true })
  }

  // Stands after the hooks, which must run in the same order at each render.
  if (failed) return <PartFailure text="导购加载失败" onRetry={reload} />
  const cards = drawRows(guides, (guide) => (
    <ShoppingGuideItem
      key={guide.id}
      user={guide}
      mode={guides.length === 1 ? 'horizontal' : 'vertical'}
      style={card}
      onOpen={() => openMerchantUserInfo(guide)}
    />
  ))
  return (
    <Area style={strip}>
      {guides.length > MOST_SIDE_BY_SIDE ? (
        <ScrollArea horizontal style={look.margins} contentContainerStyle={look.many}>
          {cards}
        </ScrollArea>
      ) : (
        <View style={[look.few, guides.length === 2 && look.two]}>{cards}</View>
      )}
      {openGuide && <GuideCardPopup merchantUser={openGuide} onClose={() => setOpenGuide(undefined)} />}
    </Area>
  )
}

/**
 * Two cards of 208 spread to the ends of their row would lie far apart. On a width of 750 the
 * right margin of 266 leaves 452 for them, and so a gap of 36.
 */
const useLook = createLook({
  margins: { marginHorizontal: 32 },
  many: { padding: 16, gap: 40 },
  few: { marginLeft: 32, marginRight: 32, flexDirection: 'row', justifyContent: 'space-between' },
  two: { marginRight: 266 },
})
