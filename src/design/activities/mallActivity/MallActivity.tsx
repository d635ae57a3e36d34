import { MallActivityStatus } from '@/common/enums/mallActivity'
import { Area, type AreaStyle } from '@/components/frames/Area'
import { usePagedList } from '@/components/hooks/usePagedList'
import { PartFailure } from '@/components/states/PartFailure'
import { type Timed, useEntriesInTime } from '@/design/shared/useEntriesInTime'
import { usePurchaseInfos } from '@/features/activities/usePurchaseInfos'
import { getMallActivityValidete } from '@/services/activities/mallActivity'
import type { Id } from '@/services/client'

import { ActivityItems } from '../items/ActivityItems'
import type { CardLayoutEnum, CardSettings } from '../items/itemSettings'
import { type TitleSettings, TopTitle } from './TopTitle'

interface Props {
  entities?: ({ id: Id } & Timed)[] | null
  forcedDisplay?: boolean
  showEnded?: boolean
  /** "list" keeps the cards at a distance from the title. */
  type?: string
  layout?: CardLayoutEnum
  style?: AreaStyle
  card?: CardSettings
  title?: TitleSettings
}

/** Those that are still valid, in the operator's order. */
async function loadPicked(ids: Id[], forcedDisplay: boolean) {
  const { data: valid } = await getMallActivityValidete(ids.join(','), forcedDisplay)
  return ids.flatMap((picked) => valid?.find(({ id }) => String(id) === String(picked)) ?? [])
}

/** Activities that the operator has picked one by one. */
export default function MallActivity(props: Props) {
  const { entities, forcedDisplay = false, showEnded, type, layout, style, card, title } = props
  const ids = useEntriesInTime(entities ?? []).map(({ id }) => id)
  const picked = usePagedList(ids.length > 0 && (() => loadPicked(ids, forcedDisplay)), [ids, forcedDisplay])
  usePurchaseInfos(picked, true)

  const shown = picked.rows.filter(
    ({ basicInfo }) => showEnded || basicInfo?.status !== MallActivityStatus.Complete,
  )
  if (picked.failed) return <PartFailure text="活动加载失败" onRetry={picked.onRefresh} />
  if (shown.length === 0) return null
  return (
    <Area style={{ ...style, paddingLeft: 0, paddingRight: 0 }}>
      {title?.enable && <TopTitle {...title} />}
      <ActivityItems
        activities={shown}
        layout={layout}
        card={card}
        style={style}
        hasTopSpace={type === 'list'}
      />
    </Area>
  )
}
