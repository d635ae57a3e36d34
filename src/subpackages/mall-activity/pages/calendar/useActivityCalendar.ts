import { useState } from 'react'

import { mallNow } from '@/common/pure/dates'
import { sleep } from '@/common/pure/promises'
import { useLoad } from '@/components/hooks/useLoad'
import { usePagedList } from '@/components/hooks/usePagedList'
import { formatDate } from '@/components/pickers/calendarDates'
import { usePurchaseInfos } from '@/features/activities/usePurchaseInfos'
import { Loading } from '@/platform/overlays/sharedLoading'
import { showToast } from '@/platform/overlays/toast'
import { getMallActivityMarkList } from '@/services/activities/mallActivity'
import { captureException } from '@/services/errorReporter'
import { requestErrorHandler } from '@/session/requestErrorHandler'

import { loadActivityPage } from '../../loadActivityPage'
import { getMarksWindow } from './getMarksWindow'

/** The two loads of the opening keep the indicator up this much longer. */
const OPENING_WAIT = 1000

function withIndicator<Result>(work: () => Promise<Result>) {
  Loading.on()
  return work().finally(() => Loading.off())
}

async function loadMarks() {
  const { data: days } = await getMallActivityMarkList(...getMarksWindow(mallNow()))
  await sleep(OPENING_WAIT)
  return (days ?? []).map((value) => ({ value }))
}

// The toast takes the place of what is said about a missing network.
const onFailure = (error: unknown) =>
  requestErrorHandler(error, '服务器异常', (title) => showToast({ title, duration: 2000, mask: true }))

/** The chosen day with its activities, and the days that have any. */
export function useActivityCalendar() {
  // Choosing the same day again loads it anew.
  const [choice, setChoice] = useState(() => ({ date: formatDate(mallNow()), count: 0 }))
  const [isOpening, setOpening] = useState(true)

  const loadPage = (page: number) =>
    withIndicator(async () => {
      const answer = await loadActivityPage({ page, perPage: 5, startedDate: choice.date })
      if (isOpening && choice.count === 0) await sleep(OPENING_WAIT)
      return answer
    }).finally(() => setOpening(false))
  const list = usePagedList(loadPage, [choice], onFailure, { keep: true })
  const retryInfos = usePurchaseInfos(list)

  const marks = useLoad(!isOpening && (() => withIndicator(loadMarks)), [], captureException, { keep: true })

  return {
    list,
    retryInfos,
    marks: marks.data,
    selectedDate: choice.date,
    choiceCount: choice.count,
    choose: (date: string) => setChoice(({ count }) => ({ date, count: count + 1 })),
  }
}
