import { MemberGender } from '@/common/enums/member'

import type { Field } from './field'

const accountInfo = {
  name: { type: 'text', label: '姓名', required: true, length: [2, 20], placeholder: '请输入真实姓名' },
  gender: {
    type: 'choice',
    label: '性别',
    required: true,
    options: [
      { label: '男', value: MemberGender.Male },
      { label: '女', value: MemberGender.Female },
    ],
  },
  birthday: { type: 'date', label: '生日', required: true },
  subsite: { type: 'subsite', label: '选择门店', required: true },
  nickName: { type: 'nickName', label: '昵称', required: true, length: [2, 20] },
  shareCode: { type: 'text', label: '邀请码', placeholder: '请输入邀请码(选填)' },
  region: { type: 'region', label: '地区' },
} satisfies Record<string, Omit<Field, 'name'>>

/** What each form asks for, in the order of its rows. */
const uses = {
  /** A registration together with a member card. */
  openCard: ['name', 'gender', 'birthday', 'subsite', 'nickName', 'shareCode'],
  /** The card of somebody who is registered. */
  fillInfo: ['name', 'gender', 'birthday', 'subsite', 'region'],
} satisfies Record<string, (keyof typeof accountInfo)[]>

export const getFields = (use: keyof typeof uses): Field[] =>
  uses[use].map((name) => ({ name, ...(accountInfo[name] as Omit<Field, 'name'>) }))
