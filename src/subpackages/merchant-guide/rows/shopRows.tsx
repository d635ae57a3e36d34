/*
 * Builds the list rows for the guide, the brand page and the quick-point shops on one frame,
 * `Row`. The frame draws the logo and the name and handles opening the shop; each kind of row only
 * adds its lines below the name. Texts come from the shop text helpers, so the rows hold no
 * wording of their own.
 */
import type { ReactNode } from 'react'
import { Pressable, Text, View } from 'react-native'

import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { openShop } from '@/features/merchants/openShop'

import {
  MerchantGuideMarksImage,
  ShopLogo,
  ShopName,
  ShopPlace,
  type ShopProps,
  ShopTags,
  ShopWay,
} from './shopParts'
import { floorsText, pointRulesOf, salesText } from './shopTexts'

/**
 * `showLine` draws a divider under the text column only, not under the logo.
 */
interface RowProps extends ShopProps {
  showLine?: boolean
  /** The shop's page is told that it was found by a search. */
  isSearch?: boolean
}

/**
 * The outer press area is hidden from assistive technology and the name carries the link role,
 * since a child may be a control itself, such as the map button. Both presses share `open`, so
 * `isSearch` reaches the shop's page either way.
 */
function Row({ shop, showLine, isSearch, children }: RowProps & { children: ReactNode }) {
  const look = useLook()
  const open = () => openShop(shop, isSearch)
  return (
    <Pressable accessible={false} tabIndex={-1} style={look.row} onPress={open}>
      <ShopLogo shop={shop} />
      <View style={[look.text, showLine && look.line]}>
        <ShopName shop={shop} onPress={open} />
        {children}
      </View>
    </Pressable>
  )
}

export function MerchantGuideItem(row: RowProps) {
  return (
    <Row {...row}>
      <ShopTags shop={row.shop} />
      <ShopWay shop={row.shop} />
      <MerchantGuideMarksImage shop={row.shop} />
    </Row>
  )
}

export function MerchantBrandItem({ shop }: ShopProps) {
  const look = useLook()
  // The frame draws its sales strip from the shop it is given, so the strip is switched off on a
  // copy. The shop in the list stays unchanged, and the line below still reads the original flag.
  const { isSimple } = useThemeTones()
  // The simplicity look keeps the logo clean, and tells the sales beside it.
  return (
    <Row shop={isSimple ? { ...shop, showSalesQuantity: false } : shop} showLine={!isSimple}>
      {isSimple && !!shop.showSalesQuantity && <Text style={look.note}>{salesText(shop)}</Text>}
      <Text style={look.note}>{floorsText(shop)}</Text>
    </Row>
  )
}

export function MerchantQuickPointItem({ shop, showLine }: Omit<RowProps, 'isSearch'>) {
  const look = useLook()
  const { primary } = useThemeTones()
  // Odd positions get the theme colour: in 每满, 100, 元,送, 10, 积分 these are 100 and 10. The words
  // have no id and a fixed order, so the index will do as the key.
  return (
    <Row shop={shop} showLine={showLine}>
      <ShopPlace shop={shop} />
      <View style={look.rules}>
        {pointRulesOf(shop).map(({ label, words }) => (
          <View key={label} style={look.rule}>
            <Text style={look.label}>{label}</Text>
            <Text numberOfLines={1} style={look.words}>
              {words.map((word, index) => (
                <Text key={index} style={index % 2 === 1 && { color: primary }}>
                  {word}
                </Text>
              ))}
            </Text>
          </View>
        ))}
      </View>
    </Row>
  )
}

/**
 * The minimum height includes the padding, so `line` needs 168: the 136 of the logo plus 32 below
 * it.
 */
const useLook = createLook({
  row: { flexDirection: 'row', paddingTop: 32, paddingLeft: 32 },
  text: { flex: 1, minHeight: 136, marginLeft: 24, paddingRight: 32 },
  line: { minHeight: 168, paddingBottom: 32, borderBottomWidth: 1, borderBottomColor: '#e3e3e3' },
  note: { marginTop: 12, fontSize: 24, color: '#999' },
  rules: { marginTop: 20 },
  rule: { flexDirection: 'row' },
  label: { minWidth: 104, fontSize: 22, lineHeight: 32, color: '#666' },
  words: { flex: 1, fontSize: 22, lineHeight: 32, color: '#000' },
})
