import { showDialog } from '@/platform/overlays/dialog'

/** The question that the community asks before something is undone. */
export async function confirm(content: string) {
  const answer = await showDialog({
    title: '提示',
    content,
    confirmText: '确认',
    cancelText: '取消',
  })
  return answer.confirm
}
