import { MemberGender } from '@/common/enums/member'
import type { MemberMerchant } from '@/services/content/contentUser'

const LONGEST_NAME = 8

export function shortenName(nickName?: string | null) {
  const characters = Array.from(nickName ?? '')
  return characters.slice(0, LONGEST_NAME).join('') + (characters.length > LONGEST_NAME ? '...' : '')
}

const genders = new Map<unknown, string>([
  [MemberGender.Male, '男'],
  [MemberGender.Female, '女'],
])

export const genderText = (gender?: string | null) => (gender ? (genders.get(gender) ?? '保密') : '')

/** "F1-A-101,B2" */
export const addressLine = (floors: MemberMerchant['floor']) =>
  (floors ?? []).map(({ name, address }) => [name, address].filter(Boolean).join('-')).join(',')
