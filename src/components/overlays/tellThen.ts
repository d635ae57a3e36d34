import { sleep } from '@/common/pure/promises'
import { showToast } from '@/platform/overlays/toast'

/**
 * Shows a message, and returns what happens once the member could read it. For the end of an action, which calls that
 * only if its page still shows:
 *
 *     return tellThen({ title: '提交成功', duration: 2000 }, () => navigateBackIncludeHome())
 */
export async function tellThen(
  toast: Parameters<typeof showToast>[0],
  goOn: () => unknown,
  pause = toast.duration ?? 1500,
) {
  showToast(toast)
  await sleep(pause)
  return goOn
}
