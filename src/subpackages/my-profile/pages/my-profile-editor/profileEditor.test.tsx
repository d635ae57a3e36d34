import { act, renderHook } from '@testing-library/react-native'

import type { FormValues } from '@/features/member/profileForm/field'
import { useProfileForm } from '@/features/member/profileForm/useProfileForm'
import type { MemberProfileItem } from '@/services/member/memberAccount'

import { followIdentity, toData, toInfo } from './memberInfo'
import { lockFilled, profileFields } from './profileFields'

/** In this order; "code*" is required. */
const items = (...codes: string[]): MemberProfileItem[] =>
  codes
    .map((code, sequence) => ({
      code: code.replace('*', ''),
      sequence,
      used: true,
      required: code.endsWith('*'),
    }))
    .reverse()

const rows = (listed: MemberProfileItem[]) =>
  profileFields(listed).map(({ name, validations }) =>
    validations?.includes('required') ? `${name}*` : name,
  )

test.each([
  [
    ['gender', 'idType*', 'email*'],
    ['gender', 'idType*', 'idCard*', 'email*', 'regSubsiteName'],
  ],
  [
    ['regSubsiteName', 'idCard*', 'name*', 'idType', 'name'],
    ['name*', 'idType', 'idCard*', 'regSubsiteName'],
  ],
  [['idCard'], ['idCard', 'regSubsiteName']],
])('the items %j give the rows %j', (codes, expected) => {
  expect(rows(items(...codes))).toEqual(expected)
})

test('a mall that uses no item asks for the usual ones', () => {
  expect(rows([{ code: 'hobbies', sequence: 1, used: false }]).join()).toBe(
    'name*,gender*,birthday*,idType,idCard,region,marriageStatus,regSubsiteName',
  )
})

test('what came masked is read-only and never goes back; what is typed goes without blanks', () => {
  const info = {
    idCardName: '*夏',
    idCard: '110***002X',
    email: 'l***@a.cn',
    gender: 'UNKNOWN',
    birthday: null,
  }
  const fields = profileFields(items('name', 'idType', 'gender', 'birthday', 'email', 'hobbies'))
  const data = toData({ ...info, hobbies: [] }, fields)
  const open = lockFilled(fields, data).filter(({ readOnly }) => !readOnly)
  expect(open.map(({ name }) => name)).toEqual(['idType', 'gender', 'birthday', 'hobbies'])
  expect(toInfo({ ...data, birthday: '1990-01-01' }, info)).toEqual({ birthday: '1990-01-01' })
  expect(toInfo({ name: '林夏 ', idCard: '110 105 19491231 002x' }, {})).toEqual({
    idCardName: '林夏',
    inputIdCardName: '林夏',
    idCard: '11010519491231002X',
    inputIdCard: '11010519491231002X',
  })
})

async function openForm(listed: MemberProfileItem[], values: FormValues = {}) {
  const fields = lockFilled(profileFields(listed), values)
  const { result } = renderHook(() =>
    useProfileForm({ fields, values, follow: (field, data) => followIdentity(field, data, fields) }),
  )
  await act(async () => {})
  const enter = (name: string, value: string) =>
    act(async () =>
      result.current.change(
        fields.find((field) => field.name === name)!,
        value,
        { trigger: 'onChange' },
      ),
    )
  return { result, enter }
}

test('choosing the kind of document empties the number, and a required one is missing again', async () => {
  const { result, enter } = await openForm(
    items('idType*').map((item) => ({ ...item, defaultValue: 'IDENTITY' })),
  )
  await enter('idCard', '11010519491231002X')
  expect(result.current.isValid).toBe(true)
  await enter('idType', 'IDENTITY')
  expect(result.current).toMatchObject({ isValid: false, data: { idCard: '' } })
})

test('the number replaces a read-only birthday, but only by a real day', async () => {
  const { result, enter } = await openForm(items('idType', 'birthday*', 'gender*'), {
    birthday: '1996-05-20',
  })
  await enter('idType', 'IDENTITY')
  await enter('idCard', '110105194902310011')
  expect(result.current.data).toMatchObject({ gender: 'MAN', birthday: '1996-05-20' })
  await enter('idCard', '110 105 19491231 002X')
  expect(result.current).toMatchObject({ isValid: true, data: { gender: 'WOMAN', birthday: '1949-12-31' } })
})

test('a profile that is complete has nothing to save', async () => {
  const { result } = await openForm(items('name*'), { name: '*夏' })
  expect(result.current.isValid).toBe(false)
})
