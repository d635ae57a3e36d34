import { useState } from 'react'
import { Text, View } from 'react-native'

import { sleep } from '@/common/pure/promises'
import { useAction } from '@/components/hooks/useAction'
import { useLoad } from '@/components/hooks/useLoad'
import { useLoadingIndicator } from '@/components/hooks/useLoadingIndicator'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'
import { ColumnPicker } from '@/components/pickers/ColumnPicker'
import { PartFailure } from '@/components/states/PartFailure'
import { ListItem } from '@/features/points/ListItem'
import { showDialog } from '@/platform/overlays/dialog'
import { showLoadingWhile } from '@/platform/overlays/loading'
import { showToast } from '@/platform/overlays/toast'
import { getAvailableSubsites } from '@/session/mall/availableSubsites'
import { orderOnce } from '@/session/orderOnce'
import type { Subsite } from '@/store/slices/subsite'

import { QuantityInput } from './QuantityInput'

export interface Exchange<Kind> {
  subsite: Subsite
  kind: Kind
  quantity: number
}

interface Props<Kind> {
  kinds: Kind[]
  firstKind?: Kind
  /** What the exchange costs and brings, in words. Nothing while its rate is unknown. */
  describe: (kind: Kind, quantity: number) => string | undefined
  onRateMissing?: () => void
  send: (exchange: Exchange<Kind>) => Promise<unknown>
  /** Where an exchange can be seen whose answer was lost. */
  logUrl: string
  /** Told a second after an exchange, when the balances have followed. The pages below read them at the return. */
  onSettled: () => unknown
}

const SETTLING_TIME = 1000

const blank = { value: 0, label: '' }

/** In which mall, into what and how much a member exchanges. */
export function ExchangeForm<Kind extends { label: string }>(props: Props<Kind>) {
  const { kinds, describe } = props
  const look = useLook()
  const { primary } = useThemeTones()
  const malls = useLoad(getAvailableSubsites, [], undefined, { keep: true })
  // Whoever opens the wheel at once would find it empty.
  useLoadingIndicator(malls.loading)
  const subsites = malls.data ?? []
  const [subsiteId, setSubsiteId] = useState(0)
  const [kind, setKind] = useState(props.firstKind)
  const [quantity, setQuantity] = useState(0)
  const subsite = subsites.find(({ id }) => id === subsiteId)
  const notice = kind && quantity > 0 ? describe(kind, quantity) : undefined

  async function exchange() {
    if (!subsite) return void showToast({ title: '请选择兑换门店～' })
    if (!kind) return void showToast({ title: '请选择兑换类型～' })
    if (quantity <= 0) return void showToast({ title: '请输入兑换积分值～' })
    if (!notice) return props.onRateMissing?.()
    if (!(await showDialog({ content: notice })).confirm) return
    await orderOnce(
      () => showLoadingWhile({ title: '兑换中', mask: true }, () => props.send({ subsite, kind, quantity })),
      props.logUrl,
    )
    setQuantity(0)
    showToast({ title: '兑换成功～' })
    await sleep(SETTLING_TIME)
    void props.onSettled()
  }
  const submit = useAction(exchange, '兑换失败', { holdsPage: true })

  return (
    <>
      <View style={look.rows}>
        {malls.data?.length === 0 ? (
          <PartFailure text="门店加载失败" onRetry={malls.reload} />
        ) : (
          <ColumnPicker
            title="选择门店"
            options={[blank, ...subsites.map(({ id, subsiteName }) => ({ value: id, label: subsiteName }))]}
            value={subsiteId}
            onChange={setSubsiteId}
          >
            <ListItem label="选择兑换门店" value={subsite?.subsiteName} />
          </ColumnPicker>
        )}
        <ColumnPicker
          title="选择兑换类型"
          options={[blank, ...kinds.map(({ label }, index) => ({ value: index + 1, label }))]}
          value={kind ? kinds.indexOf(kind) + 1 : 0}
          onChange={(row) => setKind(kinds[row - 1])}
        >
          <ListItem label="选择兑换类型" value={kind?.label} />
        </ColumnPicker>
        <ListItem label="兑换积分值">
          <QuantityInput quantity={quantity} isEnabled={!!subsite && !!kind} onChange={setQuantity} />
        </ListItem>
        <Text style={[look.notice, { color: primary }]}>{notice}</Text>
      </View>
      <ThemeButton style={look.button} onPress={submit.run}>
        提交
      </ThemeButton>
    </>
  )
}

const useLook = createLook(
  {
    rows: { marginHorizontal: 32, borderRadius: 24, backgroundColor: '#fff' },
    notice: { minHeight: 84, paddingVertical: 24, paddingHorizontal: 32, fontSize: 24, textAlign: 'right' },
    button: { height: 88, marginVertical: 48, marginHorizontal: 32, fontSize: 30 },
  },
  { rows: { marginHorizontal: 0, backgroundColor: 'transparent' } },
)
