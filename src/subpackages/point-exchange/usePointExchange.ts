import { useState } from 'react'

import type { ProcTypeEnum } from '@/common/enums/creditShop'
import { useAction } from '@/components/hooks/useAction'
import { useLoad } from '@/components/hooks/useLoad'
import { useLoadingIndicator } from '@/components/hooks/useLoadingIndicator'
import { useLoginNeeded } from '@/page-shell/useLoginNeeded'
import { showLoadingWhile } from '@/platform/overlays/loading'
import { showToast } from '@/platform/overlays/toast'
import { askQuietly } from '@/services/client'
import { getPointAmount } from '@/services/member/memberAsset'
import {
  type ExchangeInStore,
  type ExchangeOption,
  getPointExchangeRule,
  type PointExchangeRule,
  postExchangeCoupon,
  postPrepareExchangeCoupon,
} from '@/services/points/pointExchange'
import { orderOnce } from '@/session/orderOnce'
import type { Subsite } from '@/store/slices/subsite'
import { useStore } from '@/store/store'

import { cleanPointValue, getDefaultPointValue, pointValueInvalid } from './pointValue'

/** The options, with the mall and the points that they are for. */
interface Prepared {
  subsite: Subsite
  request: ExchangeInStore
  procType: ProcTypeEnum
  balanceCoupons: ExchangeOption[]
}

/** One record, so that the form never shows one mall with the points or the rule of another. */
const fillForm = (subsite: Subsite, pointAmount: number | null, rule?: PointExchangeRule | null) => ({
  subsite,
  pointAmount,
  exchangeRule: rule && Object.keys(rule).length > 0 ? rule : undefined,
  pointValue: getDefaultPointValue(pointAmount ?? 0, rule),
})

async function loadForm(subsite: Subsite) {
  const [{ data: pointAmount }, { data: rule }] = await Promise.all([
    getPointAmount(subsite.id),
    getPointExchangeRule(subsite.id),
  ])
  return fillForm(subsite, pointAmount, rule)
}

export function usePointExchange() {
  const isLoggedIn = useLoginNeeded()
  const current = useStore(
    ({ subsite }) => subsite.entities.find(({ id }) => id === subsite.entity?.id) ?? subsite.entity,
  )
  const form = useLoad(isLoggedIn && (() => loadForm(current!)), [], '服务器开小差了', { keep: true })
  const [showsWarning, setShowsWarning] = useState(false)
  const [prepared, setPrepared] = useState<Prepared>()
  const [isOpened, setOpened] = useState(false)
  const [selectedId, setSelectedId] = useState<string>()
  useLoadingIndicator(form.loading && !form.data)

  function onSubsiteChange(subsite: Subsite) {
    setShowsWarning(false)
    void form.change(() => showLoadingWhile({ title: '加载中' }, () => loadForm(subsite)))
  }

  function onPointValueInput(text: string) {
    setShowsWarning(false)
    form.update((data) => ({ ...data, pointValue: cleanPointValue(text) }))
  }

  const prepare = useAction(async () => {
    if (!form.data?.exchangeRule || !form.data.pointValue || form.loading) return undefined
    const { subsite, exchangeRule, pointAmount, pointValue } = form.data
    const changeCent = Number(pointValue)
    if (pointValueInvalid(changeCent, exchangeRule)) return setShowsWarning(true)
    if (changeCent > (pointAmount ?? Infinity))
      return void showToast({ title: '您输入分值大于您当前可用积分' })

    const request = { subsiteId: subsite.id, storeCode: String(subsite.code ?? ''), changeCent }
    const { data } = await showLoadingWhile({ title: '提交中' }, () => postPrepareExchangeCoupon(request))
    if (!data?.centToCouponList?.length) return void showToast({ title: '非常抱歉，暂无可兑换礼品' })
    const { procType, centToCouponList: balanceCoupons } = data
    return () => {
      setPrepared({ subsite, request, procType, balanceCoupons })
      setSelectedId(balanceCoupons[0]?.couponType)
      setOpened(true)
    }
  }, '服务器开小差了')

  async function send() {
    // The sheet can still be tapped while it slides away.
    if (!isOpened || !prepared || !form.data || selectedId === undefined) return
    const { subsite, request } = prepared
    let known = form.data
    let isSent = false
    const post = () => {
      isSent = true
      return postExchangeCoupon({ ...request, couponType: selectedId, subsiteName: subsite.subsiteName })
    }
    try {
      await orderOnce(
        () => showLoadingWhile({ title: '兑换中...', mask: true }, post),
        '/subpackages/point-exchange/pages/detail/index',
      )
      showToast({ title: '兑换成功', duration: 3000 })
      const { pointAmount, exchangeRule } = known
      known = fillForm(subsite, pointAmount && pointAmount - request.changeCent, exchangeRule)
    } finally {
      // Without a network, the choice stays for another try.
      if (isSent) {
        setOpened(false)
        // A failure to read them anew would pass for one of the exchange.
        void form.change(() => askQuietly(() => loadForm(subsite)).catch(() => known))
      }
    }
  }
  const exchange = useAction(send, '服务器开小差了', { holdsPage: true })

  const sheet = prepared && {
    isOpened,
    procType: prepared.procType,
    balanceCoupons: prepared.balanceCoupons,
    selectedId,
    onChangeBalance: ({ couponType }: ExchangeOption) => setSelectedId(couponType),
    onSubmit: exchange.run,
    onClose: () => setOpened(false),
  }

  return { form, showsWarning, sheet, onSubsiteChange, onPointValueInput, onSubmit: prepare.run }
}
