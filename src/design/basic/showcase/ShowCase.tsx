import { StyleSheet, View } from 'react-native'

import { PageType } from '@/common/enums/page'
import { Area, type AreaStyle } from '@/components/frames/Area'
import { drawRows } from '@/components/lists/drawRows'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import type { PageProps } from '@/design/engine/tree'
import { type DesignedLink, Linked } from '@/design/shared/Linked'
import { trackHomeFunction } from '@/design/shared/trackTaps'
import { type Timed, useEntriesInTime } from '@/design/shared/useEntriesInTime'
import { scaled, useWindow } from '@/platform/window'
import { Sensors } from '@/session/tracking/analytics'
import { SensorsEvent } from '@/session/tracking/analyticsVocabulary'

import { arrange, type ShowCaseMode } from './arrange'

/** Lengths are design pixels. */
interface Picture extends Timed {
  picture: string
  width?: number
  height?: number
  operator?: DesignedLink
}

interface Props extends PageProps {
  entities?: Picture[]
  mode: ShowCaseMode
  marginImage?: number
  borderRadiusImage?: number
  style?: AreaStyle
}

/** Pictures side by side: a composition of up to five, or any number in rows. */
export default function ShowCase({
  entities = [],
  mode,
  marginImage = 0,
  borderRadiusImage = 0,
  style = {},
  pageType,
}: Props) {
  const { width } = useWindow()
  const shown = useEntriesInTime(entities)
  const [first] = entities
  if (!first) return null

  const { height, places } = arrange({
    mode,
    count: shown.length,
    first,
    gap: marginImage,
    width: 750 - (style.paddingLeft ?? 0) - (style.paddingRight ?? 0),
  })

  function track({ params }: DesignedLink) {
    if (pageType === PageType.Home) trackHomeFunction('品牌导航')
    else if (pageType === PageType.Topic)
      Sensors.track(SensorsEvent.ActivitiesFuncClick, {
        userOrgname: Sensors.subsite.name,
        activities_func_type: params?.name,
      })
  }

  return (
    <Area style={{ ...style, backgroundColor: style.backgroundColor || '#FFFFFF' }}>
      <View style={{ height: scaled(height, width) }}>
        {drawRows(places, (place, index) => {
          const { picture, operator } = shown[index]!
          const box = {
            left: scaled(place.left, width),
            top: scaled(place.top, width),
            width: scaled(place.width, width),
            height: scaled(place.height, width),
            borderRadius: scaled(borderRadiusImage, width),
          }
          return (
            <Linked key={index} operator={operator} onFollow={track} style={[styles.place, box]}>
              <ImagePlus src={picture} style={StyleSheet.absoluteFill} />
            </Linked>
          )
        })}
      </View>
    </Area>
  )
}

const styles = StyleSheet.create({ place: { position: 'absolute', overflow: 'hidden' } })
