import { takeNewVersion } from '@/platform/lateFiles'
import { hasBackHandler } from '@/platform/navigation/back'
import { getCurrentPages } from '@/platform/navigation/router'
import { captureException } from '@/services/errorReporter'

/** What a configured link does. The values travel in the page designs. */
export enum OperatorType {
  None = 'none',
  Popup = 'popup',
  Navigate = 'navigate',
  StoreChange = 'switch-subsite',
  Contact = 'contact',
  OpenApp = 'open-app',
  GoBack = 'go-back',
  GoBackHome = 'go-back-home',
}

export interface LinkParams {
  /** Names where the link leads. */
  target: string
  /** Whether the page below the link stays open. */
  isRetainPage?: boolean
  /** Anybody can have made the link. What operators configure is trusted, and lacks this. */
  isFromOutside?: boolean
  /** The rest is for the page that opens. */
  [name: string]: unknown
}

export interface LinkOperator {
  type: string
  params: LinkParams
}

type Handler = (operator: LinkOperator) => unknown

/** Acts on a link, or hands it on to those who come after, possibly changed. */
export type Middleware = (next: Handler) => Handler

let followLink: Handler = () => {}

/** The first one given is asked first, and all of them before those of earlier calls. */
export function addMiddlewareOnOperator(...middlewares: Middleware[]) {
  followLink = middlewares.reduceRight((next, middleware) => middleware(next), followLink)
}

/** Follows a link. What fails on the way is reported and stays here. */
export async function dispatchOnOperator({ type, params }: { type: string; params?: LinkParams | null }) {
  try {
    // A link that only goes back has no parameters. One that changes the mall is nothing without them.
    if (!params && type === OperatorType.StoreChange) return
    await followLink({ type, params: params ?? { target: 'none' } })
  } catch (error) {
    captureException(error)
    // The file of what it opens may be gone. On a tab page with nothing open above it, a reload loses nothing.
    void takeNewVersion(() => getCurrentPages().length === 1 && !hasBackHandler())
  }
}
