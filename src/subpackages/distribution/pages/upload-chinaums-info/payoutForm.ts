import { findCardFault } from '../../bankCards'

export interface PayoutForm {
  name: string
  phoneNumber: string
  idCard: string
  bankCard: string
  bankName: string
}

export const emptyForm: PayoutForm = { name: '', phoneNumber: '', idCard: '', bankCard: '', bankName: '' }

export const rows = [
  { key: 'name', title: '姓名', placeholder: '请输入您的姓名', inputMode: 'text' },
  { key: 'phoneNumber', title: '手机号', placeholder: '请输入您的手机号', inputMode: 'tel' },
  { key: 'idCard', title: '身份证号', placeholder: '请输入您的身份证号', inputMode: 'text' },
  { key: 'bankCard', title: '银行卡号', placeholder: '请输入您的银行卡号', inputMode: 'numeric' },
  { key: 'bankName', title: '所属银行', placeholder: '请输入银行名称', inputMode: 'text' },
] as const

const checkIdCard = (text: string) => /^(\d{15}|\d{17}[\dXx])$/.test(text)

/** The first thing that is missing or wrong. */
export function findPayoutFault({ name, phoneNumber, idCard, bankCard, bankName }: PayoutForm) {
  if (!name) return '请填写姓名'
  if (!phoneNumber) return '请填写手机号'
  if (!/^1\d{10}$/.test(phoneNumber)) return '请正确填写手机号'
  if (!idCard) return '请填写身份证号'
  if (!checkIdCard(idCard)) return '请正确填写身份证号'
  return findCardFault(bankCard, bankName)
}
