import { useState } from 'react'
import { Pressable, Text, View } from 'react-native'

import { toFixed2 } from '@/common/pure/prices'
import { useAction } from '@/components/hooks/useAction'
import { useLoad } from '@/components/hooks/useLoad'
import { useLoadingIndicator } from '@/components/hooks/useLoadingIndicator'
import { useLoadOnShow } from '@/components/hooks/useLoadOnShow'
import { createLook } from '@/components/look'
import { RichTextPlus } from '@/components/richText/RichTextPlus'
import { LoadFailure } from '@/components/states/LoadFailure'
import { appRouter } from '@/platform/navigation/appRouter'
import { usePageInstance } from '@/platform/navigation/PageHost'
import { navigateBack } from '@/platform/navigation/router'
import { showDialog } from '@/platform/overlays/dialog'
import { showLoadingWhile } from '@/platform/overlays/loading'
import { showToast } from '@/platform/overlays/toast'
import { scaled } from '@/platform/window'
import {
  getDistributionCommissionAccount,
  getWithdrawalRule,
  withdrawal,
} from '@/services/distribution/distribution'
import { orderOnce } from '@/session/orderOnce'

import { asMemberPage, seeThrough } from '../../asMemberPage'
import { type CardChoice, loadBankCards, type MemberBankCard } from '../../bankCards'
import { FooterButton } from '../../components/FooterButton'
import { FormArea } from '../../components/FormArea'
import { RightArrow } from '../../components/RightArrow'
import { routes } from '../../routes'
import { AmountPanel } from './AmountPanel'
import { findAmountFault } from './findAmountFault'

async function loadFunds() {
  const [account, cards] = await Promise.all([getDistributionCommissionAccount(), loadBankCards()])
  const { balance } = account.data
  if (balance == null) throw new Error('The account tells no balance')
  // Cut and never rounded: all of it must not be more than there is.
  return { balance: toFixed2(balance).toFixed(2), cards }
}

function asSmallPrint(markup: string) {
  const emphasis = `color: #000000; font-size: ${scaled(28)}px; font-weight: 500`
  const text = markup.replace(/<(b|strong)>/gi, `<$1 style="${emphasis}">`)
  return `<div style="color: #666666; font-size: ${scaled(26)}px; line-height: ${scaled(44)}px">${text}</div>`
}

/** Pays commission out to a bank card. */
function DistributionWithdrawAffirm() {
  const look = useLook()
  const { record } = usePageInstance()
  const [chosen, setChosen] = useState(record as MemberBankCard | undefined)
  const [amount, setAmount] = useState('')
  const funds = useLoadOnShow(loadFunds, [], '请求失败')
  const rule = useLoad(async () => (await getWithdrawalRule()).data?.content)
  useLoadingIndicator(funds.loading && !funds.data)

  const { balance = '0', cards = [] } = funds.data ?? {}
  // The chosen card may have been changed or removed since. No other one takes its place unasked.
  const card = chosen ? cards.find(({ id }) => id === chosen.id) : cards[0]

  const withdraw = useAction(
    async () => {
      const bankCardNo = card?.bankCardNo
      if (!bankCardNo) return showToast({ title: '请选择银行卡' })
      const fault = findAmountFault(amount, balance)
      if (fault) return showToast({ title: fault })
      await orderOnce(
        () => showLoadingWhile({ title: '提交中', mask: true }, () => withdrawal(Number(amount), bankCardNo)),
        routes.balance,
      )
      return async () => {
        await showDialog({ content: '提现申请发起成功，银行处理中', showCancel: false })
        return () => navigateBack()
      }
    },
    '请求失败',
    { holdsPage: true },
  )

  const chooseCard = () =>
    appRouter.navigateTo({ url: routes.bankCards, record: { onChoose: setChosen } satisfies CardChoice })

  if (funds.failed) return <LoadFailure error={funds.error} onRetry={funds.reload} />
  if (!funds.data) return null
  return (
    <>
      <FormArea style={look.form}>
        <Pressable role="button" style={look.card} onPress={chooseCard}>
          <Text style={look.label}>到账银行卡</Text>
          <View style={look.chosen}>
            <Text numberOfLines={1} style={[look.bold, look.bank]}>
              {card ? card.bankName : '请选择银行卡'}
            </Text>
            {card && <Text style={look.bold}> ({card.bankCardNo?.slice(-4)})</Text>}
          </View>
          <RightArrow />
        </Pressable>
        <AmountPanel amount={amount} balance={balance} onChange={setAmount} />
        {!!rule.data && <RichTextPlus nodes={asSmallPrint(rule.data)} />}
      </FormArea>
      <FooterButton label="确认提现" onPress={withdraw.run} />
    </>
  )
}

const useLook = createLook({
  form: { padding: 32 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 128,
    paddingHorizontal: 32,
    borderRadius: 16,
    backgroundColor: '#fff',
  },
  label: { marginRight: 24, fontSize: 28, color: '#000' },
  chosen: { flex: 1, flexDirection: 'row', alignItems: 'baseline', justifyContent: 'flex-end' },
  bold: { fontSize: 28, fontWeight: 700, color: '#000' },
  bank: { flexShrink: 1 },
})

export default asMemberPage(DistributionWithdrawAffirm, seeThrough)
