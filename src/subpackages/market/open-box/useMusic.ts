import { useEffect } from 'react'

import { newAuduo } from '@/platform/media/backgroundMusic'
import { useIsPageShown } from '@/platform/navigation/PageHost'

/** Plays a tune round and round. The app has one player, which a page holds only for as long as it shows. */
export function useMusic(address: string | null | undefined, isOn: boolean) {
  const source = useIsPageShown() && address

  useEffect(() => {
    if (!source) return undefined
    newAuduo.setSrc(source)
    newAuduo.setLoop(true)
    return () => {
      newAuduo.pause()
      newAuduo.destroyAudio()
    }
  }, [source])

  useEffect(() => {
    if (!source) return
    if (isOn) newAuduo.play()
    else newAuduo.pause()
  }, [source, isOn])
}
