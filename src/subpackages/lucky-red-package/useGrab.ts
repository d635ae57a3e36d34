import { useState } from 'react'

import { useAction } from '@/components/hooks/useAction'
import { usePageEvents } from '@/platform/navigation/PageHost'
import {
  getLuckyRedPackageLotteries,
  type LuckyRedPackageRecord,
  type OpenedLuckyRedPackage,
  postLuckyRedPackageLotteries,
} from '@/services/games/luckyRedPackage'
import { doneAfterMemberInit } from '@/session/login/loginStatus'
import { requestErrorHandler } from '@/session/requestErrorHandler'
import { getState, useStore } from '@/store/store'

export const tellFailure = (error: unknown) => requestErrorHandler(error, '接口错误')

interface Grab {
  memberId?: number | string
  answer?: OpenedLuckyRedPackage
  records?: LuckyRedPackageRecord[]
  failure?: { error: unknown }
}

/** Grabs a share for the member each time the page shows, and at no other time. What came earlier stays meanwhile. */
export function useGrab(redPackage: { orderNo: string; id: string }) {
  const currentId = useStore((state) => state.member.entity?.id)
  const [kept, setKept] = useState<Grab>({})
  const [underWay, setUnderWay] = useState(0)

  async function grab() {
    const memberId = getState().member.entity?.id
    if (memberId === undefined) return
    const keep = (next: Grab) =>
      setKept((last) => ({ ...(last.memberId === memberId && last), ...next, memberId }))
    setUnderWay((count) => count + 1)
    keep({ failure: undefined })
    try {
      const { data: answer } = await postLuckyRedPackageLotteries(redPackage)
      // The coupon is the member's, whatever becomes of the list.
      const list = await getLuckyRedPackageLotteries(redPackage).catch(tellFailure)
      keep({ answer, ...(list && { records: list.data ?? [] }) })
    } catch (error) {
      keep({ failure: { error } })
      tellFailure(error)
    } finally {
      setUnderWay((count) => count - 1)
    }
  }

  usePageEvents({ show: () => doneAfterMemberInit(grab) })
  const { run: retry } = useAction(grab)

  const { answer, records = [], failure }: Grab = kept.memberId === currentId ? kept : {}
  return { answer, records, failure: answer ? undefined : failure, isGrabbing: underWay > 0, retry }
}
