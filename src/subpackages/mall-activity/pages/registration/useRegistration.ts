import { useState } from 'react'

import { useAction } from '@/components/hooks/useAction'
import { useLoad } from '@/components/hooks/useLoad'
import { usePause } from '@/components/hooks/usePause'
import { payForTickets, ticketResultPage } from '@/features/activities/payForTickets'
import { readAmount } from '@/features/activities/ticketPrices'
import { appRouter } from '@/platform/navigation/appRouter'
import { usePageInstance } from '@/platform/navigation/PageHost'
import { isPageShown } from '@/platform/navigation/pageLife'
import { Loading } from '@/platform/overlays/sharedLoading'
import { showToast } from '@/platform/overlays/toast'
import { postTicketPurchase } from '@/services/activities/mallActivity'
import type { TicketAmount } from '@/services/activities/ticketPurchaseRecords'
import { getMaskProfileMine } from '@/services/member/memberAccount'
import { requestErrorHandler } from '@/session/requestErrorHandler'
import { Sensors } from '@/session/tracking/analytics'
import { SensorsEvent } from '@/session/tracking/analyticsVocabulary'
import type { MallActivityCheckout } from '@/store/records/mallActivityCheckout'

import {
  type FormAnswer,
  type FormAnswers,
  isFormComplete,
  readCustomForm,
  writeExtension,
} from './customForm'

/** The entries of a registration, and the order that they become. */
export function useRegistration({ activity, checkoutInfo }: MallActivityCheckout) {
  const { round, ticket, quantity, price } = checkoutInfo
  const { showName, showMobile, customExtensionCondition } = activity.ticketPurchaseCondition ?? {}
  const activityName = activity.basicInfo?.name ?? ''
  const fields = readCustomForm(customExtensionCondition)
  const page = usePageInstance()
  const pause = usePause()
  const [name, setName] = useState('')
  const [mobile, setMobile] = useState('')
  const [answers, setAnswers] = useState<FormAnswers>({})

  const profile = useLoad(async () => {
    const { data } = await getMaskProfileMine()
    setName((typed) => typed || (data.realName ?? ''))
    setMobile((typed) => typed || (data.mobile ?? ''))
    return data
  })
  const isOwnMobile = mobile === profile.data?.mobile

  function findGap() {
    if (showMobile && (!mobile || (mobile.length < 11 && !isOwnMobile))) return '请填写手机号'
    if (showName && !name) return '请填写姓名'
    return isFormComplete(fields, answers) ? undefined : '请完善您的报名信息'
  }

  const track = (result: string, amount: TicketAmount) =>
    Sensors.track(SensorsEvent.ActivitiesAppliedConfirm, {
      activities_id: activity.id,
      activities_name: activityName,
      activities_applied_num: quantity,
      activities_func_name: '姓名、手机号、日期',
      activities_applied_amount: amount,
      activities_applied_result: result,
    })

  async function placeOrder() {
    Loading.on()
    const { data } = await postTicketPurchase({
      name,
      mobile: isOwnMobile ? undefined : mobile,
      purchaseQuantity: quantity,
      mallActivityId: activity.id,
      roundId: round.id,
      ticketId: ticket.id,
      extension: writeExtension(fields, answers),
    }).finally(() => Loading.off())
    if (!data?.order) throw new Error('The answer holds no order')
    return data.order
  }

  async function register() {
    const gap = findGap()
    if (gap) return showToast({ title: gap })
    const { orderNumber, orderAmount, pointAmount: point, toPayParam } = await placeOrder()
    // Whoever has left meanwhile finds the order among the unpaid ones.
    const isPaid = !readAmount(orderAmount) || (isPageShown(page.key) && (await payForTickets(toPayParam)))
    track('报名成功', orderAmount)
    if (!(await pause(isPaid ? 0 : 2000))) return
    appRouter.redirectTo(
      ticketResultPage(isPaid, { orderNumber, orderAmount, point, activityName, quantity }),
    )
  }

  const submit = useAction(register, (error) => {
    requestErrorHandler(error, '服务器错误', (words) => Loading.on(words, 1500))
    track('未成功', price.totalSalesAmount)
  })

  const onCustomFormChange = (value: FormAnswer, index: number) =>
    setAnswers((last) => ({ ...last, [index]: value }))

  return {
    showName,
    name,
    setName,
    showMobile,
    mobile,
    setMobile,
    fields,
    answers,
    onCustomFormChange,
    submit,
  }
}
