import type { OnFailure } from '@/components/hooks/onFailure'
import { useLoad } from '@/components/hooks/useLoad'
import { usePageFrame } from '@/page-shell/themedPage'
import { showLoadingWhile } from '@/platform/overlays/loading'

/** What is left out changes nothing: neither the title of the page nor its text. */
export interface Agreement {
  title?: string
  html?: string | null
}

/** The text of the agreement that a page is about. The page gets the agreement's title. */
export function useAgreement(load: () => Promise<Agreement>, onFailure?: OnFailure) {
  const { setNavigationBarProps } = usePageFrame()
  return useLoad(
    async () => {
      const { title, html } = await showLoadingWhile({ title: '加载中' }, load)
      if (title !== undefined) setNavigationBarProps({ title })
      return html
    },
    [],
    onFailure,
  )
}
