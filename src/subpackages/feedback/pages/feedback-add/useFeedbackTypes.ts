import { useState } from 'react'

import { useLoad } from '@/components/hooks/useLoad'
import { showLoadingWhile } from '@/platform/overlays/loading'
import type { Answer } from '@/services/client'
import { captureException } from '@/services/errorReporter'
import { type FeedbackTypeEntry, getFeedBackTypeInfos, getFeedBackTypes } from '@/services/messages/feedback'

const loadEntries = (ask: () => Answer<FeedbackTypeEntry[]>) =>
  showLoadingWhile({ title: '加载中', mask: true }, async () => (await ask()).data)

/** A login on the way to sending leaves the choice as it is. */
const kept = { keep: true }

export interface ChosenTypes {
  type?: FeedbackTypeEntry
  info?: FeedbackTypeEntry | 'none'
}

/** The mall's types of feedback, and those within the chosen one. The first of each is chosen at first. */
export function useFeedbackTypes(before: ChosenTypes = {}) {
  const [chosen, setChosen] = useState(before)

  const types = useLoad(() => loadEntries(getFeedBackTypes), [], captureException, kept)
  const type = chosen.type ?? types.data?.[0]
  const loadInfos = type && (() => loadEntries(() => getFeedBackTypeInfos(type.id)))
  const typeInfos = useLoad(loadInfos, [type?.id], captureException, kept)
  const typeInfo = chosen.info === 'none' ? undefined : (chosen.info ?? typeInfos.data?.[0])

  const chooseType = (entry: FeedbackTypeEntry) => entry.id !== type?.id && setChosen({ type: entry })
  const toggleTypeInfo = (entry: FeedbackTypeEntry) =>
    setChosen({ type, info: entry.id === typeInfo?.id ? 'none' : entry })

  return { chosen, types, type, chooseType, typeInfos, typeInfo, toggleTypeInfo }
}
