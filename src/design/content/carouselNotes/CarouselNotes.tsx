import { useChannelEvent } from '@/components/hooks/useChannelEvent'
import { useLoad } from '@/components/hooks/useLoad'
import { PartFailure } from '@/components/states/PartFailure'
import { isInTime, type Timed } from '@/design/shared/useEntriesInTime'
import { useSavedNote } from '@/features/content/savedNote'
import { eventCenter } from '@/platform/events'
import { usePageInstance } from '@/platform/navigation/PageHost'
import type { Id } from '@/services/client'
import { getNotesIds } from '@/services/content/note'
import { captureException } from '@/services/errorReporter'
import { Events } from '@/store/events'

import { type TabEntity, toTab } from './carousel'
import { CarouselStrip, type StripSettings } from './CarouselStrip'

interface Props extends StripSettings {
  entities?: TabEntity<Timed & { id: Id }>[]
}

/** Notes that the operator has picked, under tabs. */
export default function CarouselNotes({ entities = [], ...settings }: Props) {
  const page = usePageInstance()
  const load = () =>
    Promise.all(
      entities.map(async (entity) => {
        const ids = (entity.list ?? []).filter((entry) => isInTime(entry)).map(({ id }) => id)
        return toTab(entity, (await getNotesIds(ids.join(), page)).data)
      }),
    )
  const {
    data: tabs = [],
    failed,
    reload,
    change,
  } = useLoad(load, [entities], captureException, { keep: true })
  useChannelEvent(eventCenter, Events.SubsiteChanged, () => change(load))
  useSavedNote(({ id }) => id && change(load))
  if (failed) return <PartFailure text="笔记加载失败" onRetry={reload} />
  return tabs.some(({ show }) => show) && <CarouselStrip {...settings} tabs={tabs} />
}
