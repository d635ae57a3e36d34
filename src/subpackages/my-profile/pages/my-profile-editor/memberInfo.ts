import { MemberGender } from '@/common/enums/member'
import { type Field, type FormValues, isEmptyValue } from '@/features/member/profileForm/field'
import { birthdayOf, genderOf, IDENTITY, withoutBlanks } from '@/features/member/profileForm/identityNumber'
import type { MemberInfo } from '@/services/member/memberAccount'

/** What the server knows of the member, as the values of these fields. */
export function toData(info: MemberInfo, fields: Field[]): FormValues {
  const texts = fields.flatMap(({ name, type }) => {
    const value = info[name]
    return (type !== 'oref' || name === 'nickName') && value != null ? [[name, String(value)] as const] : []
  })
  return {
    ...Object.fromEntries(texts),
    name: info.idCardName ?? undefined,
    gender: [MemberGender.Male, MemberGender.Female].find((known) => known === info.gender),
    region: info.regionName
      ? [{ id: Number(info.regionId), name: info.regionName, hasChild: false }]
      : undefined,
    hobbies: info.hobbies ?? undefined,
  }
}

/** What is saved. The name, the number and whatever else came masked go only where they were typed anew. */
export function toInfo(data: FormValues, oldData: MemberInfo): MemberInfo {
  const { name, idCard: grouped, region, subsite, regSubsiteName: _shownOnly, ...others } = data
  const idCardName = name?.trim()
  const idCard = withoutBlanks(grouped).toUpperCase()
  const isMasked = (key: string) => others[key] === oldData[key] && String(others[key]).includes('*')
  const told = Object.entries(others).filter(([key, value]) => !isEmptyValue(value) && !isMasked(key))
  return {
    ...(Object.fromEntries(told) as MemberInfo),
    regionId: region?.at(-1)?.id || undefined,
    subsiteId: subsite?.id,
    ...(idCardName && name !== oldData.idCardName && { idCardName, inputIdCardName: idCardName }),
    ...(idCard && grouped !== oldData.idCard && { idCard, inputIdCard: idCard }),
  }
}

/** Choosing the identity card asks for its number anew; a whole number tells gender and birthday, whatever they were. */
export function followIdentity(
  { name }: Field,
  { idType, idCard, birthday }: FormValues,
  fields: Field[],
): FormValues {
  if (idType !== IDENTITY) return {}
  if (name === 'idType')
    return fields.some((field) => field.name === 'idCard' && field.readOnly) ? {} : { idCard: '' }
  const number = withoutBlanks(idCard)
  if (name !== 'idCard' || number.length < 18) return {}
  return { gender: genderOf(number), birthday: birthdayOf(number) ?? birthday }
}
