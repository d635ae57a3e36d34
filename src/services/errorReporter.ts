import { maskSecrets } from '@/common/pure/maskSecrets'

export enum ErrorEvents {
  /** A request was refused, or failed at the back end. */
  HttpError = 'HTTP_ERROR',
  /** A request got no answer. */
  OffLine = 'OFF_LINE',
  /** A page or a part of it could not be drawn. */
  ReactError = 'REACT_ERROR',
}

export interface Caught {
  route?: string
  message?: string
  stack?: string
  componentStack?: string
}

export const createCaught = (
  route?: string,
  message?: string,
  stack?: string,
  componentStack?: string,
): Caught => ({ route, message, stack, componentStack })

/** Reports go to the log of the device, without anybody's secrets. */
export const errorReport = (event: ErrorEvents, caught: Caught) => console.warn(event, maskSecrets(caught))

/** Reports what a handler caught: an error, a text, or a record that describes the failure. */
export const captureException = (failure: unknown) => console.warn('CAUGHT', maskSecrets(failure))
