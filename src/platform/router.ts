import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationState,
  type PartialState,
  StackActions,
} from '@react-navigation/native'

import { eventCenter } from './events'
import { getAppConfig, isRegisteredRoute, isTabRoute, type PageWindow } from './pageTable'
import { joinUrl, type Params, splitUrl } from './url'

/** The stack's bottom holds the tab pages; every other page is a screen of this name. */
export const TABS = 'tabs'
export const PAGE = 'page'

/** What an open page is to the rest of the app. */
export interface PageInstance {
  readonly key: string
  /** Without the leading "/". */
  readonly route: string
  /** With the leading "/". */
  readonly path: string
  readonly params: Params
  readonly options: Params
  readonly config: PageWindow
  /** The name of the event that fires each time this page shows. */
  readonly onShow: string
  /** What the opener handed over in memory, callbacks included. */
  readonly record: unknown
}

export interface RouteEvent {
  type: 'navigateTo' | 'redirectTo' | 'switchTab' | 'reLaunch' | 'navigateBack'
  path: string
  params: Params
}

interface Options {
  url: string
  /** Kept in memory for the opened page: `getCurrentInstance().router.record`. */
  record?: unknown
  success?: () => void
  fail?: (error: Error) => void
}

interface ScreenParams {
  url?: string
  recordId?: number
}

type Screen = {
  key?: string
  name: string
  params?: object
  state?: NavigationState | PartialState<NavigationState>
}

export const navigationRef = createNavigationContainerRef()

const records = new Map<number, unknown>()
let lastRecord = 0
let announced: (RouteEvent & { before: string | undefined }) | undefined

const screenUrl = (screen: Screen) => (screen.params as ScreenParams | undefined)?.url ?? `/${screen.name}`

function instanceOf(screen: Screen): PageInstance {
  const { route, params } = splitUrl(screenUrl(screen))
  const key = screen.key ?? ''
  return {
    key,
    route,
    path: `/${route}`,
    params,
    options: params,
    config: { ...getAppConfig().window, ...getAppConfig().pages[route]?.window },
    onShow: pageEvent(key, 'show'),
    record: records.get((screen.params as ScreenParams | undefined)?.recordId ?? 0),
  }
}

export type PageEventName = 'show' | 'hide' | 'reachBottom' | 'pullDownRefresh' | 'scroll'
export const pageEvent = (key: string, name: PageEventName) => `page/${key}/${name}`

function activeScreen(screen: Screen): Screen | undefined {
  if (screen.name !== TABS) return screen
  const tabs = screen.state
  return tabs?.routes[tabs.index ?? 0]
}

const rootState = () => navigationRef.getRootState() ?? { routes: [] as Screen[], index: 0 }

/** The open pages, bottom first; of the tab pages only the active one counts. */
export function getCurrentPages(): PageInstance[] {
  if (!navigationRef.isReady()) return []
  const screens = rootState().routes as Screen[]
  return screens.flatMap((screen) => {
    const active = activeScreen(screen)
    return active ? [instanceOf(active)] : []
  })
}

export const getCurrentInstance = () => ({ router: getCurrentPages().at(-1), rnNavigationRef: navigationRef })

const screenFor = (url: string, record?: unknown) => {
  const params: ScreenParams = { url }
  if (record !== undefined) {
    records.set(++lastRecord, record)
    params.recordId = lastRecord
  }
  return { name: PAGE, params }
}

const tabScreens = (url: string) => {
  const { route } = splitUrl(url)
  const routes = getAppConfig().tabBar.list.map(({ pagePath }) => ({
    name: pagePath,
    params: { url: pagePath === route ? url : `/${pagePath}` },
  }))
  return { name: TABS, state: { routes, index: routes.findIndex(({ name }) => name === route) } }
}

/** The stack with which the app starts: the page itself, and below it the home page to go back to. */
export function initialState(url: string): PartialState<NavigationState> {
  const home = Object.keys(getAppConfig().pages)[0] ?? ''
  const { route } = splitUrl(url)
  if (isTabRoute(route)) return { routes: [tabScreens(url)], index: 0 }
  const screens = [tabScreens(`/${home}`), ...(isRegisteredRoute(route) ? [screenFor(url)] : [])]
  return { routes: screens, index: screens.length - 1 }
}

async function go(type: RouteEvent['type'], options: Options, move: (url: string) => void) {
  const { route, params } = splitUrl(options.url)
  const path = `/${route}`
  try {
    if (!navigationRef.isReady()) throw new Error(`${type}: the app is not ready to navigate`)
    if (!isRegisteredRoute(route)) throw new Error(`${type}: there is no page ${path}`)
    announced = { type, path, params, before: getCurrentPages().at(-1)?.key }
    move(joinUrl(route, params))
    await Promise.resolve()
    options.success?.()
  } catch (error) {
    options.fail?.(error as Error)
    throw error
  }
}

