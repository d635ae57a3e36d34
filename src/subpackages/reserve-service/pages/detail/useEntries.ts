import { useEffect, useState } from 'react'

import { useLoad } from '@/components/hooks/useLoad'
import { captureException } from '@/services/errorReporter'
import { getMaskProfileMine } from '@/services/member/memberAccount'
import { useStore } from '@/store/store'

import type { Entries } from './bookingRules'

const blank: Entries = { name: '', mobile: '', argumentChecked: false }

/** What the member has entered. The profile fills what is empty, and a logout takes everything away. */
export function useEntries() {
  const memberId = useStore((state) => state.member.entity?.id)
  const [entries, setEntries] = useState(blank)

  async function initMemberData(signal: AbortSignal) {
    const { data } = await getMaskProfileMine()
    if (!signal.aborted)
      setEntries((typed) => ({
        ...typed,
        name: typed.name || (data.realName ?? ''),
        mobile: typed.mobile || (data.mobile ?? ''),
      }))
    return data
  }
  const profile = useLoad(memberId !== undefined && initMemberData, [memberId], captureException, {
    keep: true,
  })

  useEffect(() => (memberId === undefined ? undefined : () => setEntries(blank)), [memberId])

  const enter = (change: Partial<Entries>) => setEntries((last) => ({ ...last, ...change }))
  return { entries, enter, profile: profile.data }
}
