import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { PageType } from '@/common/enums/page'
import { useLoadOnShow } from '@/components/hooks/useLoadOnShow'
import { Skeleton } from '@/components/states/Skeleton'
import { Decoration } from '@/design/engine/Decoration'
import { type DesignedPage, readDesignedPage } from '@/design/engine/designedPage'
import { useDesignedFrame } from '@/design/engine/useDesignedFrame'
import { EventChannel } from '@/platform/events'
import { useWindow } from '@/platform/window'
import { captureException } from '@/services/errorReporter'
import { getFrontPageById, getFrontPageByType } from '@/services/mall/page'

import type { Tab } from './aggregationNode'

async function loadTab({ pageType: { params } }: Tab) {
  const { data } =
    params.target === 'storePage'
      ? await getFrontPageByType({ type: PageType.Home, relationSubsite: true })
      : await getFrontPageById({ type: PageType.Aggregation, id: params.id ?? '' })
  return readDesignedPage(data)
}

/** The page of one tab. It loads when the tab is first selected, and stays as it is for as long as the whole is open. */
export function TabPage({ tab, isSelected }: { tab: Tab; isSelected: boolean }) {
  const { width } = useWindow()
  const [event] = useState(() => new EventChannel())
  const [page, setPage] = useState<DesignedPage>()

  async function load(signal: AbortSignal) {
    const loaded = await loadTab(tab)
    if (!signal.aborted) setPage(loaded)
  }
  useLoadOnShow(isSelected && !page && load, [], captureException)
  useDesignedFrame(isSelected ? page : undefined, '')

  return (
    <View
      aria-hidden={!isSelected}
      style={[StyleSheet.absoluteFill, !isSelected && [styles.aside, { transform: [{ translateX: width }] }]]}
    >
      <Skeleton loading={isSelected && !page} row={30}>
        <Decoration tree={page?.tree} pageType={PageType.Aggregation} event={event} />
      </Skeleton>
    </View>
  )
}

const styles = StyleSheet.create({ aside: { opacity: 0, pointerEvents: 'none' } })
