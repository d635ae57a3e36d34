import { type ComponentType, useEffect, useState } from 'react'

import { captureException } from '@/services/errorReporter'

import { LoadFailure } from './LoadFailure'

/**
 * A part of a heavy page that most visits never draw: its file loads when it is first drawn. Unlike `lazy`, it leaves
 * the page standing meanwhile, and offers another try when the file does not come.
 *
 *     const CouponNotes = late(async () => (await import('./CouponNotes')).CouponNotes)
 */
export function late<Props extends object>(load: () => Promise<ComponentType<Props>>) {
  let loaded: ComponentType<Props> | undefined

  return function LatePart(props: Props) {
    const [Part, setPart] = useState(() => loaded)
    const [failure, setFailure] = useState<{ error: unknown }>()

    useEffect(() => {
      if (Part || failure) return
      load().then(
        (component) => {
          loaded = component
          setPart(() => component)
        },
        (error: unknown) => {
          captureException(error)
          setFailure({ error })
        },
      )
    }, [Part, failure])

    if (failure) return <LoadFailure error={failure.error} onRetry={() => setFailure(undefined)} />
    return Part ? <Part {...props} /> : null
  }
}
