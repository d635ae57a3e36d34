import { useState } from 'react'

import { useAction } from '@/components/hooks/useAction'
import { showLoadingWhile } from '@/platform/overlays/loading'

const LOCK = 61_000

/** More is left only where the phone's clock has been put back, and then nothing is locked. */
export const isLocked = (left: number) => left > 0 && left <= LOCK

/** Sends a code, and then none for a minute. The lock outlasts the form, which may close meanwhile. */
export function useSmsSender(request: () => Promise<unknown>, isWanted?: () => Promise<boolean>) {
  const [lockedUntil, setLockedUntil] = useState<number>()
  const { run: send } = useAction(async () => {
    if (isLocked((lockedUntil ?? 0) - Date.now()) || (isWanted && !(await isWanted()))) return
    await showLoadingWhile({ title: '正在发送验证码', mask: true }, request)
    setLockedUntil(Date.now() + LOCK)
  })
  return { lockedUntil, send }
}

export type SmsSender = ReturnType<typeof useSmsSender>
