import { openApp } from './support/openApp'
import { tapTwice } from './support/tapTwice'

async function openMachine() {
  const phone = await openApp('/subpackages/coupons-center/index?couponSource=OFFLINE', { member: true })
  const draws: number[] = []
  phone.page.on('request', (request) => {
    if (request.url().endsWith('/lotteriesBatch')) draws.push(request.postDataJSON().lottery_number)
  })
  await phone.tap('立即使用')
  await phone.tap('立即抽奖')
  await phone.find('剩余抽奖次数：5')
  return { phone, draws, confirm: phone.page.getByRole('button', { name: '确定' }) }
}

test('a refused draw is told, and a second tap during the spin draws nothing', async () => {
  const { phone, draws } = await openMachine()
  await phone.page.route('**/lotteriesBatch', (route) =>
    route.fulfill({ status: 400, json: { code: 400, message: '活动太火爆了' } }),
  )
  await tapTwice(phone.page.getByRole('button', { name: '单次抽奖' }))
  await phone.find('活动太火爆了')
  await phone.find('剩余抽奖次数：5')
  expect(draws).toEqual([1])
})

test('a count that is closed draws nothing, and a batch of blanks opens no dialog', async () => {
  const { phone, draws, confirm } = await openMachine()
  const blank = { sequence: 3, reward_type: 'NONE', name: '谢谢参与', quantity: 1 }
  await phone.page.route('**/lotteriesBatch', (route) => route.fulfill({ json: [blank, blank] }))
  await phone.tap('多次抽奖')
  await confirm.waitFor()
  await phone.tap('20,100')
  await confirm.waitFor({ state: 'hidden' })

  await phone.tap('多次抽奖')
  await phone.type('本次抽奖次数', '2')
  await confirm.tap()
  await phone.find('很遗憾未中奖，再接再厉哟')
  expect(await confirm.count()).toBe(0)
  expect(draws).toEqual([2])
})

test('a batch of five lists its two prizes, and leaves no draw', async () => {
  const { phone, draws, confirm } = await openMachine()
  await phone.tap('多次抽奖')
  for (const count of ['0', '6', '.5', '']) {
    await phone.type('本次抽奖次数', count)
    expect(await confirm.isDisabled()).toBe(true)
  }
  await phone.type('本次抽奖次数', '5')
  await confirm.tap()

  const rows = phone.page.getByRole('listitem')
  await rows.first().waitFor()
  expect(await rows.allTextContents()).toEqual(['积分x50', '咖啡立减券x1'])
  await confirm.tap()
  await rows.first().waitFor({ state: 'hidden' })
  await phone.find('剩余抽奖次数：0')
  await phone.tap('单次抽奖')
  await phone.find('抽奖次数已用完')
  expect(draws).toEqual([5])

  await phone.tap('中奖结果')
  await phone.find('咖啡立减券')
})
