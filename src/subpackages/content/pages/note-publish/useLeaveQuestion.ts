import { useAction } from '@/components/hooks/useAction'
import { navigateBack } from '@/platform/navigation/router'
import { useHeldPage } from '@/platform/navigation/useHeldPage'
import { showActionSheet } from '@/platform/overlays/actionSheet'

/** Asks before a note is left that the member has written and not saved. Without a file there is no draft to keep. */
export function useLeaveQuestion(isUnsaved: boolean, saveDraft?: () => unknown) {
  const ask = useAction(async () => {
    const ways = [
      ...(saveDraft ? [{ name: '存为草稿', go: saveDraft }] : []),
      { name: '放弃编辑', go: navigateBack },
    ]
    const chosen = await showActionSheet({ title: '内容还没有保存', items: ways.map(({ name }) => name) })
    return chosen === undefined ? undefined : ways[chosen]?.go
  })
  useHeldPage(isUnsaved, ask.run)
}
