import { useMemo } from 'react'
import { StyleSheet, View } from 'react-native'

import { drawRows } from '@/components/lists/drawRows'
import { LoadFailure } from '@/components/states/LoadFailure'
import { Pane } from '@/components/states/Pane'
import { Skeleton } from '@/components/states/Skeleton'
import { Decoration } from '@/design/engine/Decoration'
import { getFloatingBarSpace } from '@/design/mall/customTabBar/useFloatingBarSpace'
import { ActivityChangeSubsiteModal } from '@/features/mall/ActivityChangeSubsiteModal'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { usePageInstance } from '@/platform/navigation/PageHost'
import type { Id } from '@/services/client'

import { Aggregation } from './Aggregation'
import { TabPage } from './TabPage'
import { useAggregation } from './useAggregation'

declare module '@/platform/navigation/pageQueries' {
  interface PageQueries {
    '/subpackages/aggregation/index': { id: Id; subsiteId?: Id }
  }
}

/** Two designed pages under one switch. */
function AggregationPage() {
  const { path, params } = usePageInstance()
  const { opened, failure, tabIndex, selectTab, subsiteCheck } = useAggregation()
  const additions = useMemo(
    () => ({
      standardTabBar: { path, params, targetSubsiteId: opened?.targetSubsiteId },
      root: { footSpace: getFloatingBarSpace(opened?.tabBar) },
    }),
    [path, params, opened],
  )
  return (
    <>
      {opened && <Aggregation {...opened.aggregation} tabIndex={tabIndex} onChange={selectTab} />}
      <View style={styles.pages}>
        {failure && <LoadFailure {...failure} />}
        <Skeleton loading={!opened && !failure} row={30}>
          {drawRows(opened?.aggregation.entities, (tab, index) => (
            <Pane key={index} name={String(index)} isSelected={index === tabIndex}>
              <TabPage tab={tab} isSelected={index === tabIndex} additions={additions} />
            </Pane>
          ))}
        </Skeleton>
      </View>
      <Decoration tree={opened?.tabBar} additions={additions} />
      <ActivityChangeSubsiteModal ref={subsiteCheck} />
    </>
  )
}

const styles = StyleSheet.create({ pages: { flex: 1, overflow: 'hidden' } })

export default withBasicPage()(AggregationPage)
