import { lotteryCodeIds } from '../sample-mall/campaigns/records/lotteryCodeActivities'
import { stampCardIds } from '../sample-mall/campaigns/records/stampCards'
import { wheelIds } from '../sample-mall/games/records/gameIds'
import { bargainingOfGuBei } from '../sample-mall/promotions/records/bargaining'
import { bargainIds } from '../sample-mall/promotions/records/bargains'
import { openApp } from './support/openApp'

test.each([
  {
    success: 'a prize',
    page: `/subpackages/wheel-draw/pages/detail/index?id=${wheelIds.running}`,
    steps: ['抽奖'],
    lost: '**/mine/lottery_times*',
    shown: '恭喜获得停车两小时',
  },
  {
    success: "help with a friend's lottery",
    page: `/subpackages/lottery-code/index?id=${lotteryCodeIds.running}&shareType=help&memberId=3`,
    steps: ['为好友助力'],
    lost: '**/lottery_codes/mine',
    shown: '查看详情',
  },
  {
    success: "help with a friend's bargain",
    page: `/subpackages/market/bargain/pages/detail/index?id=${bargainIds.running}&bid=${bargainingOfGuBei.id}&subsiteId=1`,
    steps: ['帮TA砍一刀'],
    lost: '**/bargain_records/*',
    shown: '已帮TA砍价',
  },
  {
    success: 'an exchange of stamps',
    page: `/subpackages/collection-points/index?id=${stampCardIds.running}`,
    steps: ['去兑换', '确定'],
    lost: '**/point_count/mine',
    shown: '兑换专区',
  },
])(
  'what is read after $success finds no network, and covers nothing',
  async ({ page, steps, lost, shown }) => {
    const phone = await openApp(page, { member: true })
    await phone.settle()
    await phone.page.route(lost, async (route) => {
      // Nothing covers a success while its words are read. This comes after them.
      await phone.page.waitForTimeout(2100)
      await route.abort()
    })
    const failure = phone.page.waitForEvent('requestfailed')
    for (const step of steps) await phone.tap(step)
    await failure
    await phone.settle()
    await phone.find(shown)
  },
)
