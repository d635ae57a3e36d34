import { type ComponentType, use, useEffect, useLayoutEffect, useState } from 'react'

import { LoadFailure } from '@/components/states/LoadFailure'
import { ErrorBoundary } from '@/platform/ErrorBoundary'
import { MemberError } from '@/platform/MemberError'
import { usePageEvents, usePageInstance } from '@/platform/navigation/PageHost'
import { isTabRoute } from '@/platform/navigation/pageTable'
import { createCaught, ErrorEvents, errorReport } from '@/services/errorReporter'

import { Disabled } from './disabled'
import { InnerBridgeContext, PageBridge, PageBridgeContext } from './pageHandlers'
import { pageLeft, pageShown } from './pageVisits'
import { offerSharing } from './sharing'
import { getShellParts } from './shellParts'
import { ThemedFrame } from './ThemedFrame'
import { PageFrameContext } from './themedPage'
import { isThemed, withBasicTheme } from './withBasicTheme'

const notShown = new MemberError('页面暂时无法显示')

/** Takes the place of a page that could not be drawn: the member can go back, or try again. */
function BrokenPage({ onRetry }: { onRetry: () => void }) {
  const { route } = usePageInstance()
  const failure = <LoadFailure error={notShown} onRetry={onRetry} />
  if (use(PageFrameContext)) return failure
  return (
    <ThemedFrame navigatorBar={{}} support={false} tabBar={isTabRoute(route)}>
      {failure}
    </ThemedFrame>
  )
}

/**
 * What every page has around it: it hears the events of its frame, its visits are counted, it can be shared, and an
 * error in it stays in it.
 */
export const withBasicPage = (disabled: Disabled[] = []) =>
  function wrap<Props extends object>(Page: ComponentType<Props>) {
    const FramedPage = isThemed(Page) ? Page : withBasicTheme()(Page)
    const hasBoundary = !disabled.includes(Disabled.ErrorBoundaries)

    return function BasicPage(props: Props) {
      const instance = usePageInstance()
      const [bridge] = useState(() => new PageBridge(disabled))
      const tellOuterFrame = use(InnerBridgeContext)
      useLayoutEffect(() => tellOuterFrame?.(bridge), [tellOuterFrame, bridge])

      usePageEvents({
        show() {
          pageShown()
          bridge.call('componentDidShow')
          getShellParts().afterShow?.()
        },
        hide() {
          pageLeft('component.componentDidHide')
          bridge.call('componentDidHide')
        },
        unload() {
          pageLeft('component.componentWillUnmount')
          bridge.call('componentWillUnmount')
        },
      })
      useEffect(() => offerSharing(instance, bridge), [instance, bridge])

      const page = <FramedPage {...props} />
      return (
        <PageBridgeContext value={bridge}>
          {hasBoundary ? (
            <ErrorBoundary
              fallback={(retry) => <BrokenPage onRetry={retry} />}
              onError={({ message, stack }, { componentStack }) =>
                errorReport(
                  ErrorEvents.ReactError,
                  createCaught(instance.route, message, stack, componentStack ?? undefined),
                )
              }
            >
              {page}
            </ErrorBoundary>
          ) : (
            page
          )}
        </PageBridgeContext>
      )
    }
  }
