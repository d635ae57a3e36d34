import { View } from 'react-native'

import { PageType } from '@/common/enums/page'
import type { PageProps } from '@/design/engine/tree'
import { useEntriesInTime } from '@/design/shared/useEntriesInTime'
import { Sensors } from '@/session/tracking/analytics'
import { SensorsEvent } from '@/session/tracking/analyticsVocabulary'
import { getCurrentSubsite } from '@/store/selectors'

import type { NavigatorProps } from '../navigator/Navigator'
import { type AdvertsProps, CubeAdverts } from './CubeAdverts'
import { CubeHeader, type HeaderProps } from './CubeHeader'
import { CubeNavigator } from './CubeNavigator'

interface Props extends PageProps {
  imageAd?: AdvertsProps
  storeHeader?: HeaderProps
  navigator?: NavigatorProps
  style?: { backgroundColor?: string }
}

/** The top of a page: pictures with the search over their upper end, and a navigator that rises into the lower one. */
export default function PopularizeCube({ imageAd, storeHeader, navigator, style, pageType }: Props) {
  const slides = useEntriesInTime(imageAd?.entities ?? [], true)
  const hasPictures = slides.length > 0

  function onSensorsClick(banner_oper_name: string, banner_func_name: string) {
    if (pageType !== PageType.Home) return
    const name = getCurrentSubsite()?.subsiteName
    Sensors.track(SensorsEvent.HomepageBannerClick, {
      user_orgname: name,
      banner_oper_name,
      banner_func_name,
    })
    Sensors.track(SensorsEvent.HomepageFuncClick, { userOrgname: name ?? '', homepageFuncType: '推广魔方' })
  }

  return (
    <View>
      {hasPictures && <CubeAdverts {...imageAd} slides={slides} onSensorsClick={onSensorsClick} />}
      <CubeHeader {...storeHeader} isAlone={!hasPictures} onSensorsClick={onSensorsClick} />
      <CubeNavigator
        {...navigator}
        imageAdBottomMode={hasPictures ? imageAd?.bottomMode : undefined}
        backgroundColor={style?.backgroundColor}
        pageType={pageType}
        onSensorsClick={onSensorsClick}
      />
    </View>
  )
}
