import { type ComponentProps, type ComponentType, lazy, Suspense } from 'react'

import { captureException } from '@/services/errorReporter'

import type FixedButtonGroupType from './FixedButtonGroup'

type Props = ComponentProps<typeof FixedButtonGroupType>

/** A page does without its buttons where they cannot be loaded. */
const FixedButtonGroup = lazy<ComponentType<Props>>(async () => {
  try {
    return await import('./FixedButtonGroup')
  } catch (error) {
    captureException(error)
    return { default: () => null }
  }
})

/** The button group, which comes after the page. */
export const FloatingButtons = (props: Props) => (
  <Suspense>
    <FixedButtonGroup {...props} />
  </Suspense>
)
