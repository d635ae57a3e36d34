import { Pressable, StyleSheet, Text, View } from 'react-native'

import { useAction } from '@/components/hooks/useAction'
import type { CartButtonSizeEnum, CartModeEnum } from '@/features/goods/card/cardEnums'
import { CartButton } from '@/features/goods/card/CartButton'
import type { CreditProductItem } from '@/services/points/creditShop'

import { remindOfOffer } from '../remindOfOffer'
import {
  CreditControllerEnum as Part,
  CreditProductLayoutEnum,
  CreditTitleLayoutEnum,
  type ProductListLayoutEnum,
} from './creditEnums'
import { hasReferencePrice, isSoldOutForGood, stockTips } from './creditRules'
import { FormatedPoint } from './FormatedPoint'
import { OfferPicture } from './OfferPicture'
import { SalesNotice } from './SalesNotice'

interface Props {
  good: CreditProductItem
  layout: CreditProductLayoutEnum
  cardLayout: ProductListLayoutEnum
  controller: string[]
  titleLayout: CreditTitleLayoutEnum
  boldTitle: boolean
  cartMode: CartModeEnum
  cartText: string
  cartColor?: string
  cartSize: CartButtonSizeEnum
  priceColor?: string
  marketColor?: string
  /** The width of the picture to its height. */
  ratio: number
  pagesType: string
  onClick: (good: CreditProductItem) => void
  onCartClick: (good: CreditProductItem) => void
}

export function CreditProduct(props: Props) {
  const { good, controller, pagesType } = props
  const remind = useAction(() => remindOfOffer(good.ruleId, good))
  const isRow = props.layout === CreditProductLayoutEnum.List
  const isCentred = !isRow && props.titleLayout === CreditTitleLayoutEnum.Column
  const shows = (part: Part) => controller.includes(part)
  return (
    <Pressable
      accessible={false}
      role="link"
      style={[styles.card, isRow && styles.row]}
      onPress={() => props.onClick(good)}
    >
      <OfferPicture
        good={good}
        alt={shows(Part.Name) ? undefined : good.name}
        style={isRow ? styles.smallPicture : { aspectRatio: props.ratio }}
      />
      {controller.length > 0 && (
        <View style={[styles.footer, isRow && styles.footerBeside]}>
          {shows(Part.Name) && (
            <Text
              numberOfLines={2}
              style={[
                isRow ? styles.nameBeside : styles.name,
                props.boldTitle && styles.bold,
                isCentred && styles.centredText,
                isSoldOutForGood(good) && styles.grey,
              ]}
            >
              {good.name}
            </Text>
          )}
          <View style={[styles.info, isRow && styles.infoBeside, isCentred && styles.column]}>
            <View style={[styles.facts, isCentred && styles.centred]}>
              <View style={[isRow && styles.pricesBeside, isCentred && styles.centred]}>
                {shows(Part.Price) && (
                  <FormatedPoint
                    points={good.points}
                    value={good.price}
                    color={props.priceColor}
                    pagesType={pagesType}
                  />
                )}
                {shows(Part.MarketPrice) && hasReferencePrice(good) && (
                  <FormatedPoint
                    mode="deleted"
                    points={good.basisPoint}
                    value={good.basisSalesPrice}
                    color={props.marketColor}
                  />
                )}
              </View>
              {shows(Part.Inventory) && <CreditPointTxt stock={stockTips(good)} />}
            </View>
            {shows(Part.Buy) && (
              <CartButton
                mode={props.cartMode}
                text={props.cartText}
                color={props.cartColor}
                size={props.cartSize}
                label={`购买${good.name ?? ''}`}
                customStyles={!isCentred && styles.button}
                onClick={() => props.onCartClick(good)}
              />
            )}
          </View>
          <SalesNotice
            showRemind={good.showRemind}
            saleTimeStr={good.saleTimeStr}
            cardLayout={props.cardLayout}
            onWechatSubscribeClick={remind.run}
          />
        </View>
      )}
    </Pressable>
  )
}

export function CreditPointTxt({ stock }: { stock: string }) {
  return stock ? <Text style={styles.stock}>{stock}</Text> : null
}

const styles = StyleSheet.create({
  card: { flexGrow: 1 },
  row: { flexDirection: 'row', alignItems: 'center' },
  smallPicture: { width: 100, height: 100 },
  footer: { flexGrow: 1, padding: 12 },
  footerBeside: { flex: 1, alignSelf: 'stretch', paddingVertical: 8 },
  name: { minHeight: 42, fontSize: 13, lineHeight: 21, color: '#000' },
  nameBeside: { fontSize: 13, lineHeight: 20, color: '#000' },
  bold: { fontWeight: 'bold' },
  grey: { color: '#999' },
  centredText: { textAlign: 'center' },
  info: { marginTop: 4, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end', rowGap: 4 },
  infoBeside: { marginTop: 'auto', paddingTop: 4, flexWrap: 'nowrap' },
  column: { flexDirection: 'column', flexWrap: 'nowrap', alignItems: 'center' },
  facts: { flexGrow: 1, flexShrink: 1 },
  centred: { alignItems: 'center' },
  pricesBeside: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 10 },
  button: { marginLeft: 'auto' },
  stock: { paddingTop: 4, fontSize: 11, fontWeight: 400, color: '#999' },
})
