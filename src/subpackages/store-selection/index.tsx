import { useState } from 'react'
import { Text, View } from 'react-native'

import { StoreSelectionBehavior, SubSiteStatus } from '@/common/enums/page'
import { useAction } from '@/components/hooks/useAction'
import { useLoad } from '@/components/hooks/useLoad'
import { createLook } from '@/components/look'
import { LoadFailure } from '@/components/states/LoadFailure'
import { Skeleton } from '@/components/states/Skeleton'
import { Disabled } from '@/page-shell/disabled'
import { usePageHandlers } from '@/page-shell/pageHandlers'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { withBasicTheme } from '@/page-shell/withBasicTheme'
import { navigateBack, switchTab } from '@/platform/navigation/router'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import { showDialog } from '@/platform/overlays/dialog'
import { getCitySubSites } from '@/services/mall/subsite'
import { changeSubsite } from '@/session/mall/subsite'
import { getCurrentSubsite } from '@/store/selectors'
import type { Subsite } from '@/store/slices/subsite'
import { dispatch, useStore } from '@/store/store'

import { SubsiteCard } from './SubsiteCard'

/** The malls of the group by city, for the member to choose one. */
function StoreSelection() {
  const look = useLook()
  const { subSiteId, behavior } = usePageQuery()
  const [chosenId, setChosenId] = useState(Number(subSiteId))
  const subsites = useStore((state) => state.subsite.entities)
  const closest = useStore((state) => state.subsite.closestSubsite)
  const cities = useLoad(async () => (await getCitySubSites()).data)

  usePageHandlers({ componentWillUnmount: () => void chooseForMember(subsites) })

  const choose = useAction(async (subsite: Subsite) => {
    if (subsite.subsiteStatus === SubSiteStatus.Close) return
    setChosenId(subsite.id)
    if (behavior === StoreSelectionBehavior.ToHomePage) await switchTab({ url: '/pages/home/index' })
    else await navigateBack()
    dispatch(changeSubsite(subsites.find(({ id }) => id === subsite.id) ?? subsite))
  })

  if (cities.failed) return <LoadFailure error={cities.error} onRetry={cities.reload} />
  return (
    <Skeleton loading={cities.loading && !cities.data} row={12}>
      <View role="radiogroup" style={look.page}>
        {cities.data?.map((city) => (
          <View key={city.id} style={look.city}>
            <Text role="heading" style={look.name}>
              {city.name}
            </Text>
            {city.subsites.map((subsite) => (
              <SubsiteCard
                key={subsite.id}
                subsite={subsite}
                isChosen={subsite.id === chosenId}
                distance={subsite.id === closest?.id ? closest.lastDistance : undefined}
                onPress={() => choose.run(subsite)}
              />
            ))}
          </View>
        ))}
      </View>
    </Skeleton>
  )
}

/** Without a mall there is nothing to show: whoever leaves without one is taken to the first that may be chosen. */
async function chooseForMember(subsites: Subsite[]) {
  // A choice is made right after the page has closed.
  await new Promise((resolve) => setTimeout(resolve))
  const first = subsites.find(({ autoPosition }) => autoPosition === 1)
  if (getCurrentSubsite() || !first) return
  await showDialog({
    title: '温馨提示',
    content: `即将为您跳转到${first.subsiteName}门店`,
    showCancel: false,
  })
  dispatch(changeSubsite(first))
}

const useLook = createLook({
  page: { padding: 24, paddingBottom: 64 },
  city: { marginBottom: 24 },
  name: { paddingVertical: 20, fontSize: 30, fontWeight: 600, color: '#333' },
})

export default withBasicPage([Disabled.Share, Disabled.ShareTimeline, Disabled.PullDownRefresh])(
  withBasicTheme({ navigatorBar: {}, support: false })(StoreSelection),
)
