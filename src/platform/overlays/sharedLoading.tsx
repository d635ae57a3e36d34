import { showLoading } from './loading'
import { OverlayLayer, showOverlay } from './overlay'
import { ToastText } from './toast'

let users = 0
let hide = () => {}

const lastChinese = /[\u4e00-\u9fa5](?=[^\u4e00-\u9fa5]*$)/

/** "加载中" and "正在保存..." tell of work, "保存成功" of its result. */
const tellsOfWork = (title: string) => lastChinese.exec(title)?.[0] === '中' || /.\.{3}/.test(title)

/**
 * The indicator that overlapping users share: each turns it on and off again, and it stays until the last one has.
 * With a time it is a message that goes by itself. Nothing below it can be tapped.
 */
export const Loading = {
  on(title = '', autoOffMs?: number) {
    users += 1
    const text = title || '加载中...'
    const hideLast = hide
    hide = tellsOfWork(text)
      ? showLoading({ title: text, mask: true })
      : showOverlay(<ToastText title={text} mask />, OverlayLayer.Loading).destroy
    hideLast()
    if (autoOffMs !== undefined) Loading.off(autoOffMs)
  },
  off(delayMs?: number) {
    if (delayMs !== undefined) {
      setTimeout(() => Loading.off(), delayMs)
      return
    }
    users = Math.max(users - 1, 0)
    if (users === 0) hide()
  },
}
