import { IDCardTypeEnum } from '@/common/enums/member'
import { OrganizationType, PasswordType, PaymentMode } from '@/common/enums/payment'
import { formatCountdown } from '@/features/payment/CashierHeader'
import type { PaymentReceipt } from '@/store/records/payment'

import { findCertificationFault } from './authorization/authorizationRules'
import { checkIdCard } from './authorization/checkIdCard'
import { pressKey } from './card/amountEntry'
import { toggleCoupon } from './coupons/couponSelection'
import { getMiniSubsiteId, splitReceipt, withPayments } from './receiptAmounts'
import { getNextStep } from './verification/verificationSteps'

const { BalanceCard, BalanceCouponPay, Gold, PointPay } = PaymentMode

const receipt: PaymentReceipt = {
  id: 1,
  totalPayableAmount: 100,
  totalPaidAmount: 0,
  minOnlinePaymentAmount: 10,
  availablePaymentModes: [
    { paymentMode: BalanceCouponPay, paymentModeName: '余额券' },
    { paymentMode: BalanceCard, paymentModeName: '储值卡' },
  ],
  orderInfos: [
    { orderId: 1, organizationType: OrganizationType.Subsite, organization: { id: 12 } },
    { orderId: 2, organizationType: OrganizationType.Merchant, organization: { id: 1, subsiteId: '9' } },
  ],
}

test('card and coupons share what cash need not pay, exactly, and the card pays first', () => {
  const split = splitReceipt(receipt, { cardAmount: 69.9, couponAmount: 20.1 })
  expect(split).toMatchObject({ cardLimit: 69.9, otherPayAmount: 69.9, cashAmount: 10 })
  expect(split.due.map(({ name }) => name)).toEqual(['储值卡', '余额券'])
})

test('a payment that succeeded counts once, whether the receipt tells of it or not', () => {
  const paid = [{ paymentMode: BalanceCard, name: '储值卡', paymentAmount: 30 }]
  const told = withPayments(receipt, paid)
  for (const each of [told, withPayments(told, paid)])
    expect(splitReceipt(each, { cardAmount: 30, couponAmount: 0 })).toMatchObject({
      card: { used: true, useAmount: 30 },
      due: [],
      otherPayAmount: 0,
      cashAmount: 70,
    })
})

test('codes are sent for the mall with the smallest id', () => {
  expect(getMiniSubsiteId(receipt)).toBe('9')
  expect(getMiniSubsiteId({ ...receipt, orderInfos: [] })).toBe('')
})

test.each([
  [3725, '01:02:05'],
  [65, '01:05'],
  [0, '00:00:00'],
])('%d seconds read %s', (seconds, text) => {
  expect(formatCountdown(seconds * 1000)).toBe(text)
})

test.each([
  ['8 0', '70.00', 70],
  ['. 5 .', '5.', 5],
  ['1 . 2 3 4 删除 9', '1.29', 1.29],
  ['1 . .', '1.', 1],
  ['删除', '', 12],
  ['3 删除', '', 0],
])('the keys %s give "%s"', (keys, text, amount) => {
  const entry = keys
    .split(' ')
    .reduce((typed, key) => pressKey(typed, key, 70), { text: '', cursor: 0, amount: 12 })
  expect(entry).toEqual({ text, amount, cursor: text.length })
})

test('a key goes in at the cursor, and the limit is never rounded up', () => {
  const entry = { text: '1.23', cursor: 1, amount: 1.23 }
  expect(pressKey(entry, '0', 70)).toEqual({ text: '10.23', cursor: 2, amount: 10.23 })
  expect(pressKey(entry, '删除', 70)).toBe(entry)
  expect(pressKey(entry, '9', 12.346).amount).toBe(12.34)
})

test('coupons are chosen up to exactly the most, and can always be taken back', () => {
  const coupon = (couponId: number, amount: number) => ({ couponId, couponName: '', amount })
  const list = {
    coupons: [coupon(1, 0.2), coupon(2, 0.1), coupon(3, 0.21)],
    maxAmount: 0.3,
    selectedIds: [2],
  }
  expect(list.coupons.map((each) => toggleCoupon(list, each))).toEqual([[2, 1], [], undefined])
})

test('one code serves its modes first, then each password is asked for', () => {
  const config = (paymentMode: PaymentMode, passwordType: PasswordType, enabled = true) => ({
    paymentMode,
    name: '',
    paymentPasswordConfig: { enabled, passwordType },
  })
  const configs = [
    config(BalanceCard, PasswordType.Password),
    config(BalanceCouponPay, PasswordType.Sms),
    config(PaymentMode.CouponPay, PasswordType.Sms, false),
    config(Gold, PasswordType.Password),
    config(PointPay, PasswordType.Sms),
  ]
  const after = (...modes: PaymentMode[]) =>
    getNextStep(configs, Object.fromEntries(modes.map((mode) => [mode, 'token'])))?.configs.map(
      (each) => each.paymentMode,
    )
  expect(after()).toEqual([BalanceCouponPay, PointPay])
  expect(after(BalanceCouponPay, PointPay)).toEqual([BalanceCard])
  expect(after(BalanceCouponPay, PointPay, BalanceCard)).toEqual([Gold])
  expect(after(BalanceCouponPay, PointPay, BalanceCard, Gold)).toBeUndefined()
})

test.each([
  ['11010519491231002', true],
  ['11010520000229002', true],
  ['11010519490230002', false],
  ['11010519491301002', false],
  ['16010519491231002', false],
  ['83010519491231002', false],
])('%s has a check character that makes it an identity number: %s', (digits, has) => {
  expect([...'0123456789x'].filter((last) => checkIdCard(digits + last))).toHaveLength(has ? 1 : 0)
})

test.each([
  ['', '', '请输入姓名'],
  ['林', '', '姓名需要在2-20字符之间'],
  ['林'.repeat(21), '', '姓名需要在2-20字符之间'],
  ['林'.repeat(20), '', '请输入证件号码'],
  ['林夏', '110105194912310021', '证件号码格式错误'],
  ['林夏', '11010519491231002X', undefined],
])('real-name data "%s", "%s": %s', (name, identificationNumber, fault) => {
  expect(findCertificationFault({ name, identificationNumber, idCardType: IDCardTypeEnum.Identity })).toBe(
    fault,
  )
})
