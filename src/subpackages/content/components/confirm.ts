import { showDialog } from '@/platform/overlays/dialog'
import { getColorByTheme } from '@/store/theme'

/** The question that the community asks before something is undone. */
export async function confirm(content: string) {
  const answer = await showDialog({
    title: '提示',
    content,
    confirmText: '确认',
    cancelText: '取消',
    confirmColor: getColorByTheme('primary'),
  })
  return answer.confirm
}
