export interface PickUpPerson {
  name: string
  mobile: string
}

/** The first thing that is wrong with it. Whether the number is a mobile's is checked at the order. */
export function checkPickUpPerson({ name, mobile }: PickUpPerson) {
  if (!name) return '提货人姓名不能为空'
  if (/^[\u2E80-\u9FFF]{7,}$/.test(name)) return '提货人姓名不能大于6个汉字'
  if (name.length > 12) return '提货人姓名不能大于12个字符'
  if (!mobile) return '手机号不能为空'
  return mobile.length === 11 ? undefined : '手机格式不正确'
}
