export interface TrackerEvent {
  name: string
  trigger: string
  data: object
}

export type Fields = Record<string, unknown>

export enum FieldsType {
  EventContext = 'eventContext',
  AppInfo = 'appInfo',
}

/** Sends one request. What it returns ends the request after so many milliseconds, if it still waits then. */
export type Send = (request: {
  url: string
  data: object
  fail: () => void
}) => (milliseconds: number) => void

export const createContext = (): Fields => Object.create(null)

/** What has happened and where, until it is sent. Events of a failed request go out with the next one. */
export class ProtocolStructure {
  private events: object[] = []
  private readonly context = createContext()
  private readonly structure = createContext()

  constructor(
    eventType: string,
    private readonly send: Send,
    private readonly timeout: number,
    clientType: string,
  ) {
    Object.assign(this.structure, { eventType, clientType })
  }

  add(event: TrackerEvent) {
    const { url: _url, appInfo: _appInfo, ...context } = this.context
    this.events.push({ ...event, time: Date.now(), context })
  }

  setContext(fields: Fields, kind = FieldsType.EventContext) {
    if (kind === FieldsType.EventContext) Object.assign(this.context, fields)
    else this.context[kind] = { ...(this.context[kind] as Fields | undefined), ...fields }
  }

  getContext = (key: string) => this.context[key]

  setStructure(key: string, value: unknown) {
    this.structure[key] = value
  }

  getStructure = (key: string) => this.structure[key]

  transport() {
    const { url } = this.context
    if (typeof url !== 'string' || !this.events.length) return
    const events = this.events
    this.events = []
    const fail = () => {
      this.events = [...events, ...this.events]
    }
    this.send({ url, data: { ...this.structure, events }, fail })(this.timeout)
  }
}
