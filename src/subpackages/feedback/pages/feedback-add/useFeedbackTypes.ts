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

/** The mall's types of feedback, and those within the chosen one. The first of each is chosen at first. */
export function useFeedbackTypes() {
  const [chosenType, setChosenType] = useState<FeedbackTypeEntry>()
  const [chosenInfo, setChosenInfo] = useState<FeedbackTypeEntry | 'none'>()

  const types = useLoad(() => loadEntries(getFeedBackTypes), [], captureException, kept)
  const type = chosenType ?? types.data?.[0]
  const loadInfos = type && (() => loadEntries(() => getFeedBackTypeInfos(type.id)))
  const typeInfos = useLoad(loadInfos, [type?.id], captureException, kept)
  const typeInfo = chosenInfo === 'none' ? undefined : (chosenInfo ?? typeInfos.data?.[0])

  function chooseType(entry: FeedbackTypeEntry) {
    if (entry.id === type?.id) return
    setChosenType(entry)
    setChosenInfo(undefined)
  }

  const toggleTypeInfo = (entry: FeedbackTypeEntry) =>
    setChosenInfo(entry.id === typeInfo?.id ? 'none' : entry)

  return { types, type, chooseType, typeInfos, typeInfo, toggleTypeInfo }
}
