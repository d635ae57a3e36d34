import { showToast } from '../overlays/toast'
import { setClipboard } from './clipboard'

/** Puts a text on the clipboard and tells the member so. */
export const copyString = (text: string) =>
  setClipboard(text).then(
    () => showToast({ title: '复制成功' }),
    () => showToast({ title: '复制失败' }),
  )
