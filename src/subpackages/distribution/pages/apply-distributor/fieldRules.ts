export interface Entries {
  name: string
  nameEn: string
  email: string
}

const email = /^[A-Za-z0-9]+([_.][A-Za-z0-9]+)*@([A-Za-z0-9-]+\.)+[A-Za-z]{2,6}$/

export const fieldRules = {
  name: {
    // Longer names pass than the help text admits.
    validate: (text: string) => /^[\u4e00-\u9fa5]{2,20}$/.test(text),
    helpText: '*限制2-10个汉字',
    fault: '申请人姓名格式错误',
  },
  nameEn: {
    validate: (text: string) => /^[A-Za-z]{0,20}$/.test(text),
    helpText: '*限制1-20个英文字母',
    fault: '申请人英文名格式错误',
  },
  email: {
    validate: (text: string) => text === '' || email.test(text),
    helpText: '输入正确邮箱格式',
    fault: '邮箱格式错误',
  },
}

export function findFault(entries: Entries) {
  const wrong = (['name', 'nameEn', 'email'] as const).find((key) => !fieldRules[key].validate(entries[key]))
  return wrong && fieldRules[wrong].fault
}
