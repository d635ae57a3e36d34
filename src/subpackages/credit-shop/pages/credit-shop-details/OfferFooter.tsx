import { useState } from 'react'
import { Text, View } from 'react-native'

import { hexToRgba } from '@/common/pure/colors'
import { calcRemainingTime } from '@/common/pure/durations'
import { SafeAreaFooter } from '@/components/bars/SafeAreaFooter'
import { useAction } from '@/components/hooks/useAction'
import { useDeadline } from '@/components/hooks/useDeadline'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'
import { remindOfOffer } from '@/features/points/remindOfOffer'
import type { CreditProductDetail } from '@/services/points/creditShop'
import { navigateToLoginByTenant } from '@/session/login/loginPage'
import { checkLogin } from '@/store/selectors'

import { beginExchange } from './beginExchange'
import { CreditShopDetailExchangePopup } from './CreditShopDetailExchangePopup'
import { getButtonLabel, isExchangeable } from './offerRules'

/** Begins the exchange or, before the sale has opened, sets a reminder of it. */
export function OfferFooter({ offer, opensAt }: { offer: CreditProductDetail; opensAt: number }) {
  const look = useLook()
  const { creditProduct } = offer
  const [isPopupOpen, setPopupOpen] = useState(false)
  const remind = useAction(() => remindOfOffer(creditProduct.saleRuleId, creditProduct))
  const exchange = (quantity: number) => {
    setPopupOpen(false)
    return beginExchange(creditProduct, quantity)
  }
  const onButtonClick = () => (checkLogin() ? setPopupOpen(true) : navigateToLoginByTenant())

  return (
    <SafeAreaFooter style={look.footer}>
      {!!creditProduct.showRemind && (
        <SaleCountDown saleTimeStr={creditProduct.saleTimeStr} opensAt={opensAt} />
      )}
      <View style={look.bar}>
        <ThemeButton
          disabled={!creditProduct.showRemind && !isExchangeable(offer)}
          style={look.button}
          onPress={creditProduct.showRemind ? remind.run : onButtonClick}
        >
          {getButtonLabel(offer)}
        </ThemeButton>
      </View>
      <CreditShopDetailExchangePopup
        isOpened={isPopupOpen}
        creditProductDetail={offer}
        onSubmit={exchange}
        onClosePopupOpened={() => setPopupOpen(false)}
      />
    </SafeAreaFooter>
  )
}

function SaleCountDown({ saleTimeStr, opensAt }: { saleTimeStr?: string | null; opensAt: number }) {
  const look = useLook()
  const { primary: color } = useThemeTones()
  const { day, hour, minute } = calcRemainingTime(useDeadline(opensAt))
  const figure = (number: string) => <Text style={{ color }}>{number}</Text>
  return (
    <Text style={[look.notice, { backgroundColor: hexToRgba(color, 0.08) }]}>
      {saleTimeStr}开始兑换还剩{day !== '0' && <>{figure(day)}天</>}
      {figure(hour)}小时{figure(minute)}分
    </Text>
  )
}

const useLook = createLook({
  footer: { backgroundColor: '#fff' },
  notice: { padding: 16, textAlign: 'center', fontSize: 24, color: '#333' },
  bar: { paddingVertical: 16, paddingHorizontal: 32 },
  button: { height: 84, fontSize: 30 },
})
