import { openApp } from './openApp'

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
  await phone.page.getByRole('button', { name: '单次抽奖' }).evaluate((button: HTMLElement) => {
    button.click()
    button.click()
  })
  await phone.find('活动太火爆了')
  await phone.find('剩余抽奖次数：5')
  expect(draws).toEqual([1])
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
