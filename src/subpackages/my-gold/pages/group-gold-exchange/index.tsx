import { useState } from 'react'
import { Text, View } from 'react-native'

import { useAfterLoad } from '@/components/hooks/useAfterLoad'
import { type Load, useLoad } from '@/components/hooks/useLoad'
import { useLoadingIndicator } from '@/components/hooks/useLoadingIndicator'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { PartFailure } from '@/components/states/PartFailure'
import { useAccountReady } from '@/features/points/useAccountReady'
import { withPointsFrame } from '@/features/points/withPointsFrame'
import { showToast } from '@/platform/overlays/toast'
import { ScrollArea } from '@/platform/scrolling/ScrollArea'
import {
  getMembersMineAssets,
  groupPointAccounts,
  pointExchangeGroupPoints,
} from '@/services/member/memberAsset'
import { getServerCode } from '@/services/request/errorMessages'
import { requestErrorHandler } from '@/session/requestErrorHandler'
import { Sensors } from '@/session/tracking/analytics'
import { SensorsEvent } from '@/session/tracking/analyticsVocabulary'
import { getImageUrlByGlobal } from '@/store/theme'

import { type Exchange, ExchangeForm } from '../../exchange/ExchangeForm'
import { JoinGroupPopup } from './JoinGroupPopup'

const RATE = 100
const NOT_A_GROUP_MEMBER = [400002104, 400002101]
const TIME_TO_READ_TOAST = 1500

const kinds = [{ label: '集团积分' }]

async function send({ subsite, kind, quantity }: Exchange<{ label: string }>) {
  await pointExchangeGroupPoints({ exchangePoint: quantity, pointType: 'GROUP_POINT', subsiteId: subsite.id })
  Sensors.track(SensorsEvent.UsercenterGrouppointsClick, {
    grouppoints_orgname: subsite.subsiteName ?? '',
    grouppoints_type: kind.label,
    grouppoints_num: quantity,
  })
}

/** `null` for who is no member of the group. */
async function loadGroupPoints() {
  try {
    return (await groupPointAccounts()).data?.balance ?? 0
  } catch (error) {
    if (NOT_A_GROUP_MEMBER.includes(Number(getServerCode(error)))) return null
    throw error
  }
}

/** A member turns points of a mall into those of the whole group. */
function GroupGoldExchange() {
  const look = useLook()
  const { tinted } = useThemeTones()
  const isReady = useAccountReady()
  const [isInviting, setInviting] = useState(false)

  const points = useLoad(
    isReady && (async () => (await getMembersMineAssets()).data?.pointAmount ?? 0),
    [],
    requestErrorHandler,
  )
  const groupPoints = useLoad(isReady && loadGroupPoints, [], '服务端异常')
  useAfterLoad(groupPoints, (balance) => {
    if (balance !== null) return
    showToast({ title: '您还不是澜枫集团会员，请先成为会员再来兑换吧！' })
    setTimeout(() => setInviting(true), TIME_TO_READ_TOAST)
  })
  useLoadingIndicator(points.loading && points.data === undefined)

  return (
    <ScrollArea>
      <View style={look.panel}>
        <View style={look.halves}>
          <Balance label="当前可用积分" balance={points} />
          <View style={look.divider} />
          <Balance label="当前可用集团积分" balance={groupPoints} />
        </View>
        <View style={[look.rate, { backgroundColor: tinted.backgroundColor }]}>
          <ImagePlus
            src={getImageUrlByGlobal('icon_question.png')}
            tintColor={tinted.color}
            style={look.icon}
          />
          <Text style={[look.label, { color: tinted.color }]}>1积分={RATE}集团积分</Text>
        </View>
      </View>
      <ExchangeForm
        kinds={kinds}
        firstKind={kinds[0]}
        describe={(_, quantity) => `本次消耗${quantity}积分兑换${quantity * RATE}集团积分`}
        send={send}
        logUrl="/subpackages/my-points/index"
        onSettled={() => Promise.all([points.reload(), groupPoints.reload()])}
      />
      <JoinGroupPopup isOpen={isInviting} />
    </ScrollArea>
  )
}

interface BalanceProps {
  label: string
  balance: Pick<Load<number | null>, 'data' | 'failed' | 'reload'>
}

function Balance({ label, balance }: BalanceProps) {
  const look = useLook()
  return (
    <View style={look.half}>
      <Text style={look.label}>{label}</Text>
      {balance.failed ? (
        <PartFailure onRetry={balance.reload} />
      ) : (
        <Text style={look.amount}>{balance.data === null ? 0 : balance.data}</Text>
      )}
    </View>
  )
}

const useLook = createLook({
  panel: { margin: 32, overflow: 'hidden', borderRadius: 24, backgroundColor: '#fff' },
  halves: { flexDirection: 'row', paddingVertical: 48 },
  half: { flex: 1, alignItems: 'center', gap: 12 },
  divider: { width: 1, backgroundColor: '#e3e3e3' },
  label: { fontSize: 24, color: '#666' },
  amount: { fontSize: 56, fontWeight: 600, color: '#000' },
  rate: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, padding: 16 },
  icon: { width: 28, height: 28 },
})

export default withPointsFrame(GroupGoldExchange)
