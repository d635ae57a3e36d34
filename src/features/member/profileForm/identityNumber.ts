import { MemberGender } from '@/common/enums/member'

/** The kind of document whose number tells its holder's birthday and gender. */
export const IDENTITY = 'IDENTITY'

export const withoutBlanks = (text = '') => text.replace(/\s/g, '')

/** "110 105 19491231 002X". What follows the 18th character is dropped. */
export const toDisplay = (number: string) =>
  [number.slice(0, 3), number.slice(3, 6), number.slice(6, 14), number.slice(14, 18)].join(' ').trim()

export const genderOf = (number: string) =>
  Number(number[16]) % 2 === 1 ? MemberGender.Male : MemberGender.Female

/** Nothing, unless the calendar has that day. */
export function birthdayOf(number: string) {
  const [, year, month, day] = /^.{6}([1-9]\d{3})(\d\d)(\d\d)/.exec(number) ?? []
  const date = new Date(Number(year), Number(month) - 1, Number(day), 12)
  const isReal = date.getMonth() === Number(month) - 1 && date.getDate() === Number(day)
  return isReal ? [year, month, day].join('-') : undefined
}

/** The last character checks the others (ISO 7064, MOD 11-2), so that a typing error is found. */
export function isIdentityNumber(number: string) {
  if (!/^\d{17}[\dx]$/i.test(number) || !birthdayOf(number)) return false
  const digits = Array.from(number, (character) => (/x/i.test(character) ? 10 : Number(character)))
  return digits.reduce((rest, digit) => (rest * 2 + digit) % 11, 0) === 1
}
