import type { MemberGender } from '@/common/enums/member'
import type { Field } from '@/features/member/profileForm/field'
import { Loading } from '@/platform/overlays/sharedLoading'
import { captureException } from '@/services/errorReporter'
import type { ParentRegion } from '@/services/mall/region'
import { postMemberCertification } from '@/services/member/memberAccount'
import { multiterminalPreRegisterV2 } from '@/session/login/registration'
import { initMemberCard } from '@/session/member/memberCard'
import type { Subsite } from '@/store/slices/subsite'
import { dispatch } from '@/store/store'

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
