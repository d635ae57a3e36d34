/*
 * Shows how far a presale has come as three steps, 预约, 抢购 and 发货, under a status label and hint.
 * ReservationSteps is the frame: it draws the steps, holds the open state of the rules popup and
 * puts its children below. ReservationPlan fills that frame from a presale round, adding the
 * period and a link to the page of reservation records. Other panels can use the frame with fixed
 * texts and children of their own.
 */
import { Fragment, type ReactNode, useState } from 'react'
import { Pressable, Text, View } from 'react-native'

import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { Image } from '@/components/pictures/Image'
import { ActivityRulesPopup } from '@/features/campaigns/ActivityRulesPopup'
import { countReachedSteps, formatReservedCount } from '@/features/goods/priceRules'
import { RowArrow } from '@/features/goods/RowArrow'
import { appRouter } from '@/platform/navigation/appRouter'
import { pageUrl } from '@/platform/navigation/url'
import type { Id } from '@/services/client'
import type { PresaleRound } from '@/services/promotions/presale'
import { getImageUrlByGlobal } from '@/store/theme'

import { SoftTag } from '../rows/SoftTag'

interface StepsProps {
  label?: string | null
  hint?: string | null
  /**
   * An empty or missing text hides the button that opens the popup; the popup stays mounted and
   * gets an empty description.
   */
  rules?: string | null
  /**
   * The number of steps to highlight from the left. With 2, the indexes 0 and 1 pass the test
   * index < reached, so 预约 and 抢购 are coloured; 0 colours none, 3 all of them.
   */
  reached: number
  children?: ReactNode
}

/** From the reservation to the delivery, and where the member stands. */
export function ReservationSteps({ label, hint, rules, reached, children }: StepsProps) {
  const look = useLook()
  const { primary, isSimple } = useThemeTones()
  const [areRulesOpen, setRulesOpen] = useState(false)
  // Comes after look.step in the style array, so it overrides the grey ground and text of a step
  // not yet reached.
  const active = { color: '#fff', backgroundColor: isSimple ? primary : '#f0553f' }
  return (
    <View style={look.plan}>
      <View style={look.line}>
        {!!label && <SoftTag text={label} />}
        <Text style={look.hint}>{hint}</Text>
        {!!rules && (
          <Pressable role="button" aria-label="活动规则" hitSlop={14} onPress={() => setRulesOpen(true)}>
            <Image
              source={getImageUrlByGlobal('icon%EF%BC%8Fexplain%402x.png')}
              accessibilityLabel=""
              style={look.icon}
            />
          </Pressable>
        )}
        <ActivityRulesPopup
          isOpend={areRulesOpen}
          description={rules ?? ''}
          onClosePopupOpened={() => setRulesOpen(false)}
        />
      </View>
      <View style={look.line}>
        {['预约', '抢购', '发货'].map((step, index) => (
          <Fragment key={step}>
            {index > 0 && <View style={look.joint} />}
            <Text style={[look.step, index < reached && active]}>{step}</Text>
          </Fragment>
        ))}
      </View>
      {children}
    </View>
  )
}

interface Props {
  round: PresaleRound
  rules?: string | null
  goodsId?: Id
  activityId?: Id
}

/**
 * Turns a round into the props of ReservationSteps; countReachedSteps decides how many steps are
 * highlighted.
 */
export function ReservationPlan({ round, rules, goodsId, activityId }: Props) {
  const look = useLook()
  const { primary, isSimple } = useThemeTones()
  // The status and the reservation data may be absent: both are read with optional chaining, so
  // the steps still show without a label or a count.
  const { roundStatus, timePeriod, reserveRound } = round
  // The check against null below shows a count of 0 but drops the sentence when the count is
  // unknown. The surrounding Text is rendered either way, as its flex pushes the link's words and
  // arrow to the right.
  const count = reserveRound?.reservedMemberCount
  // Both ids are optional and go into the query as they are, so the caller has to supply them if
  // the target page is to know its goods and activity.
  const navigateToResult = () =>
    appRouter.navigateTo({
      url: pageUrl('/subpackages/presale/pages/reserve-records/index', { goodsId, activityId }),
    })
  return (
    <ReservationSteps
      label={roundStatus?.labelName}
      hint={roundStatus?.labelDescription}
      rules={rules}
      reached={countReachedSteps(round)}
    >
      {!!timePeriod && <Text style={look.period}>{timePeriod}</Text>}
      <Pressable role="link" style={look.members} onPress={navigateToResult}>
        <Text style={look.count}>
          {count != null && (
            <>
              已有
              <Text style={{ color: isSimple ? primary : '#f0553f' }}>{formatReservedCount(count)}</Text>
              人预约
            </>
          )}
        </Text>
        <Text style={look.period}>购买会员公示</Text>
        <RowArrow />
      </Pressable>
    </ReservationSteps>
  )
}

/**
 * The joints have flex 1, so the lines between the steps share the width that the three labels
 * leave.
 */
const useLook = createLook({
  plan: { gap: 20, padding: 24, borderRadius: 16, backgroundColor: 'rgba(0, 0, 0, 0.03)' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  hint: { flexShrink: 1, fontSize: 24, color: '#333' },
  icon: { width: 30, height: 30 },
  step: {
    overflow: 'hidden',
    paddingHorizontal: 28,
    borderRadius: 24,
    backgroundColor: '#e6e6e6',
    fontSize: 24,
    lineHeight: 48,
    color: '#666',
  },
  joint: { flex: 1, height: 2, backgroundColor: '#dcdcdc' },
  period: { fontSize: 24, textAlign: 'center', color: '#888' },
  members: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingTop: 20,
    borderTopWidth: 1,
    borderColor: '#e3e3e3',
  },
  count: { flex: 1, fontSize: 24, color: '#333' },
})
