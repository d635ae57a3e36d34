import { parseDate } from '@/common/pure/dates'
import { maskSecrets } from '@/common/pure/maskSecrets'
import { camelToSnakeCase } from '@/common/pure/texts'
import { eventCenter } from '@/platform/events'
import { sensors } from '@/platform/partners/sensors'
import { againstSampleMall } from '@/platform/sampleMall'
import { transformObjectKey } from '@/services/request/keys'
import { Events } from '@/store/events'
import { describeSubsite } from '@/store/selectors'
import type { Member } from '@/store/slices/member'
import type { Profile } from '@/store/slices/profile'
import { getState } from '@/store/store'
import { getExtConfig } from '@/store/tenant'

type Properties = Record<string, unknown>

let isSupported = false

const toSnakeCase = (properties: Properties) => transformObjectKey(properties, camelToSnakeCase)

/** What members do, told to the analytics service. Nothing is told until the tenant's settings allow it. */
export const Sensors = {
  member: null as Member | null,
  subsite: { id: 0, name: '' },

  setFields(fields: Properties) {
    if (isSupported) Object.assign(Sensors, fields)
  },
  track(event: string, properties: Properties = {}) {
    if (isSupported) sensors.track(event, toSnakeCase(properties))
  },
  login(id: string) {
    if (isSupported) sensors.login(id)
  },
  logout() {
    if (isSupported) sensors.logout()
  },
  profileSet(properties: Properties) {
    if (isSupported) sensors.profileSet(toSnakeCase(properties))
  },
  profileSetOnce(properties: Properties) {
    if (isSupported) sensors.profileSetOnce(toSnakeCase(properties))
  },
}

function followMember() {
  const { entity: member } = getState().member
  Sensors.login(String(member?.id))
  Sensors.setFields({ member })
}

const followProfile = (profile: Profile) =>
  Sensors.profileSet({
    nickName: profile.nickName,
    memberRank: profile.memberGrade,
    memberCardtype: getState().memberCard.entity?.cardLevelName,
  })

/** Starts the analytics client, and follows the member and the mall from then on. */
export async function initSensors() {
  const { supportSensors, sensorsUrl } = (await getExtConfig()).extConfig
  if (!supportSensors || isSupported) return
  sensors.init({
    server_url: sensorsUrl,
    show_log: __DEV__ || againstSampleMall,
    mask: maskSecrets,
  })
  sensors.registerSuperProperties({ platform_type: 'APP' })
  isSupported = true
  eventCenter.on(Events.MemberLogin, followMember)
  eventCenter.on(Events.MemberLogout, () => {
    Sensors.logout()
    Sensors.setFields({ member: null })
  })
  eventCenter.on(Events.ProfileChanged, followProfile)
  eventCenter.on(Events.SubsiteChanged, () => Sensors.setFields({ subsite: describeSubsite() }))
}

/** Whole years since a birthday like "1990-05-21"; -1 for one in a year to come. */
export function memberAge(birthday: string) {
  if (!birthday) return ''
  const born = parseDate(birthday)
  const today = new Date()
  const years = today.getFullYear() - born.getFullYear()
  if (years <= 0) return Math.sign(years)
  const birthdayThisYear = new Date(today.getFullYear(), born.getMonth(), born.getDate())
  return birthdayThisYear <= today ? years : years - 1
}
