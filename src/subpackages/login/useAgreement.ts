import { useLoad } from '@/components/useLoad'
import { usePageFrame } from '@/page-shell/themedPage'
import { hideLoading, showLoading } from '@/platform/loading'

/** What is left out changes nothing: neither the title of the page nor its text. */
export interface Agreement {
  title?: string
  html?: string
}

/** The text of the agreement that a page is about. The page gets the agreement's title. */
export function useAgreement(load: () => Promise<Agreement>, onFailure: (error: unknown) => void) {
  const { setNavigationBarProps } = usePageFrame()
  const { data } = useLoad(
    async () => {
      showLoading({ title: '加载中' })
      try {
        const { title, html } = await load()
        if (title !== undefined) setNavigationBarProps({ title })
        return html
      } finally {
        hideLoading()
      }
    },
    [],
    onFailure,
  )
  return data
}
