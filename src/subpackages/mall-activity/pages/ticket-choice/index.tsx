import { View } from 'react-native'

import { useLoad } from '@/components/hooks/useLoad'
import { useLoadingIndicator } from '@/components/hooks/useLoadingIndicator'
import { createLook } from '@/components/look'
import { Empty } from '@/components/states/Empty'
import { LoadFailure } from '@/components/states/LoadFailure'
import { Disabled } from '@/page-shell/disabled'
import { useLoginNeeded } from '@/page-shell/useLoginNeeded'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import { ScrollArea } from '@/platform/scrolling/ScrollArea'
import { getActivityRoundDates, getMallActivityDetail } from '@/services/activities/mallActivityDetail'
import type { Id } from '@/services/client'
import type { MallActivityDetail } from '@/store/records/mallActivity'
import type { TicketRoundDateInfo } from '@/store/records/mallActivityCheckout'
import { getImageUrlByGlobal } from '@/store/theme'

import { ActivityInfo } from '../../tickets/ActivityInfo'
import { ActivitySubmitBar } from '../../tickets/ActivitySubmitBar'
import { useTicketCheckout } from '../../tickets/ticketCheckout'
import { ActivityRoundsInfo } from './ActivityRoundsInfo'
import { useRoundChoice } from './useRoundChoice'

declare module '@/platform/navigation/pageQueries' {
  interface PageQueries {
    '/subpackages/mall-activity/pages/ticket-choice/index': { id: Id }
  }
}

interface Offer {
  activity: MallActivityDetail
  dates: TicketRoundDateInfo[]
}

async function loadOffer(id: string): Promise<Offer> {
  const [detail, dates] = await Promise.all([getMallActivityDetail(id), getActivityRoundDates(id)])
  return { activity: detail.data, dates: dates.data ?? [] }
}

function TicketChoicePage() {
  const { id = '' } = usePageQuery<'/subpackages/mall-activity/pages/ticket-choice/index'>()
  const offer = useLoad(useLoginNeeded() && (() => loadOffer(id)), [id])
  useLoadingIndicator(offer.loading, { title: '正在加载' })
  if (offer.failed) return <LoadFailure error={offer.error} onRetry={offer.reload} />
  if (!offer.data) return null
  if (!offer.data.dates.length)
    return (
      <Empty picture={getImageUrlByGlobal('mall-activity/mall-activity-empty.png')} label="暂无可选场次" />
    )
  return <TicketChoice {...offer.data} />
}

/** It keeps the choice itself, since the registration page empties the checkout when it closes. */
function TicketChoice({ activity, dates }: Offer) {
  const look = useLook()
  const choice = useRoundChoice(activity, dates)
  const { round, ticket } = choice
  const { load, quantity, price, changeQuantity, next } = useTicketCheckout(activity, { round, ticket })
  useLoadingIndicator(choice.load.loading && !choice.rounds.length, { title: '正在加载', mask: true })

  return (
    <View style={look.page}>
      <ScrollArea contentContainerStyle={look.content}>
        <ActivityInfo activity={activity} />
        <ActivityRoundsInfo activity={activity} ticketRoundDateInfos={dates} choice={choice} />
        {load.failed && <LoadFailure error={load.error} style={look.failure} onRetry={load.reload} />}
      </ScrollArea>
      <ActivitySubmitBar
        round={round}
        ticket={ticket}
        quantity={quantity}
        price={price}
        onQuantityChange={changeQuantity}
        onSubmit={next.run}
      />
    </View>
  )
}

const useLook = createLook({
  page: { flex: 1, backgroundColor: '#f6f6f6' },
  content: { paddingBottom: 40 },
  failure: { paddingTop: 40, paddingBottom: 40 },
})

export default withBasicPage([Disabled.Share])(TicketChoicePage)
