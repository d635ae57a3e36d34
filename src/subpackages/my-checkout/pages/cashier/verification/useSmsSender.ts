import { useState } from 'react'

import { useAction } from '@/components/hooks/useAction'
import { showLoadingWhile } from '@/platform/overlays/loading'

const LOCK = 61_000

/** Sends a code, and then none for a minute. The lock outlasts the form, which may close meanwhile. */
export function useSmsSender(request: () => Promise<unknown>, isWanted?: () => Promise<boolean>) {
  const [lockedUntil, setLockedUntil] = useState<number>()
  const { run: send } = useAction(async () => {
    if (Date.now() < (lockedUntil ?? 0) || (isWanted && !(await isWanted()))) return
    await showLoadingWhile({ title: '正在发送验证码', mask: true }, request)
    setLockedUntil(Date.now() + LOCK)
  })
  return { lockedUntil, send }
}

export type SmsSender = ReturnType<typeof useSmsSender>
