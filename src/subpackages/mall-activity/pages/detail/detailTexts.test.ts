import {
  MallActivityTicketPurchaseTimeLimitTimeType as Limit,
  MallActivityTicketPurchaseTimeLimitTimeUnit as Unit,
  MallActivityTicketType,
  MallActivityType,
  RegistrationStatus,
} from '@/common/enums/mallActivity'
import type { MallActivityDetail, TicketPurchaseCondition } from '@/store/records/mallActivity'

import { getRegistrationStatus, listNotices } from './detailTexts'

const basicInfo = {
  type: MallActivityType.SignUp,
  ticketType: MallActivityTicketType.Round,
  earliestSaleTime: '2024-04-20 10:00',
  mallActivityTime: {
    startTime: '2024-05-01',
    endTime: '2024-05-03',
    dailyStartTime: '09:30:00',
    dailyEndTime: '17:00:00',
  },
}

const notices = (more: Partial<MallActivityDetail>) =>
  listNotices({ id: 1, basicInfo, ticketPurchaseInfo: { id: 1 }, ...more }).map(
    ({ label, value, remark = '' }) => label + value + remark,
  )

test.each<[TicketPurchaseCondition['ticketPurchaseTimeLimit'], string]>([
  [{ endTimeType: Limit.DayTime, endTime: '2024-04-30 18:00' }, '2024.04.30 18:00'],
  [{ endTimeType: Limit.BeforeBegin, endTimeValue: 2, endTimeUnit: Unit.Hour }, '场次开始前2小时'],
  [{ endTimeType: Limit.AfterBegin, endTimeValue: 1, endTimeUnit: Unit.Day }, '场次开始后1天'],
  [{ endTimeType: Limit.BeforeEnd, endTimeValue: 0, endTimeUnit: Unit.Day }, '场次结束前'],
  [{ endTimeType: Limit.BeforeEnd, endTimeValue: 90, endTimeUnit: 'MINUTE' as Unit }, '场次结束前'],
  [null, '以现场为准'],
])('a registration with the limit %j ends "%s"', (ticketPurchaseTimeLimit, closing) => {
  expect(notices({ ticketPurchaseCondition: { ticketPurchaseTimeLimit } })).toEqual([
    `报名时间： 2024.04.20 10:00 - ${closing}`,
    '活动时间2024.05.01-2024.05.03 （以现场为准）',
  ])
})

test.each(['2024-05-01', null])(
  'a day that is open to all and ends %s is told once, with its hours',
  (endTime) => {
    const mallActivityTime = { ...basicInfo.mallActivityTime, endTime }
    const oneDay = { ...basicInfo, ticketType: MallActivityTicketType.Activity, mallActivityTime }
    expect(notices({ basicInfo: oneDay, ticketPurchaseInfo: null })).toEqual([
      '报名时间：不需要报名',
      '活动时间2024.05.01 09:30-17:00',
    ])
  },
)

test.each<[TicketPurchaseCondition['basicCondition'], string[]]>([
  [{ memberCardLevels: [{ name: '金卡' }, { name: '黑卡' }] }, ['限制参与用户的等级:金卡、黑卡用户可参与']],
  [
    { birthdayStartDate: '03-01', birthdayEndDate: '04-15' },
    ['限制参与用户的生日范围:生日在03月01日-04月15日之间的用户'],
  ],
  [{ gender: 'WOMAN' }, ['参与人群:女性用户']],
  [{ memberCardLevels: [], birthdayStartDate: '03-01', gender: null }, []],
])('who may take part under %j', (basicCondition, rows) => {
  expect(notices({ ticketPurchaseCondition: { basicCondition } }).slice(2)).toEqual(rows)
})

test.each([
  [RegistrationStatus.Started, 500, true, '剩余数量：500'],
  [RegistrationStatus.Started, 500, false, undefined],
  [RegistrationStatus.Started, null, false, '名额爆满'],
  [RegistrationStatus.Complete, 0, true, '报名已结束'],
])(
  'the banner of %s with %s places, stock shown: %s',
  (participationStatus, availableStock, showStock, text) => {
    expect(getRegistrationStatus({ id: 1, participationStatus, availableStock }, showStock)?.text).toBe(text)
  },
)
