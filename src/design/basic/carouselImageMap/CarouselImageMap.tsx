import { drawRows } from '@/components/lists/drawRows'
import { Swiper } from '@/components/swiper/Swiper'
import type { PageProps } from '@/design/engine/tree'
import { scaled, useWindow } from '@/platform/window'

import { type HotArea, MappedPicture } from '../imageMap/MappedPicture'

export enum CarouselImageMapMode {
  /** As high as the screen. */
  Fixed,
  /** As high as the first picture. */
  Auto,
}

/** Lengths are design pixels. */
interface Slide {
  src: string
  width?: number
  height?: number
  list?: HotArea[]
}

interface Props extends PageProps {
  entities?: Slide[]
  mode?: CarouselImageMapMode
  autoplay?: unknown
  /** Milliseconds. */
  interval?: number
}

/** Pictures across the whole page that take turns, and of which parts lead somewhere. */
export default function CarouselImageMap({
  entities = [],
  mode = CarouselImageMapMode.Fixed,
  autoplay,
  interval,
  pageType,
}: Props) {
  const { width, height: screenHeight } = useWindow()
  const [first] = entities
  if (!first) return null

  const isFixed = mode === CarouselImageMapMode.Fixed
  const firstHeight = scaled((750 / (first.width || 750)) * (first.height ?? 0), width)
  const frame = { width, height: isFixed ? screenHeight : firstHeight }
  const slides = drawRows(entities, (slide, index) => (
    <MappedPicture
      key={index}
      src={slide.src}
      width={slide.width || 750}
      height={slide.height}
      areas={slide.list}
      frame={frame}
      pageType={pageType}
    />
  ))
  if (slides.length === 1) return slides
  return (
    <Swiper circular autoplay={!!autoplay} interval={interval} style={frame}>
      {slides}
    </Swiper>
  )
}
