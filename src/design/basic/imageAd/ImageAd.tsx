import type { ComponentType } from 'react'

import { Area, type AreaStyle } from '@/components/frames/Area'
import type { ImageAdPaginationStyle } from '@/components/swiper/ImageAdPagination'
import type { PageProps } from '@/design/engine/tree'
import { trackEntry } from '@/design/shared/trackTaps'
import { useEntriesInTime } from '@/design/shared/useEntriesInTime'

import type { Advertised } from './Advert'
import type { ArrangementProps } from './arrangement'
import { Carousel } from './Carousel'
import { EnlargedCarousel } from './EnlargedCarousel'
import { Grid } from './Grid'
import { Strip } from './Strip'

export enum ImageAdMode {
  Carousel,
  /** The neighbours of the picture in the middle show at its sides. */
  EnlargeCarousel,
  HorizontalScroll,
  Vertical,
  Grid,
}

export interface ImageAdProps extends PageProps {
  entities?: Advertised[]
  mode?: ImageAdMode
  /** Seconds from one picture to the next. */
  interval?: number
  /** 0: the enlarged carousel plays by itself. */
  rotationMethod?: number
  positionStyle?: ImageAdPaginationStyle
  borderRadiusImage?: number
  style?: AreaStyle
}

const arrangements: Record<ImageAdMode, ComponentType<ArrangementProps>> = {
  [ImageAdMode.Carousel]: Carousel,
  [ImageAdMode.EnlargeCarousel]: EnlargedCarousel,
  [ImageAdMode.HorizontalScroll]: Strip,
  [ImageAdMode.Vertical]: (props) => <Grid {...props} columns={1} />,
  [ImageAdMode.Grid]: (props) => <Grid {...props} columns={2} />,
}

/** Adverts: pictures with a link, and with words below them where the operator wants some. */
export default function ImageAd({
  entities = [],
  mode = ImageAdMode.Carousel,
  interval = 5,
  rotationMethod = 0,
  positionStyle,
  borderRadiusImage = 0,
  style = {},
  pageType,
}: ImageAdProps) {
  const adverts = useEntriesInTime(entities)
  if (!adverts.length) return null

  const Arrangement = arrangements[mode] ?? arrangements[ImageAdMode.Vertical]
  const isEdgeToEdge = mode === ImageAdMode.EnlargeCarousel
  const { paddingLeft = 0, paddingRight = 0 } = isEdgeToEdge ? {} : style
  return (
    <Area style={{ ...style, paddingLeft, paddingRight }}>
      <Arrangement
        adverts={adverts}
        width={750 - paddingLeft - paddingRight}
        radius={borderRadiusImage}
        interval={interval * 1000}
        playsByItself={rotationMethod === 0}
        paginationStyle={positionStyle}
        onFollow={({ title, operator }) => trackEntry(pageType, '图文广告', { name: title, operator })}
      />
    </Area>
  )
}
