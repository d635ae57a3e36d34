/*
 * Frames the blocks of a designed page in a scroll view and lays two floating buttons over it.
 * Each scroll event updates whether the member is far down, which governs the button to the top,
 * and is passed on through `event`, as is reaching the bottom. The buttons are siblings of the
 * scroll view, not its content, so they stay in place while the page moves.
 */
import { Image } from 'expo-image'
import { type ReactNode, useRef, useState } from 'react'
import { Pressable, type ScrollView, View } from 'react-native'

import { Events } from '@/app/store/events'
import { getImageUrlByGlobal } from '@/app/store/theme'
import { OperatorType } from '@/common/link/dispatcher'
import { navigateToNamed } from '@/common/link/navigateToNamed'
import { createLook } from '@/components/look'
import { StickyScrollView } from '@/components/StickyScrollView'
import { getWindow } from '@/platform/window'

import type { PageProps } from '../engine/tree'

interface Props extends PageProps {
  showToTopButton?: boolean
  showContactButton?: boolean
  children?: ReactNode
}

/**
 * Needs nothing from the component, so it stands outside and is the same function at every render.
 */
const contact = () => navigateToNamed(OperatorType.Navigate, { target: 'service.threeCustomerService' })

/** What scrolls on a designed page. It tells the components on it how far the member has come. */
export default function Root({ showToTopButton, showContactButton, event, children }: Props) {
  const look = useLook()
  // Gives the button to the top a hold on the scroll view; it is null until that is mounted, hence
  // the `?.` at the press.
  const scroll = useRef<ScrollView>(null)
  // Holds only the side of the threshold, not the offset, so scrolling that does not cross it
  // leaves the state as it was.
  const [isFarDown, setFarDown] = useState(false)
  return (
    <View style={look.root}>
      <StickyScrollView
        ref={scroll}
        onScroll={({ nativeEvent }) => {
          // The height is read at each event, so a change of window size counts at once. In a
          // window 800 high, an offset of 800 is not yet far down, but 801 is.
          setFarDown(nativeEvent.contentOffset.y > getWindow().height)
          event?.trigger(Events.PageScroll)
        }}
        onReachBottom={() => event?.trigger(Events.PageScrollToLower)}
      >
        {children}
      </StickyScrollView>
      {showContactButton && (
        <FloatingButton label="联系客服" picture="contact.png" style={look.contact} onPress={contact} />
      )}
      {showToTopButton && isFarDown && (
        <FloatingButton
          label="回到顶部"
          picture="to-top.png"
          style={look.toTop}
          onPress={() => scroll.current?.scrollTo({ y: 0, animated: true })}
        />
      )}
    </View>
  )
}

interface ButtonProps {
  label: string
  picture: string
  /**
   * Comes after the shared button look and sets the place; without a `top` the two buttons would
   * not be kept apart.
   */
  style: object
  onPress: () => void
}

function FloatingButton({ label, picture, style, onPress }: ButtonProps) {
  const look = useLook()
  return (
    <Pressable role="button" aria-label={label} style={[look.button, style]} onPress={onPress}>
      <Image source={getImageUrlByGlobal(`floating-action-button/${picture}`)} style={look.picture} />
    </Pressable>
  )
}

/**
 * Contact ends at 826 + 88 = 914, which leaves 32 above the other button at 946. Change the size
 * or one `top`, and the gap changes with it.
 */
const useLook = createLook({
  root: { flex: 1, width: '100%' },
  button: { position: 'absolute', right: 32, width: 88, height: 88 },
  picture: { width: '100%', height: '100%' },
  toTop: { top: 946 },
  contact: { top: 826 },
})
