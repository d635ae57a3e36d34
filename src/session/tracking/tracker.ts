import { maskSecrets } from '@/common/pure/maskSecrets'
import { device } from '@/platform/device/device'
import { getDeviceId } from '@/platform/device/deviceId'
import { onNetworkChange } from '@/platform/device/network'
import { eventCenter } from '@/platform/events'
import { phonePlatform } from '@/platform/phonePlatform'
import { Events } from '@/store/events'
import { describeSubsite } from '@/store/selectors'
import { collectorHost } from '@/store/settings'
import type { Position } from '@/store/slices/subsite'
import { getState } from '@/store/store'
import { getExtConfig } from '@/store/tenant'

import { getPrivacySwitches } from '../privacySwitches'
import { brindlecask, ERROR_EVENT, type Tracker } from './brindlecask'
import { type Fields, FieldsType } from './eventQueue'

/** No event holds a member's session, password or number. */
const discreet = (tracker: Tracker): Tracker => ({
  ...tracker,
  track: (event) => tracker.track(maskSecrets(event)),
  setFields: (fields, kind) => tracker.setFields(maskSecrets(fields), kind),
})

const events = discreet(brindlecask(phonePlatform))
const errors = discreet(brindlecask(phonePlatform, ERROR_EVENT))

export const track: Tracker['track'] = (event) => {
  if (getPrivacySwitches().analysis) events.track(event)
}
export const { setFields, setRequiredFields, start, stop } = events
export const {
  track: trackError,
  setFields: setErrorFields,
  setRequiredFields: setErrorRequiredFields,
  start: startError,
  stop: stopError,
} = errors

function setOnBoth(fields: Fields, kind?: FieldsType) {
  setFields(fields, kind)
  setErrorFields(fields, kind)
}

/** Starts the in-house tracker, and keeps what it says of member, mall and phone up to date. */
export async function startTracker() {
  const deviceId = getDeviceId().catch(() => '')

  eventCenter.on(Events.MemberLogin, async () => {
    const { entity: member } = getState().member
    const user = {
      memberId: member?.id,
      mobile: member?.mobile ?? '',
      loginName: member?.loginName ?? '',
      wx_openid: member?.openId ?? '',
      wx_unionid: member?.unionId ?? '',
      app_uniqueid: await deviceId,
    }
    if (getState().member.entity === member) setOnBoth({ user })
  })
  eventCenter.on(Events.MemberLogout, () => setOnBoth({ user: {} }))
  eventCenter.on(Events.SubsiteChanged, () => setFields({ subsite: describeSubsite() }))
  eventCenter.on<Position | undefined>(Events.LocationChanged, (location) =>
    setFields({ location: { ...location } }),
  )
  eventCenter.on<Fields>(Events.Utm, (utm) => setFields({ utm }))
  onNetworkChange((isConnected) => setErrorFields({ network: { isConnected } }))

  setFields({ user: { app_uniqueid: await deviceId } })
  const { extConfig } = await getExtConfig()
  const appInfo = {
    appId: extConfig.appId,
    appName: extConfig.name,
    appPackage: `mall-app-${device.appVersion}`,
    appEndpoint: extConfig.domain,
    tenantId: extConfig.tenantId,
    execEnv: 'production',
  }
  setOnBoth(appInfo, FieldsType.AppInfo)
  const required = { sysId: 'nubra', url: `${collectorHost}/event-collector/events?_v=2.0` }
  setRequiredFields(required)
  setErrorRequiredFields(required)
  start()
  startError()
}
