import { useState } from 'react'

import { useLoad } from '@/components/hooks/useLoad'
import { usePagedList } from '@/components/hooks/usePagedList'
import type { Id } from '@/services/client'
import { getContentTopics, type Topic } from '@/services/content/topic'
import { getPlates, type Plate } from '@/services/member/plate'

import { NO_TOPIC } from '../../components/pickers/noteChoices'
import { isInPlate, platesOf } from './platesOf'

interface Choice {
  /** What stands in the search bar, with its blanks. */
  typed: string
  /** The plate that the member has tapped. */
  tappedId?: Id
  /** The plates that showed at that moment. They stay until a search has found its own. */
  former: Plate[]
}

/** The plates and topics on offer. A search goes through all plates, and the plates of its finds become the tabs. */
export function useTopicChoice() {
  const [{ typed, tappedId, former }, setChoice] = useState<Choice>({ typed: '', former: [] })
  const topicName = typed.trim()
  const offered = useLoad(!topicName && (async () => (await getPlates({ record: 'CREATE' })).data))
  const askedPlateId = tappedId ?? (typed ? undefined : offered.data?.[0]?.id)

  const topics = usePagedList<Topic>(
    (typed !== '' || askedPlateId !== undefined) &&
      (async (page) => {
        const plate = askedPlateId === undefined ? {} : { plateId: askedPlateId }
        const { data } = await getContentTopics({ page, perPage: 999, topicName, ...plate })
        return page === 1 && !topicName ? { ...data, result: [NO_TOPIC, ...data.result] } : data
      }),
    [topicName, askedPlateId],
  )

  const hasFound = !!topicName && tappedId === undefined && topics.currentPage > 0
  const foundPlates = hasFound ? platesOf(topics.rows) : undefined
  const plates = offered.data ?? foundPlates ?? former
  const firstFound = foundPlates?.[0]
  const plateId = askedPlateId ?? firstFound?.id ?? ''
  return {
    /** With the blanks between and after its words, but not without any. */
    searchKeyword: topicName && typed,
    offered,
    plates,
    plateId,
    topics: firstFound
      ? { ...topics, rows: topics.rows.filter((topic) => isInPlate(topic, plateId)) }
      : topics,
    search: (text: string) => setChoice({ typed: text, former: plates }),
    onChangePlate(id: Id) {
      if (id !== plateId) setChoice({ typed, tappedId: id, former: plates })
    },
  }
}
