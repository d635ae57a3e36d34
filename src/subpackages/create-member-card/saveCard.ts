import { initMemberCard } from '@/app/session/memberCard'
import { multiterminalPreRegisterV2 } from '@/app/session/registration'
import type { Subsite } from '@/app/store/slices/subsite'
import { dispatch } from '@/app/store/store'
import type { MemberGender } from '@/common/enums/member'
import type { Field } from '@/components/profileForm/field'
import { Loading } from '@/platform/sharedLoading'
import { captureException } from '@/services/errorReporter'
import { postMemberCertification } from '@/services/memberAccount'
import type { ParentRegion } from '@/services/region'

import type { getPreData } from './getPreData'

/** What the member has filled in, by the names of the fields. */
export interface CardForm {
  name: string
  gender: MemberGender
  birthday: string
  subsite: Subsite
  nickName?: string
  shareCode?: string
  region?: ParentRegion[]
}

type Login = ReturnType<typeof getPreData>

/** Registers the member together with the card. */
function register(login: NonNullable<Login>, { subsite, ...form }: CardForm) {
  const { name, birthday, gender } = form
  return multiterminalPreRegisterV2({ ...login, ...form, subsiteId: String(subsite.id) }, true, {
    name,
    birthday,
    gender,
    subsiteName: subsite.subsiteName,
  })
}

/** Opens the card of a member who is registered. */
async function certify(login: Login, { subsite, region, ...form }: CardForm) {
  Loading.on('保存中')
  try {
    await postMemberCertification({
      ...login,
      ...form,
      crmSubSiteCode: String(subsite.id),
      regionId: region?.at(-1)?.id,
    })
    dispatch(initMemberCard()).catch(captureException)
  } finally {
    Loading.off()
  }
}

export const saveCard = (login: Login, form: CardForm) =>
  login?.needCoerceCreateCard ? register(login, form) : certify(login, form)

/** The names of what the member has told, for tracking. */
export const toSensorsInfo = (fields: Field[], form: Partial<CardForm>) =>
  fields
    .filter(({ name }) => {
      const value = form[name as keyof CardForm]
      return Array.isArray(value) ? value.length > 0 : Boolean(value)
    })
    .map(({ name, label }) => (name === 'subsite' ? '门店' : label))
