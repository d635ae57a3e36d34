import { MemberGender } from '@/common/enums/member'

import { IDENTITY } from './identityNumber'

const dictionaries = new Map<string | undefined, { name: string; code: string }[]>([
  [
    'MAN_WOMAN',
    [
      { name: '男', code: MemberGender.Male },
      { name: '女', code: MemberGender.Female },
    ],
  ],
  [
    'MARRIAGE_STATUS',
    [
      { name: '已婚', code: 'MARRIED' },
      { name: '未婚', code: 'UNMARRIED' },
    ],
  ],
  ['ID_TYPE', [{ name: '身份证', code: IDENTITY }]],
])

/** The fixed choices of a form: the member reads the name, the server gets the code. */
export const Dictionary = {
  getGroup: (name?: string) => ({
    name,
    dicts: (dictionaries.get(name) ?? []).map((entry) => ({ ...entry })),
  }),
}
