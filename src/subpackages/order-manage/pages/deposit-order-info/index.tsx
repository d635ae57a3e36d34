import { Fragment } from 'react'
import { Pressable, Text, View } from 'react-native'

import { useIsLoggedIn } from '@/components/hooks/useIsLoggedIn'
import { useLoad } from '@/components/hooks/useLoad'
import { useLoadingIndicator } from '@/components/hooks/useLoadingIndicator'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { ThemeButton } from '@/components/inputs/ThemeButton'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { LoadFailure } from '@/components/states/LoadFailure'
import { PartFailure } from '@/components/states/PartFailure'
import { Fact } from '@/components/texts/Fact'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { withBasicTheme } from '@/page-shell/withBasicTheme'
import { appRouter } from '@/platform/navigation/appRouter'
import { pageUrl } from '@/platform/navigation/url'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import { ScrollArea } from '@/platform/scrolling/ScrollArea'
import type { Id } from '@/services/client'
import {
  type DepositOrderPosReceipt,
  getDepositOrderInfo,
  getDepositOrderPosReceipts,
  getShoppingListGuideByOrderId,
} from '@/services/orders/depositOrder'
import { checkLoginByTenant } from '@/session/login/loginPage'
import { requestErrorHandler } from '@/session/requestErrorHandler'
import { getImageUrlByGlobal } from '@/store/theme'

import { DepositGoods } from '../../deposit/DepositGoods'
import { depositStatusLabels } from '../../deposit/depositStatusLabels'
import { ShoppingGuideInfo } from './ShoppingGuideInfo'

declare module '@/platform/navigation/pageQueries' {
  interface PageQueries {
    '/subpackages/order-manage/pages/deposit-order-info/index': { id: Id }
  }
}

const paymentModeLabels: Partial<Record<string, string>> = {
  THIRDPARTY: '第三方在线支付',
  INTERNALLY: '内部在线支付',
}

function DepositOrderInfo() {
  const look = useLook()
  const { primary } = useThemeTones()
  const { id = '' } = usePageQuery<'/subpackages/order-manage/pages/deposit-order-info/index'>()
  const isLoggedIn = useIsLoggedIn()
  const order = useLoad(
    isLoggedIn && (async () => (await getDepositOrderInfo(id)).data),
    [id],
    requestErrorHandler,
  )
  const { data } = order
  const receipts = useLoad(
    data && (async () => (await getDepositOrderPosReceipts(id)).data),
    [id],
    requestErrorHandler,
  )
  const guide = useLoad(data && (async () => (await getShoppingListGuideByOrderId(id, 'DEPOSIT')).data), [id])
  useLoadingIndicator(order.loading)

  async function refresh() {
    await order.reload()
    void receipts.reload()
    void guide.reload()
  }

  if (!isLoggedIn)
    return (
      <ThemeButton style={look.login} onPress={() => checkLoginByTenant()}>
        登录后查看订单
      </ThemeButton>
    )
  if (order.failed) return <LoadFailure error={order.error} onRetry={order.reload} />
  if (!data) return null

  const amount = data.orderAmount == null ? '' : `¥${data.orderAmount}`
  return (
    <ScrollArea contentContainerStyle={look.page} onRefresh={refresh}>
      <View style={[look.band, { backgroundColor: primary }]}>
        <Text role="heading" style={look.status}>
          {depositStatusLabels[data.status ?? '']}
        </Text>
      </View>
      <View style={look.section}>
        <DepositGoods
          title={[data.subsite?.name, data.merchant?.name].filter(Boolean).join('-')}
          items={data.items}
          priceStyle={{ color: primary }}
        />
      </View>
      {guide.failed && <PartFailure text="导购信息加载失败" onRetry={guide.reload} />}
      {!!guide.data && (
        <View style={look.section}>
          <ShoppingGuideInfo shoppingGuideInfo={guide.data} />
        </View>
      )}
      <View style={look.section}>
        <Fact isBill label="商品金额">
          {amount}
        </Fact>
        <Fact isBill label="实付金额" valueStyle={look.paid}>
          {amount}
        </Fact>
      </View>
      {receipts.failed && <PartFailure text="订金销售单加载失败" onRetry={receipts.reload} />}
      {!!receipts.data?.length && (
        <View style={look.section}>
          <Text role="heading" style={look.title}>
            订金销售单
          </Text>
          {drawRows(receipts.data, (receipt, index) => (
            <PosReceipt key={index} {...receipt} />
          ))}
        </View>
      )}
      <View style={look.section}>
        <Fact isBill label="订单编号：">
          {data.orderNo}
        </Fact>
        <Fact isBill label="创建时间：">
          {data.orderCreateTime}
        </Fact>
        {drawRows(data.paymentRecords, ({ paidTime, paymentModeType }, index) => (
          <Fragment key={index}>
            <Fact isBill label="付款时间：">
              {paidTime}
            </Fact>
            <Fact isBill label="支付方式：">
              {paymentModeLabels[paymentModeType ?? '']}
            </Fact>
          </Fragment>
        ))}
        <Fact isBill label="开单导购：">
          {data.guideInfo?.name}
        </Fact>
      </View>
    </ScrollArea>
  )
}

function PosReceipt({ posReceiptId: billId, posReceiptNo, orderAmount, createTime }: DepositOrderPosReceipt) {
  const look = useLook()
  const facts = (
    <View style={look.facts}>
      <Fact isBill label="订单编号：">
        {posReceiptNo}
      </Fact>
      <Fact isBill label="使用金额：">
        {orderAmount}
      </Fact>
      <Fact isBill label="下单时间：">
        {createTime}
      </Fact>
    </View>
  )
  if (!billId) return <View style={look.receipt}>{facts}</View>
  const url = pageUrl('/subpackages/electronic-bill/pages/detail/index', { billId })
  return (
    <Pressable role="link" style={look.receipt} onPress={() => appRouter.redirectTo({ url })}>
      {facts}
      <ImagePlus src={getImageUrlByGlobal('icon_right_small@2x.png')} style={look.arrow} />
    </Pressable>
  )
}

const useLook = createLook(
  {
    page: { paddingBottom: 64 },
    login: { minHeight: 80, alignSelf: 'center', marginTop: 320, paddingHorizontal: 64 },
    band: { minHeight: 160, justifyContent: 'center', paddingHorizontal: 32 },
    status: { fontSize: 40, fontWeight: 700, color: '#fff' },
    section: { gap: 20, padding: 32, borderTopWidth: 24, borderTopColor: '#f6f6f6', backgroundColor: '#fff' },
    title: { fontSize: 28, fontWeight: 600, color: '#000' },
    paid: { fontWeight: 700, color: '#f04134' },
    receipt: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 12,
      padding: 20,
      borderRadius: 12,
      backgroundColor: 'rgba(0, 0, 0, 0.03)',
    },
    facts: { flex: 1, gap: 12 },
    arrow: { width: 28, height: 28 },
  },
  { section: { borderTopWidth: 2, borderTopColor: '#000', backgroundColor: 'transparent' } },
)

export default withBasicPage()(
  withBasicTheme({
    navigatorBar: { customOptions: { navigationBarBackgroundColor: 'transparent' } },
    page: { enableBackgroundImage: true },
  })(DepositOrderInfo),
)
