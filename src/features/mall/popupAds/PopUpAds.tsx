import { type ReactNode, useEffect, useState } from 'react'

import { createLook } from '@/components/look'
import { PicturePopup, PopupPicture } from '@/components/overlays/PicturePopup'
import { Dots } from '@/components/swiper/Dots'
import { Swiper } from '@/components/swiper/Swiper'
import { oldSassNavigateTo } from '@/links/oldLinks'
import { getPictureSize } from '@/platform/media/pictures'
import { scaled } from '@/platform/window'
import type { OldLink } from '@/services/mall/popUpAd'
import { track } from '@/session/tracking/tracker'
import { EC_POPUPADS_ACTION } from '@/session/tracking/trackerEvents'

import type { ShownAds } from './showPopupAds'

const WIDTH = 580

interface Props {
  /** The place whose advert shows. */
  type: keyof ShownAds
  showAds: ShownAds
  subsiteId?: number
  onClose: () => void
}

/** The pictures of an advert. A tap follows the link of the picture. */
export function PopUpAds({ type, showAds, subsiteId, onClose }: Props) {
  const ad = showAds[type]
  const pictures = ad?.pictures ?? []
  const tell = (trigger: string, action: string) =>
    track({ name: EC_POPUPADS_ACTION, trigger, data: { action, id: ad?.id, subsiteId } })

  function close() {
    tell('onPopupAdsClose', 'CLOSE')
    onClose()
  }

  const drawn = pictures.map(({ url, link }) => {
    const follow = (target: OldLink) => {
      tell('onPopupAdsClick', 'CLICK')
      onClose()
      oldSassNavigateTo(target.linkType, target.linkParams)
    }
    return (
      <PopupPicture key={url} src={url} label="活动推荐" onPress={link ? () => follow(link) : undefined} />
    )
  })
  return (
    <PicturePopup onClose={close}>
      {drawn.length > 1 ? <Pages first={pictures[0]?.url ?? ''}>{drawn}</Pages> : drawn}
    </PicturePopup>
  )
}

/** Several pictures, all as high as the first one. */
function Pages({ first, children }: { first: string; children: ReactNode[] }) {
  const look = useLook()
  const [current, setCurrent] = useState(0)
  const [height, setHeight] = useState(WIDTH)
  useEffect(() => {
    let open = true
    getPictureSize(first).then(
      (size) => open && setHeight((WIDTH * size.height) / size.width),
      () => undefined,
    )
    return () => {
      open = false
    }
  }, [first])
  return (
    <>
      <Swiper
        circular
        style={{ width: scaled(WIDTH), height: scaled(height) }}
        onChange={({ detail }) => setCurrent(detail.current)}
      >
        {children}
      </Swiper>
      <Dots
        count={children.length}
        current={current}
        style={look.dots}
        dot={look.dot}
        currentDot={look.currentDot}
      />
    </>
  )
}

const useLook = createLook({
  dots: { height: 20, marginTop: 10, gap: 8 },
  dot: { width: 16, height: 16, borderRadius: 8, backgroundColor: '#fff', opacity: 0.4 },
  currentDot: { opacity: 1 },
})
