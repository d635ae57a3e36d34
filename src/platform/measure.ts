import type { RefObject } from 'react'
import type { ScrollView, View } from 'react-native'

import { getWindow } from './window'

type Measurable = Pick<View, 'measureInWindow' | 'measureLayout'>

export interface Rectangle {
  x: number
  y: number
  width: number
  height: number
}

const PATIENCE = 1000

/** Where a view stands in the app. Fails when it isn't laid out. */
export const measureElement = ({ current }: RefObject<Measurable | null>) =>
  new Promise<Rectangle>((resolve, reject) => {
    const missing = () => reject(new Error('The view is not on the screen'))
    if (!current) return missing()
    const timer = setTimeout(missing, PATIENCE)
    current.measureInWindow((x, y, width, height) => {
      clearTimeout(timer)
      resolve({ x: x - getWindow().left, y, width, height })
    })
  })

/** Where a view stands in the content of the scroll view, however far that has been scrolled. */
export function measureInContent(
  scroll: RefObject<ScrollView | null>,
  { current }: RefObject<Measurable | null>,
  done: (place: Rectangle) => void,
) {
  // React Native's types leave the method out.
  const content = (scroll.current as (ScrollView & { getInnerViewRef: () => View }) | null)?.getInnerViewRef()
  if (content) current?.measureLayout(content, (x, y, width, height) => done({ x, y, width, height }))
}

/** Scrolls until the view stands at the start of the scroll view, `space` away from its edge. */
export function scrollIntoView(
  scroll: RefObject<ScrollView | null>,
  element: RefObject<Measurable | null>,
  { space = 0, animated = true } = {},
) {
  measureInContent(scroll, element, ({ x, y }) =>
    scroll.current?.scrollTo({ x: Math.max(x - space, 0), y: Math.max(y - space, 0), animated }),
  )
}
