import { Text, View } from 'react-native'

import { maskMobile } from '@/common/pure/texts'
import { useAction } from '@/components/hooks/useAction'
import { createLook } from '@/components/look'
import { Empty } from '@/components/states/Empty'
import { tryToPay } from '@/features/payment/tryToPay'
import { concludePayment } from '@/features/virtual-goods/payVirtualOrder'
import { Disabled } from '@/page-shell/disabled'
import { VorlinSupport } from '@/page-shell/VorlinSupport'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { withBasicTheme } from '@/page-shell/withBasicTheme'
import { appRouter } from '@/platform/navigation/appRouter'
import { usePageInstance } from '@/platform/navigation/PageHost'
import { isPageShown } from '@/platform/navigation/pageLife'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import { showLoadingWhile } from '@/platform/overlays/loading'
import { showToast } from '@/platform/overlays/toast'
import { ScrollArea } from '@/platform/scrolling/ScrollArea'
import { useStore } from '@/store/store'
import { getImageUrlByGlobal } from '@/store/theme'

import { readPurchase } from './purchase'
import { changeQuantity, getCheckout, isBeingPriced } from './repricing'
import { VirtualCheckoutFooter } from './VirtualCheckoutFooter'
import { VirtualCheckoutProductBlock } from './VirtualCheckoutProductBlock'

/** Orders and pays the coupon checkout that the page before has put in the store. */
function VirtualCheckout() {
  const look = useLook()
  const page = usePageInstance()
  const purchase = readPurchase(usePageQuery())
  const checkout = useStore((state) => state.checkout.virtualProductCheckouts)

  const pay = useAction(async () => {
    const priced = getCheckout()
    if (!priced) return showToast({ title: '网络异常' })
    if (isBeingPriced(priced)) return
    await showLoadingWhile({ title: '提交中', mask: true }, async () => {
      const { orderId, orderAmount, orderNumber, toPayParam } = (await purchase.createOrder(priced)).data
      // Whoever has gone back meanwhile finds the order in their list.
      if (!isPageShown(page.key)) return
      const isPaid = Number(orderAmount) === 0 || (await tryToPay(toPayParam))
      const { goodsId, orderType } = purchase
      const productId = purchase.productIdOf(priced)
      const result = concludePayment(isPaid, {
        orderId,
        orderAmount,
        orderNumber,
        goodsId,
        productId,
        orderType,
      })
      if (isPageShown(page.key)) appRouter.redirectTo(result)
      else appRouter.navigateTo(result)
    })
  })

  return (
    <>
      <ScrollArea style={look.column} contentContainerStyle={look.content}>
        {checkout ? (
          <View style={look.card}>
            <VirtualCheckoutProductBlock
              product={checkout.product}
              disabled={pay.running}
              onQuantityChange={(quantity) => changeQuantity(quantity, purchase.price)}
            />
            {purchase.showsMobile && !!checkout.mobile && (
              <View style={look.mobileRow}>
                <Text style={look.label}>手机号码</Text>
                <Text style={look.mobile}>{maskMobile(checkout.mobile)}</Text>
              </View>
            )}
          </View>
        ) : (
          <Empty picture={getImageUrlByGlobal('credit-eshop-orders-empty.png')} label="没有待结算的商品" />
        )}
        <VorlinSupport />
      </ScrollArea>
      <VirtualCheckoutFooter checkout={checkout} onPay={pay.run} />
    </>
  )
}

const useLook = createLook(
  {
    column: { flex: 1 },
    content: { flexGrow: 1, justifyContent: 'space-between' },
    card: { margin: 24, paddingHorizontal: 28, borderRadius: 16, backgroundColor: '#fff' },
    mobileRow: {
      flexDirection: 'row',
      justifyContent: 'space-between',
      paddingVertical: 32,
      borderTopWidth: 1,
      borderTopColor: '#eeeeee',
    },
    label: { fontSize: 28, color: '#000000' },
    mobile: { fontSize: 28, color: '#666666' },
  },
  {
    card: { margin: 0, paddingHorizontal: 32, backgroundColor: 'transparent' },
    mobileRow: { borderTopColor: '#000000' },
  },
)

export default withBasicPage([Disabled.Share])(
  withBasicTheme({
    navigatorBar: { title: '结算页' },
    page: { disableScroll: true, enableBackgroundImage: true },
  })(VirtualCheckout),
)
