import { useState } from 'react'

import { formatPrice } from '@/common/pure/prices'
import { useLoad } from '@/components/hooks/useLoad'
import { createLook } from '@/components/look'
import { BottomSheet } from '@/components/overlays/BottomSheet'
import { Image } from '@/components/pictures/Image'
import { loadCardRules } from '@/features/payment/cardRules'
import { RulesSheet } from '@/features/payment/RulesSheet'
import { showLoadingWhile } from '@/platform/overlays/loading'
import { getImageUrlByGlobal } from '@/store/theme'

import { type RowValue, VirtualModeRow } from '../VirtualModeRow'
import { AmountPad } from './AmountPad'

const loadRule = () => showLoadingWhile({ title: '加载中' }, loadCardRules)

interface Props {
  name: string
  /** The most that the card may pay. */
  validEstoredValueCardAmount: number
  /** What was chosen, or has been paid. */
  useEstoredValueCardAmount: number
  used: boolean
  onValueCardChange: (amount: number) => void
  /** Given while the card's balance could not be read. */
  onRetry?: () => void
}

/** The card's row with its sheets. It only chooses an amount: the cashier pays it. */
export function CashierValueCardPopup({
  name,
  validEstoredValueCardAmount: limit,
  useEstoredValueCardAmount: amount,
  used,
  onValueCardChange,
  onRetry,
}: Props) {
  const look = useLook()
  const [sheet, setSheet] = useState<'amount' | 'rules'>()
  const [openings, setOpenings] = useState(0)
  const rules = useLoad(sheet === 'rules' && loadRule)
  const close = () => setSheet(undefined)

  function open(wanted: typeof sheet) {
    setOpenings(openings + 1)
    setSheet(wanted)
  }

  function getValue(): RowValue {
    const text = `-￥${formatPrice(amount)}`
    if (used) return { text, isGrey: true }
    if (onRetry) return { text: '加载失败，点击重试', isGrey: true, onPress: onRetry }
    if (limit <= 0) return { text: '暂无可用', isGrey: true }
    return { text: amount > 0 ? text : '请输入', onPress: () => open('amount') }
  }

  return (
    <>
      <VirtualModeRow
        name={name}
        help={{
          mark: <Image source={getImageUrlByGlobal('rule-discription-icon.png')} style={look.icon} />,
          label: `${name}使用规则`,
          onPress: () => open('rules'),
        }}
        hint={`(本单可用金额\u00a0￥${formatPrice(limit)})`}
        value={getValue()}
      />
      <BottomSheet visible={sheet === 'amount'} title={name} enableThemeBackground onLeave={close}>
        <AmountPad
          key={openings}
          name={name}
          limit={limit}
          chosenAmount={amount}
          onConfirm={(confirmed) => {
            onValueCardChange(confirmed)
            close()
          }}
        />
      </BottomSheet>
      <RulesSheet visible={sheet === 'rules'} title={`${name}使用规则`} rules={rules.data} onClose={close} />
    </>
  )
}

const useLook = createLook({ icon: { width: 28, height: 28 } })
