import type { AddressForm } from '@/session/checkout/consignee'

const outsideOfNames = /[^\u4e00-\u9fa5A-Za-z0-9 ]/
const outsideOfAddresses = /[^\u4e00-\u9fa5A-Za-z0-9 #（）()-]/

function checkName(name: string) {
  if (!name) return '请填写收货人姓名'
  if (name.length > 10) return '收货人姓名不能超过10个字'
  return outsideOfNames.test(name) ? '收货人姓名不能包含特殊字符' : undefined
}

function checkMobile(mobile: string) {
  if (!mobile) return '请填写手机号'
  return /^1[3-9]\d{9}/.test(mobile) ? undefined : '手机号格式不正确'
}

const checkRegions = (regions: AddressForm['regions']) => (regions?.length ? undefined : '请选择所在的省市区')

function checkAddress(address: string) {
  if (!address) return '请输入详细地址'
  if (address.length > 50) return '详细地址不能超过50个字'
  return outsideOfAddresses.test(address) ? '详细地址不能包含特殊字符' : undefined
}

/** The first thing that keeps an address from being saved, from the top of the form. */
export const getFormFault = ({ name, mobile, regions, address }: AddressForm) =>
  checkName(name) ?? checkMobile(mobile) ?? checkRegions(regions) ?? checkAddress(address.trim())
