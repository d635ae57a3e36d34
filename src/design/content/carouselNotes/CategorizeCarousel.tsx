import type { TextStyle } from 'react-native'

import { useChannelEvent } from '@/components/hooks/useChannelEvent'
import { useLoad } from '@/components/hooks/useLoad'
import { PartFailure } from '@/components/states/PartFailure'
import { eventCenter } from '@/platform/events'
import { usePageInstance } from '@/platform/navigation/PageHost'
import type { Id } from '@/services/client'
import { captureException } from '@/services/errorReporter'
import { Events } from '@/store/events'

import { type CarouselCardSettings, type TabEntity, type TabIndicator, withoutNote } from './carousel'
import { CarouselStrip, type StripSettings } from './CarouselStrip'
import { loadMixedTab, type MixedEntry } from './loadMixedTab'

interface Props extends Pick<StripSettings, 'style' | 'rotationMethod' | 'interval'> {
  categorizeInfo?: { type?: TabIndicator; entities?: TabEntity<MixedEntry>[] }
  borderRadiusImage?: number
  cardStyle?: CarouselCardSettings['style']
  titleStyle?: Pick<TextStyle, 'fontWeight'>
}

/** Notes, goods and pictures that the operator has picked, under tabs. */
export default function CategorizeCarousel({
  categorizeInfo,
  borderRadiusImage,
  cardStyle,
  titleStyle,
  style,
  rotationMethod,
  interval,
}: Props) {
  const page = usePageInstance()
  const { type, entities = [] } = categorizeInfo ?? {}
  const {
    data: tabs = [],
    failed,
    reload,
    update,
  } = useLoad(
    () => Promise.all(entities.map((entity) => loadMixedTab(entity, page))),
    [entities],
    captureException,
    { keep: true },
  )
  useChannelEvent(eventCenter, Events.NoteDelete, (id: Id) => update((all) => withoutNote(all, id)))
  if (failed) return <PartFailure onRetry={reload} />
  if (tabs.every(({ items }) => items.length === 0)) return null

  const card = {
    type,
    style: { borderRadius: borderRadiusImage, ...cardStyle },
    title: { style: { fontWeight: titleStyle?.fontWeight ?? '500' } },
  } satisfies CarouselCardSettings
  return (
    <CarouselStrip
      isPictureLayout
      tabs={tabs}
      card={card}
      style={style}
      rotationMethod={rotationMethod}
      interval={interval}
    />
  )
}
