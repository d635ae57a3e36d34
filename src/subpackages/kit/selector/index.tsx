import { useState } from 'react'
import { Text, View } from 'react-native'

import { PaymentMode } from '@/common/enums/payment'
import { Button } from '@/components/inputs/Button'
import { createLook } from '@/components/look'
import { CombineController } from '@/features/goods/CombineController'
import { ProductDetailSpecificationPopup } from '@/features/goods/selector/ProductDetailSpecificationPopup'
import { askPaymentMode } from '@/features/payment/PaymentModeSelector'
import { UnifyPay } from '@/features/payment/UnifyPay'
import { weappPay } from '@/features/payment/weappPay'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { showToast } from '@/platform/overlays/toast'
import { requestErrorHandler } from '@/session/requestErrorHandler'
import type { Goods } from '@/store/records/goods'

import { Sample, Section } from '../Section'
import { samples } from './samples'

const modes = [
  { paymentMode: PaymentMode.ChinaUmsWechatAppPay, name: '' },
  { paymentMode: PaymentMode.ChinaUmsAlipayAppPay, name: '' },
  { paymentMode: PaymentMode.WechatMiniProgramPay, name: '微信小程序支付' },
]

/** There is no order behind it: only the channels are tried. */
async function tryPaying() {
  try {
    const mode = await askPaymentMode(modes)
    if (mode === PaymentMode.WechatMiniProgramPay) await weappPay({})
    else await UnifyPay.pay(mode === PaymentMode.ChinaUmsWechatAppPay ? 'Wechat' : 'Alipay', '{}')
    showToast({ title: '已付款' })
  } catch (error) {
    requestErrorHandler(error)
  }
}

function Selectors() {
  const look = useLook()
  const [opened, setOpened] = useState('')
  const [isExpand, setExpand] = useState(false)
  const close = () => setOpened('')

  function confirm(goods: Goods, quantity: number) {
    close()
    showToast({ title: `商品 ${goods.id} × ${quantity}` })
  }

  return (
    <View style={look.page}>
      <Section title="商品">
        <Sample title="规格与数量">
          {Object.keys(samples).map((name) => (
            <Button key={name} type="default" style={look.open} onClick={() => setOpened(name)}>
              {name}
            </Button>
          ))}
        </Sample>
        <Sample title="组合商品">
          <CombineController isExpand={isExpand} onClick={() => setExpand(!isExpand)} />
          {isExpand && <Text style={look.parts}>黄油可颂 x2、冷萃咖啡 x1</Text>}
        </Sample>
      </Section>
      <Section title="支付">
        <Button onClick={() => void tryPaying()}>去支付</Button>
      </Section>
      {Object.entries(samples).map(([name, sample]) => (
        <ProductDetailSpecificationPopup
          key={name}
          {...sample}
          visible={opened === name}
          goodsId="1"
          onClose={close}
          onConfirm={confirm}
          onGroupBuyingConfirm={confirm}
        />
      ))}
    </View>
  )
}

const useLook = createLook({
  page: { padding: 24, gap: 24 },
  open: { width: 190 },
  parts: { fontSize: 24, color: '#666' },
})

export default withBasicPage()(Selectors)
