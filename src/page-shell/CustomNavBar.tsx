import { use, useLayoutEffect } from 'react'

import { NavigationBar } from './NavigationBar'
import { type NavigationBarOptions, PageFrameContext } from './themedPage'

interface Props {
  title?: string
  customOptions?: NavigationBarOptions
}

/** For pages that draw their navigation bar themselves. The frame takes its own away. */
export function CustomNavBar({ title = '', customOptions }: Props) {
  const frame = use(PageFrameContext)
  useLayoutEffect(() => frame?.drawsOwnBar(), [frame])
  return <NavigationBar title={title} customOptions={customOptions} />
}
