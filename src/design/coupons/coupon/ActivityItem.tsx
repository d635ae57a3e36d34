import { type ReactNode, useState } from 'react'
import { Text, View } from 'react-native'

import { ActivitiesExecuteStatus as Status } from '@/common/enums/game'
import { mallMoment } from '@/common/pure/dates'
import { calcRemainingTime } from '@/common/pure/durations'
import { useAskWhenDue } from '@/components/hooks/useAskWhenDue'
import { useDeadline } from '@/components/hooks/useDeadline'
import { createLook } from '@/components/look'
import { ClockBoxes } from '@/design/shared/ClockBoxes'
import { getOpening } from '@/services/coupons/couponDisplay'

import type { LoadedActivity } from './loadCoupons'
import type { CouponSettings } from './settings'

interface Props {
  activity: LoadedActivity
  settings: CouponSettings
  reload: () => Promise<void>
}

const RED = '#ff3b30'

/** An activity in which members choose among coupons: its header, above its cards. */
export function ActivityItem({ children, ...props }: Props & { children: ReactNode }) {
  const look = useLook()
  const { couponRules, limitQuantity, name } = props.activity
  return (
    <View>
      <View style={look.header}>
        <Text role="heading" numberOfLines={1} style={look.name}>
          {!!limitQuantity && `(${couponRules?.length ?? 0}选${limitQuantity})`}
          {name}
        </Text>
        <Standing {...props} />
      </View>
      {children}
    </View>
  )
}

function Standing({ activity, settings, reload }: Props) {
  const look = useLook()
  const { executeStatus, limitQuantityReached, startTime, endTime } = activity
  const isComing = executeStatus === Status.NotStarted
  const isRunning = executeStatus === Status.Started
  const [cameAtLimit] = useState(limitQuantityReached)
  const target = mallMoment(isComing ? startTime : endTime)
  const counts =
    !!settings.activityCountdown && !cameAtLimit && (isComing || isRunning) && !Number.isNaN(target)
  const time = calcRemainingTime(useDeadline(counts ? target : undefined))
  const openings = activity.couponRules.map((coupon) => getOpening(coupon, activity))
  useAskWhenDue([counts && target, ...openings], reload)

  if (isRunning && limitQuantityReached) return <Text style={look.note}>领券已达到限额，下次再来吧</Text>
  if (executeStatus === Status.Complete) return <Text style={look.note}>领券结束，下次再来吧</Text>
  if (!counts) return null
  return (
    <View role="timer" style={look.countdown}>
      <Text style={look.red}>{isComing ? '距开始' : '距结束'}</Text>
      {time.day !== '0' && <Text style={look.red}>{time.day}天</Text>}
      <ClockBoxes time={time} fill={RED} />
    </View>
  )
}

const useLook = createLook({
  header: { marginBottom: 20, flexDirection: 'row', alignItems: 'center', columnGap: 16 },
  name: { flex: 1, fontSize: 30, lineHeight: 44, fontWeight: '500', color: '#000' },
  note: { fontSize: 22, color: '#999' },
  countdown: { flexDirection: 'row', alignItems: 'center', columnGap: 8 },
  red: { fontSize: 22, color: RED },
})
