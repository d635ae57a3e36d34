/*
 * Shows the mall's merchants in cards, with an optional search above them and one QR popup shared
 * by all cards. Confirmed words from BrandSearch become state here, and findBrands works out the
 * visible cards from them at each render. The given entities are not changed, so an empty search
 * restores the full wall. Taps in a BrandCard come back here, either to open the popup or to track
 * the merchant and go to its page.
 */
import { useState } from 'react'
import { Text, type TextStyle, View } from 'react-native'

import { PageType } from '@/common/enums/page'
import { Area, type AreaStyle } from '@/components/frames/Area'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import type { PageProps } from '@/design/engine/tree'
import { fieldBox, type FieldStyle } from '@/design/shared/fieldStyle'
import { trackHomeFunction } from '@/design/shared/trackTaps'
import { appRouter } from '@/platform/navigation/appRouter'
import { pageUrl } from '@/platform/navigation/url'
import { useWindow } from '@/platform/window'
import { track } from '@/session/tracking/tracker'
import { EC_BRANDWALL_MLINK_CLICK, EC_BRANDWALL_SEARCH } from '@/session/tracking/trackerEvents'

import { BrandCard, type Tag } from './BrandCard'
import { type Card, findBrands, type Merchant, subsiteOf } from './brands'
import { BrandSearch, type BrandWallSearch } from './BrandSearch'
import type { CardStyle } from './configuredStyle'
import { QrCodePopup } from './QrCodePopup'

/** The parts that an operator can switch on. */
export enum BrandWallController {
  /**
   * The values are compared with the entries of the controller list, so they must stay as they are
   * saved there.
   */
  Search = 'search',
  Tag = 'tag',
}

/** Lengths are design pixels. */
interface Props extends PageProps {
  entities?: Card[]
  controller?: BrandWallController[]
  inputAlign?: BrandWallSearch
  inputStyle?: FieldStyle
  style?: AreaStyle
  cardStyle?: CardStyle
  cardTitleStyle?: TextStyle
  cardContentStyle?: TextStyle
  tagStyle?: Tag['style']
  tagContent?: string
  noResultHint?: string
}

/**
 * Style is spread over this frame, so each side that the operator sets replaces its 16 and the
 * others keep theirs.
 */
const usualFrame = { paddingTop: 16, paddingBottom: 16, paddingLeft: 16, paddingRight: 16 }

/** The mall's merchants as logos in cards. */
export default function BrandWall({
  entities = [],
  controller = [],
  inputAlign,
  inputStyle = {},
  style = {},
  cardStyle,
  cardTitleStyle,
  cardContentStyle,
  tagStyle,
  tagContent,
  noResultHint,
  pageType,
}: Props) {
  const look = useLook()
  const { width } = useWindow()
  const [words, setWords] = useState('')
  // The card and the open flag are separate, so closing leaves the card in place and the popup
  // still has its content while it fades.
  const [qrCard, setQrCard] = useState<Card>()
  const [isQrCodeOpened, setQrCodeOpened] = useState(false)
  // Blank words give back the entities unchanged. Otherwise cards without a matching merchant drop
  // out as a whole.
  const cards = findBrands(entities, words)

  // An empty search resets the wall and is not tracked as a search.
  function search(next: string) {
    setWords(next)
    if (next) track({ name: EC_BRANDWALL_SEARCH, trigger: '', data: { keyword: next } })
  }

  function showQrcode(card: Card) {
    setQrCard(card)
    setQrCodeOpened(true)
  }

  // Tracking is called before navigation. On a topic page the tap is also counted as a home
  // function.
  function goMerchantPage(merchant: Merchant) {
    const { merchantId, merchantName } = merchant
    track({ name: EC_BRANDWALL_MLINK_CLICK, trigger: '', data: { merchantId, merchantName } })
    if (pageType === PageType.Topic) trackHomeFunction('品牌墙')
    // The mall comes from the merchant's own fields or, failing these, from its id: an id of
    // "12,345" gives a subsiteId of "12".
    const url = pageUrl('/subpackages/merchant/index', { merchantId, subsiteId: subsiteOf(merchant) })
    appRouter.navigateTo({ url })
  }

  // With paddings of 16 set at the left and right, a tile is (750 - 16 - 16 - 124) / 4 = 148.5
  // design pixels wide. The index in the key tells cards with equal titles apart. The hint for no
  // results also appears when there are no entities at all, and an empty noResultHint counts as
  // missing.
  return (
    <Area style={{ ...usualFrame, ...style }}>
      {controller.includes(BrandWallController.Search) && (
        <BrandSearch
          align={inputAlign}
          color={inputStyle.color}
          style={fieldBox(inputStyle, width)}
          onSearch={search}
        />
      )}
      <View style={look.cards}>
        {drawRows(cards, (card, index) => (
          <BrandCard
            key={`${card.title}_${index}`}
            card={card}
            tileWidth={(750 - (style.paddingLeft ?? 0) - (style.paddingRight ?? 0) - 124) / 4}
            style={cardStyle}
            titleStyle={cardTitleStyle}
            contentStyle={cardContentStyle}
            tag={
              controller.includes(BrandWallController.Tag)
                ? { content: tagContent, style: tagStyle }
                : undefined
            }
            onShowQrCode={() => showQrcode(card)}
            onOpen={goMerchantPage}
          />
        ))}
      </View>
      {!cards.length && <Text style={look.noShop}>{noResultHint || '没有找到您搜索的品牌'}</Text>}
      <QrCodePopup visible={isQrCodeOpened} card={qrCard} onClose={() => setQrCodeOpened(false)} />
    </Area>
  )
}

const useLook = createLook({
  cards: { gap: 20 },
  noShop: { paddingTop: 80, paddingBottom: 80, textAlign: 'center', fontSize: 28, color: '#767676' },
})
