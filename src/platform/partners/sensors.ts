import { onAppBackground, onAppForeground } from '../appState'
import { device } from '../device/device'
import { onTap } from '../device/taps'
import { getCurrentPages, onAppRoute } from '../navigation/router'
import { systemName } from '../phonePlatform'
import { againstSampleMall } from '../sampleMall'
import { getLastingText } from '../storage/storage'

type Properties = Record<string, unknown>

interface Settings {
  /** Where the collector takes events. */
  server_url: string
  /** Events are written to the console too. */
  show_log?: boolean
  /** Makes what the console gets of them. */
  mask?: (entry: unknown) => unknown
}

const PAUSE = 5000
const BATCH = 50
/** Without a network, the oldest events are given up first. */
const MOST_KEPT = 500

let settings: Settings | undefined
let anonymousId = ''
let loginId: string | undefined
let superProperties: Properties = {
  $os: systemName,
  $os_version: device.systemVersion,
  $app_version: device.appVersion,
  $model: device.model,
}
let waiting: Properties[] = []
let timer: ReturnType<typeof setTimeout> | undefined
let isSending = false
let isMuted = false

const newId = () => `${Date.now().toString(36)}-${Math.random().toString(36)}`

const toBase64 = (text: string) =>
  btoa(Array.from(new TextEncoder().encode(text), (byte) => String.fromCharCode(byte)).join(''))

function log(entry: unknown) {
  if (settings?.show_log) console.log('analytics', settings.mask?.(entry) ?? entry)
}

/** Sends what has gathered. What the collector doesn't take waits for the next event. */
async function send() {
  clearTimeout(timer)
  timer = undefined
  const batch = waiting.slice(0, BATCH)
  // What is on its way must not go out a second time.
  if (!settings || againstSampleMall || batch.length === 0 || isSending) return
  isSending = true
  try {
    anonymousId ||= await getLastingText('analytics_id', newId)
    const records = batch.map((record) => ({
      distinct_id: anonymousId,
      ...(record.type === 'track_signup' && { original_id: anonymousId }),
      ...record,
    }))
    const { ok } = await fetch(settings.server_url, {
      method: 'POST',
      headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
      body: `data_list=${encodeURIComponent(toBase64(JSON.stringify(records)))}&gzip=0`,
    })
    if (!ok) return
    waiting = waiting.filter((record) => !batch.includes(record))
    if (waiting.length > 0) timer ??= setTimeout(send, PAUSE)
  } catch (error) {
    log(error)
  } finally {
    isSending = false
  }
}

function keep(record: Properties) {
  if (isMuted) return
  log(record)
  const owner = loginId === undefined ? {} : { distinct_id: loginId }
  waiting = [...waiting, { ...owner, ...record, time: Date.now() }].slice(-MOST_KEPT)
  timer ??= setTimeout(send, PAUSE)
}

/** Events and member properties for a collector that takes the Sensors Analytics format. */
export const sensors = {
  /** From now on the app's own events are told too: its start, its end, every page and every tap. */
  init(given: Settings) {
    settings = given
    let since = Date.now()
    sensors.track('$AppStart')
    onAppForeground(() => {
      since = Date.now()
      sensors.track('$AppStart')
    })
    onAppBackground(() => {
      sensors.track('$AppEnd', { event_duration: (Date.now() - since) / 1000 })
      void send()
    })
    onAppRoute(({ path }) => sensors.track('$AppViewScreen', { $screen_name: path }))
    onTap(({ role, name }) =>
      sensors.track('$AppClick', {
        $screen_name: getCurrentPages().at(-1)?.path,
        $element_type: role,
        $element_content: name,
      }),
    )
  },
  /** While muted, nothing is told; nor is what had gathered before. */
  setMuted(muted: boolean) {
    isMuted = muted
    if (muted) waiting = []
  },
  /** Sent with every event. */
  registerSuperProperties(properties: Properties) {
    superProperties = { ...superProperties, ...properties }
  },
  track: (event: string, properties: Properties = {}) =>
    keep({ type: 'track', event, properties: { ...superProperties, ...properties } }),
  login(id: string) {
    loginId = id
    keep({ type: 'track_signup', event: '$SignUp', properties: superProperties })
  },
  logout() {
    loginId = undefined
  },
  profileSet: (properties: Properties) => keep({ type: 'profile_set', properties }),
  profileSetOnce: (properties: Properties) => keep({ type: 'profile_set_once', properties }),
}
