import { type ReactNode, useState } from 'react'
import { ScrollView } from 'react-native'

import { RefundType } from '@/common/enums/virtualProduct'
import { useLoad } from '@/components/hooks/useLoad'
import { createLook } from '@/components/look'
import { OverlayPopup } from '@/components/overlays/OverlayPopup'
import { getShoppingewardRules } from '@/services/activities/mallActivity'
import type { ProductDetail } from '@/services/goods/productDetail'
import { requestErrorHandler } from '@/session/requestErrorHandler'
import type { Goods } from '@/store/records/goods'

import { describeLimit } from './price/LimitTag'
import { DetailLine, DetailText, ProductsDetailList } from './rows/ProductsDetailList'
import { ServiceIcon } from './rows/ServiceIcon'
import { ServiceMark } from './rows/ServiceMark'
import { SheetNote } from './rows/SheetNote'
import { SoftTag } from './rows/SoftTag'
import { useRowSheet } from './rows/useRowSheet'

interface Props {
  isVirtual?: boolean
  goods?: Goods | null
  serviceTags?: ProductDetail['serviceTags']
  notSupportInvoicing?: boolean | null
}

const notSupportInvoice = {
  title: '不可开发票',
  explain: '本商品不支持开具发票',
  icon: 'icon_not_suport_invoice.png',
}

const refundRules: Record<string, string | undefined> = {
  [RefundType.Expire]: '优惠券到期未使用，系统将自动发起退款，到您的支付账户',
  [RefundType.AnyTime]: '优惠券未使用，进入订单详情页可申请退款',
  [RefundType.PackageRefund]:
    '购买的商品为礼包，礼包中含有多张券时，全部券未使用或未消费，礼包可申请售后退款，礼包中的部分券已使用，不支持售后退款。',
}

/** What holds for this product in particular: invoices, refunds, limits and rewards. */
export function ProductDetailServices(props: Props) {
  if (props.isVirtual) return <CouponServices {...props} />
  return props.notSupportInvoicing ? <GoodsServices /> : null
}

/** Of goods that are delivered, only that there is no invoice: the mall's promises have a row of their own. */
function GoodsServices() {
  const sheet = useRowSheet()
  const { title, explain, icon } = notSupportInvoice
  return (
    <>
      <ProductsDetailList title="服务" onClick={sheet.toggle}>
        <ServiceMark text={title} picture={icon} />
      </ProductsDetailList>
      <ServicePopup isOpened={sheet.visible} onClose={sheet.close}>
        <SheetNote hasLine title={title} text={explain} icon={<ServiceIcon picture={icon} />} />
      </ServicePopup>
    </>
  )
}

function CouponServices({ goods, serviceTags }: Props) {
  const [isOpened, setOpened] = useState(false)
  const { data: shoppingRewardTag } = useLoad(
    async () => (await getShoppingewardRules(String(goods?.productId ?? ''), 'VIRTUAL_PRODUCT')).data,
    [],
    requestErrorHandler,
    { keep: true },
  )
  const tags = (serviceTags ?? []).flatMap(({ code, describe }) =>
    describe ? { rule: refundRules[code ?? ''], describe } : [],
  )
  const rewards = shoppingRewardTag ?? []
  const limit = goods?.limitQuantity ?? 0
  const notices = [
    ...(limit > 0 ? [`限购${limit}件`] : []),
    ...(goods?.crowdInfos?.length ? ['限指定会员人群'] : []),
  ]

  const rows = [
    { title: '服务', detail: tags.map(({ describe }) => <ServiceMark key={describe} text={describe} />) },
    { title: '须知', detail: notices.map((text) => <SoftTag key={text} text={text} />) },
    { title: '送积分', detail: rewards.map(({ id, name }) => <DetailText key={id}>{name}</DetailText>) },
  ].filter(({ detail }) => detail.length > 0)

  return (
    <>
      {rows.map(({ title, detail }, index) => (
        <ProductsDetailList
          key={title}
          title={title}
          line={index < rows.length - 1 ? 'below' : undefined}
          onClick={() => setOpened(true)}
        >
          <DetailLine wraps>{detail}</DetailLine>
        </ProductsDetailList>
      ))}
      <ServicePopup isOpened={isOpened} onClose={() => setOpened(false)}>
        {tags.map(({ rule, describe }) => rule && <SheetNote key={describe} title={describe} text={rule} />)}
        {limit > 0 && <SheetNote title="限购" text={describeLimit(limit)} />}
        {rewards.length > 0 && <SheetNote title="送积分" text={rewards.map(({ name }) => name).join(',')} />}
      </ServicePopup>
    </>
  )
}

function ServicePopup({
  isOpened,
  onClose,
  children,
}: {
  isOpened: boolean
  onClose: () => void
  children: ReactNode
}) {
  const look = useLook()
  return (
    <OverlayPopup
      overlayStyle="action-sheet"
      actionSheetTitle="服务"
      isOpened={isOpened}
      onClose={onClose}
      onOverlayClick={onClose}
    >
      <ScrollView style={look.notes}>{children}</ScrollView>
    </OverlayPopup>
  )
}

const useLook = createLook({ notes: { minHeight: 528, maxHeight: 900 } })
