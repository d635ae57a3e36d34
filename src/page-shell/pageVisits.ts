import { getCurrentPages } from '@/platform/navigation/router'
import { phonePlatform } from '@/platform/phonePlatform'
import { setFields, track } from '@/session/tracking/tracker'

const EI_PAGELEAVE = `EI-${phonePlatform.toUpperCase()}-PAGELEAVE`

let pageSeq = 0
let showTime = 0
let previous = { title: '', path: '', params: {} }

/** Tells the in-house tracker which page its events come from, and from which page the member came. */
export function pageShown() {
  showTime = Date.now()
  pageSeq += 1
  const page = getCurrentPages().at(-1)
  const current = {
    title: page?.config.navigationBarTitleText ?? '',
    path: page?.route ?? '',
    params: page?.params ?? {},
  }
  const { title: prevTitle, path: prevPath, params: prevParams } = previous
  setFields({ page: { ...current, prevTitle, prevPath, prevParams } })
  previous = current
}

export function pageLeft(trigger: 'component.componentDidHide' | 'component.componentWillUnmount') {
  track({
    name: EI_PAGELEAVE,
    trigger,
    data: { pageSeq, pageEnterTime: showTime, pageStayDuration: Date.now() - showTime },
  })
}
