import { type ComponentType, use, useEffect, useLayoutEffect, useState } from 'react'

import { ErrorBoundary } from '@/components/states/ErrorBoundary'
import { usePageEvents, usePageInstance } from '@/platform/navigation/PageHost'
import { createCaught, ErrorEvents, errorReport } from '@/services/errorReporter'

import { Disabled } from './disabled'
import { InnerBridgeContext, PageBridge, PageBridgeContext } from './pageHandlers'
import { pageLeft, pageShown } from './pageVisits'
import { offerSharing } from './sharing'
import { getShellParts } from './shellParts'
import { isThemed, withBasicTheme } from './withBasicTheme'

/** Leaves the member a way out of a page that could not be drawn. */
const BrokenPage = withBasicTheme({ navigatorBar: {}, support: false })(() => null)

/**
 * What every page has around it: it hears the events of its frame, its visits are counted, it can be shared, and an
 * error in it stays in it.
 */
export const withBasicPage = (disabled: Disabled[] = []) =>
  function wrap<Props extends object>(Page: ComponentType<Props>) {
    const FramedPage = isThemed(Page) ? Page : withBasicTheme({ support: false })(Page)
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
              fallback={<BrokenPage />}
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
