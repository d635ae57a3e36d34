import type { ComponentProps } from 'react'

import { createLook } from '@/components/look'
import { LoadFailure } from '@/components/states/LoadFailure'

/** Takes the place of the wheels in the drawer. */
export function PickFailure(failure: ComponentProps<typeof LoadFailure>) {
  const look = useLook()
  return <LoadFailure {...failure} style={look.failure} />
}

const useLook = createLook({ failure: { height: 410, paddingVertical: 0, justifyContent: 'center' } })
