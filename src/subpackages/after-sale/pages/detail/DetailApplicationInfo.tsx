import { useState } from 'react'
import { Pressable, Text, View } from 'react-native'

import { AfterSaleType, SendBackModeNumberEnum } from '@/common/enums/afterSale'
import { ProductPricingType } from '@/common/enums/product'
import { ThemeButton } from '@/components/inputs/ThemeButton'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { OverlayPopup } from '@/components/overlays/OverlayPopup'
import { OrderPrice } from '@/features/orders/OrderPrice'
import { appRouter } from '@/platform/navigation/appRouter'
import { pageUrl } from '@/platform/navigation/url'
import type {
  AfterSaleRefundInfo,
  GoodsAfterSaleRecord,
  ServiceApply,
  ServiceApplyProduct,
} from '@/services/after-sale/afterSaleRecords'

import { breakDownRefund } from '../../shared/amountLines'
import { getPointsAmountText, hasPointsProduct, inYuan } from '../../shared/amounts'
import { ApplicationFacts } from '../../shared/ApplicationFacts'
import { GoodsRow } from '../../shared/GoodsRow'
import { Panel } from '../../shared/Panel'
import { countText, weightText } from '../../shared/quantities'

const waysBack: Partial<Record<number, string>> = {
  [SendBackModeNumberEnum.Client]: '商品通过快递寄回',
  [SendBackModeNumberEnum.Store]: '商品送回至门店',
}

const amountTextOf = (info: AfterSaleRefundInfo, isPointsProductOrder: boolean) =>
  isPointsProductOrder
    ? getPointsAmountText(info.refundAmount, info.refundPoint)
    : inYuan(info.refundTotalAmount)

interface Props {
  record: GoodsAfterSaleRecord
  apply: ServiceApply
  isRadius: boolean
}

export function DetailApplicationInfo({ record, apply, isRadius }: Props) {
  const [isPricePopupOpened, setPricePopupOpened] = useState(false)
  const { applyRefundInfo, payModeShowName } = record
  const products = record.serviceApplyProductVoList ?? []
  const isPointsProductOrder = hasPointsProduct(products)
  return (
    <Panel title="售后商品" isRadius={isRadius}>
      {drawRows(products, (product) => (
        <ProductRow key={product.id} product={product} isPointsProductOrder={isPointsProductOrder} />
      ))}
      <ApplicationFacts
        number={apply.serviceApplyNumber}
        type={apply.applyType === AfterSaleType.Refund ? '仅退款' : '退货退款'}
        reason={apply.reasonName}
        amount={applyRefundInfo ? amountTextOf(applyRefundInfo, isPointsProductOrder) : ''}
        onExplainAmount={() => setPricePopupOpened(true)}
        remark={apply.memberRemark}
        wayBack={waysBack[apply.serviceApplyExpress?.sendBackMode ?? 0]}
        pictures={apply.pictures}
      />
      {applyRefundInfo && (
        <ApplicationFormAmountPopup
          amountInfo={{ ...applyRefundInfo, payModeShowName }}
          isPointsProductOrder={isPointsProductOrder}
          visible={isPricePopupOpened}
          onClose={() => setPricePopupOpened(false)}
        />
      )}
    </Panel>
  )
}

function ProductRow({
  product,
  isPointsProductOrder,
}: {
  product: ServiceApplyProduct
  isPointsProductOrder: boolean
}) {
  const look = useLook()
  const { productId, goodsId, refundMoney, quantity } = product
  const isWeighed = product.productType === ProductPricingType.Weight
  const price = isPointsProductOrder ? (
    <Text style={look.points}>{getPointsAmountText(refundMoney, product.refundPoints)}</Text>
  ) : (
    <OrderPrice sign="￥" amount={refundMoney} isWeighed={isWeighed}>
      {isWeighed && `/${product.priceDisplayUnit || 'kg'}`}
    </OrderPrice>
  )
  return (
    <Pressable
      role="link"
      onPress={() =>
        appRouter.navigateTo({ url: pageUrl('/subpackages/product-detail/index', { productId, goodsId }) })
      }
    >
      <GoodsRow
        picture={product.url}
        name={product.productName}
        nameLines={1}
        styleName={product.productStyleName}
        productType={product.productType}
        price={price}
        quantity={countText(isWeighed ? weightText(quantity, product.displayUnit) : quantity)}
      />
    </Pressable>
  )
}

interface PopupProps {
  amountInfo: AfterSaleRefundInfo
  isPointsProductOrder: boolean
  visible: boolean
  onClose: () => void
}

function ApplicationFormAmountPopup({ amountInfo, isPointsProductOrder, visible, onClose }: PopupProps) {
  const look = useLook()
  const { paid, returned, recycled } = breakDownRefund(amountInfo, isPointsProductOrder)
  return (
    <OverlayPopup
      overlayStyle="action-sheet"
      actionSheetTitle="申请金额"
      isOpened={visible}
      enableThemeBackground
      onClose={onClose}
      onOverlayClick={onClose}
    >
      <View style={look.popup}>
        <View style={[look.line, look.total]}>
          <Text style={look.totalText}>合计</Text>
          <Text style={look.totalText}>{amountTextOf(amountInfo, isPointsProductOrder)}</Text>
        </View>
        {[...paid, ...returned].map(({ label, value }) => (
          <View key={label} style={look.line}>
            <Text style={look.text}>{label}</Text>
            <Text style={look.text}>{value}</Text>
          </View>
        ))}
        {recycled.map(({ label, value }, index) => (
          <View key={index} style={[look.line, look.recycled]}>
            <Text style={[look.text, look.faint]}>{label}</Text>
            <Text style={[look.text, look.faint]}>{value}</Text>
          </View>
        ))}
        <ThemeButton style={look.confirm} onPress={onClose}>
          我知道了
        </ThemeButton>
      </View>
    </OverlayPopup>
  )
}

const useLook = createLook({
  points: { fontSize: 28, fontWeight: 500, color: '#000' },
  popup: { paddingHorizontal: 32, paddingBottom: 40 },
  line: { minHeight: 72, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  total: { minHeight: 100, marginBottom: 16, borderBottomWidth: 2, borderBottomColor: '#e3e3e3' },
  totalText: { fontSize: 32, lineHeight: 46, fontWeight: 500, color: '#000' },
  text: { fontSize: 26, lineHeight: 38, color: '#000' },
  recycled: { minHeight: 52, paddingLeft: 40 },
  faint: { color: '#999' },
  confirm: { minHeight: 64, marginTop: 48, marginHorizontal: 8, fontSize: 24 },
})
