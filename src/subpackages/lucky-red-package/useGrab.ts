import { useState } from 'react'

import { useAction } from '@/components/hooks/useAction'
import { useLoad } from '@/components/hooks/useLoad'
import { usePageEvents } from '@/platform/navigation/PageHost'
import {
  getLuckyRedPackageLotteries,
  type OpenedLuckyRedPackage,
  postLuckyRedPackageLotteries,
} from '@/services/games/luckyRedPackage'
import { doneAfterMemberInit } from '@/session/login/loginStatus'
import { requestErrorHandler } from '@/session/requestErrorHandler'
import { getState, useStore } from '@/store/store'

interface Grab {
  memberId?: number | string
  answer?: OpenedLuckyRedPackage
  failure?: { error: unknown }
}

/** Grabs a share for the member each time the page shows, and at no other time. What came earlier stays meanwhile. */
export function useGrab(redPackage: { orderNo: string; id: string }) {
  const currentId = useStore((state) => state.member.entity?.id)
  const [kept, setKept] = useState<Grab>({})
  const [underWay, setUnderWay] = useState(0)
  const { answer, failure }: Grab = kept.memberId === currentId ? kept : {}
  // The coupon is the member's, whatever becomes of the list.
  const records = useLoad(
    !!answer && (async () => (await getLuckyRedPackageLotteries(redPackage)).data),
    [],
    '接口错误',
  )

  async function grab() {
    const memberId = getState().member.entity?.id
    if (memberId === undefined) return
    const keep = (next: Grab) =>
      setKept((last) => ({ ...(last.memberId === memberId && last), ...next, memberId }))
    setUnderWay((count) => count + 1)
    keep({ failure: undefined })
    try {
      keep({ answer: (await postLuckyRedPackageLotteries(redPackage)).data })
      void records.reload()
    } catch (error) {
      keep({ failure: { error } })
      requestErrorHandler(error, '接口错误')
    } finally {
      setUnderWay((count) => count - 1)
    }
  }

  usePageEvents({ show: () => doneAfterMemberInit(grab) })
  const { run: retry } = useAction(grab)

  return { answer, records, failure: answer ? undefined : failure, isGrabbing: underWay > 0, retry }
}
