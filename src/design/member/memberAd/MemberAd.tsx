import ImageAd, { type ImageAdProps } from '@/design/basic/imageAd/ImageAd'

const MARGIN = 32
const SIZE = { width: 750 - 2 * MARGIN, height: 184 }
const RADIUS = 16

const style = { paddingLeft: MARGIN, paddingRight: MARGIN, backgroundColor: 'transparent' }

/** Adverts for members, all of one size whatever the pictures are. */
export default function MemberAd({ entities = [], ...props }: ImageAdProps) {
  return (
    <ImageAd
      {...props}
      entities={entities.map((entity) => ({ ...entity, ...SIZE }))}
      borderRadiusImage={RADIUS}
      style={style}
    />
  )
}
