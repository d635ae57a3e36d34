import { type RouteProp, useRoute } from '@react-navigation/native'
import {
  type ComponentType,
  createContext,
  lazy,
  Suspense,
  use,
  useEffectEvent,
  useLayoutEffect,
  useMemo,
} from 'react'
import { StyleSheet, View } from 'react-native'

import { eventCenter } from './events'
import { getAppConfig } from './pageTable'
import { getCurrentPages, pageEvent, type PageEventName, type PageInstance, pageMounted } from './router'
import { splitUrl } from './url'

const PageContext = createContext<PageInstance | null>(null)

/** The page that a component stands on; it stays the same while other pages lie on top. */
export function usePageInstance() {
  const page = use(PageContext)
  if (!page) throw new Error('usePageInstance is for components of a page')
  return page
}

export const useOptionalPageInstance = () => use(PageContext)

export type PageHandlers = Partial<Record<PageEventName, (payload?: never) => void>>

/** Hears the events of the page that the component stands on, with the latest handlers. */
export function usePageEvents(handlers: PageHandlers) {
  const { key } = usePageInstance()
  const onEvent = useEffectEvent((name: PageEventName, payload: never) => handlers[name]?.(payload))
  useLayoutEffect(() => {
    const names: PageEventName[] = ['show', 'hide', 'reachBottom', 'pullDownRefresh', 'scroll']
    const leave = names.map((name) => {
      const listener = (payload: never) => onEvent(name, payload)
      eventCenter.on(pageEvent(key, name), listener)
      return () => eventCenter.off(pageEvent(key, name), listener)
    })
    return () => leave.forEach((stop) => stop())
  }, [key])
}

const components = new Map<string, ComponentType>()

function componentOf(route: string) {
  let component = components.get(route)
  if (!component) {
    const entry = getAppConfig().pages[route]
    if (!entry) throw new Error(`There is no page ${route}`)
    component = lazy(entry.load)
    components.set(route, component)
  }
  return component
}

/** Stands after the page in the tree, so that the page listens before its first show is told. */
function Mounted({ pageKey }: { pageKey: string }) {
  useLayoutEffect(() => pageMounted(pageKey), [pageKey])
  return null
}

export function PageHost() {
  const { key, name, params } = useRoute<RouteProp<Record<string, { url?: string } | undefined>>>()
  const url = params?.url ?? `/${name}`
  const { route } = splitUrl(url)
  const Page = componentOf(route)
  const page = useMemo(
    () => getCurrentPages().find((open) => open.key === key) ?? pageOutsideStack(key, url),
    [key, url],
  )
  return (
    <PageContext value={page}>
      <View style={[styles.page, { backgroundColor: page.config.backgroundColor ?? '#fff' }]}>
        <Suspense fallback={null}>
          <Page />
          <Mounted pageKey={key} />
        </Suspense>
      </View>
    </PageContext>
  )
}

/** A tab page can be drawn a moment before the stack names it as active. */
function pageOutsideStack(key: string, url: string): PageInstance {
  const { route, params } = splitUrl(url)
  const config = { ...getAppConfig().window, ...getAppConfig().pages[route]?.window }
  return {
    key,
    route,
    path: `/${route}`,
    params,
    options: params,
    config,
    onShow: pageEvent(key, 'show'),
    record: undefined,
  }
}

const styles = StyleSheet.create({ page: { flex: 1 } })