/** Always opens a page of its own, also of the route that is on top already. */
export const navigateTo = (options: Options) =>
  go('navigateTo', options, (url) => {
    if (isTabRoute(splitUrl(url).route)) throw new Error(`navigateTo: ${url} is a tab page, switch to it`)
    const { name, params } = screenFor(url, options.record)
    navigationRef.dispatch(StackActions.push(name, params))
  })

export const redirectTo = (options: Options) =>
  go('redirectTo', options, (url) => {
    if (isTabRoute(splitUrl(url).route)) throw new Error(`redirectTo: ${url} is a tab page, switch to it`)
    const { name, params } = screenFor(url, options.record)
    const [bottom, above] = rootState().routes
    const onlyTabs = bottom?.name === TABS && !above
    navigationRef.dispatch(onlyTabs ? StackActions.push(name, params) : StackActions.replace(name, params))
  })

/** Closes what lies over the tab pages and shows one of them; the others keep their data and scroll position. */
export const switchTab = (options: Options) =>
  go('switchTab', options, (url) => {
    const { route } = splitUrl(url)
    if (!isTabRoute(route)) throw new Error(`switchTab: ${url} is not a tab page`)
    const root = rootState()
    const tabs = root.routes[0] as Screen | undefined
    if (tabs?.name !== TABS || !tabs.state) {
      navigationRef.dispatch(CommonActions.reset({ index: 0, routes: [tabScreens(url)] }))
      return
    }
    const routes = tabs.state.routes.map((tab) => (tab.name === route ? { ...tab, params: { url } } : tab))
    const state = { ...tabs.state, routes, index: routes.findIndex((tab) => tab.name === route) }
    navigationRef.dispatch(
      CommonActions.reset({
        ...root,
        index: 0,
        routes: [{ ...tabs, state }],
      } as unknown as PartialState<NavigationState>),
    )
  })

/** Closes every page and opens this one. */
export const reLaunch = (options: Options) =>
  go('reLaunch', options, (url) => {
    const screen = isTabRoute(splitUrl(url).route) ? tabScreens(url) : screenFor(url, options.record)
    navigationRef.dispatch(CommonActions.reset({ index: 0, routes: [screen] }))
  })

/** `success` runs once the lower page is on top. */
export async function navigateBack({ delta = 1, success }: { delta?: number; success?: () => void } = {}) {
  const pages = getCurrentPages()
  const steps = Math.min(delta, pages.length - 1)
  if (steps < 1) throw new Error('navigateBack: there is no page to go back to')
  const target = pages[pages.length - 1 - steps]
  announced = {
    type: 'navigateBack',
    path: target?.path ?? '',
    params: target?.params ?? {},
    before: pages.at(-1)?.key,
  }
  navigationRef.dispatch(StackActions.pop(steps))
  await Promise.resolve()
  success?.()
}

const routeListeners = new Set<(event: RouteEvent) => void>()

/** Tells of every change of the page on top. One that nobody announced counts as going back. */
export function onAppRoute(listener: (event: RouteEvent) => void) {
  routeListeners.add(listener)
  return () => void routeListeners.delete(listener)
}

const mounted = new Set<string>()
let shownKey: string | undefined
let topKey: string | undefined

/** Brings show, hide and route events in line with the stack; called whenever it or a page changes. */
export function settlePages() {
  const top = getCurrentPages().at(-1)
  if (!top) return
  if (shownKey && shownKey !== top.key) {
    const hidden = shownKey
    shownKey = undefined
    eventCenter.trigger(pageEvent(hidden, 'hide'))
  }
  if (topKey !== top.key) {
    const first = topKey === undefined
    topKey = top.key
    const event: RouteEvent =
      announced?.path === top.path
        ? { type: announced.type, path: announced.path, params: announced.params }
        : { type: 'navigateBack', path: top.path, params: top.params }
    announced = undefined
    if (!first) for (const listener of Array.from(routeListeners)) listener(event)
  }
  if (!shownKey && mounted.has(top.key)) {
    shownKey = top.key
    eventCenter.trigger(top.onShow)
  }
}

/** A page tells that it has been drawn, and gets back how to tell that it is gone. */
export function pageMounted(key: string) {
  mounted.add(key)
  settlePages()
  return () => {
    mounted.delete(key)
    if (shownKey === key) {
      shownKey = undefined
      eventCenter.trigger(pageEvent(key, 'hide'))
    }
  }
}
