import sharp from 'sharp'

import { openApp, takeTroubles } from './support/openApp'

const media = '/subpackages/kit/media/index'

test('a picture opens full screen, turns to the next, and closes at a tap or at Back', async () => {
  const phone = await openApp(media)
  const viewer = phone.page.getByRole('dialog', { name: '图片预览' })
  await phone.tap('冷萃咖啡')
  await phone.find('2 / 3')
  await phone.swipe('left')
  await phone.find('3 / 3')
  await phone.tap('195,400')
  await viewer.waitFor({ state: 'detached' })

  await phone.tap('黄油可颂')
  await phone.find('1 / 3')
  await phone.back()
  await viewer.waitFor({ state: 'detached' })
  await phone.find('生成海报')
  expect(takeTroubles()).toEqual([])
})

test('a full-screen picture that found no network comes as soon as there is one', async () => {
  const phone = await openApp(media)
  await phone.page.route('**', (route) =>
    route.request().resourceType() === 'image' ? route.abort() : route.fallback(),
  )
  await phone.tap('冷萃咖啡')
  const failure = await phone.find('图片加载失败')
  await phone.page.unrouteAll()
  await phone.page.evaluate(() => dispatchEvent(new Event('online')))
  await failure.waitFor({ state: 'detached' })
  // The next journey has no part in what was refused here.
  takeTroubles()
})

test('pictures go up by both roads, and keep their shape', async () => {
  const phone = await openApp(media, { member: true })
  const buffer = await sharp({ create: { width: 300, height: 120, channels: 3, background: '#c33' } })
    .png()
    .toBuffer()
  for (const [button, result] of [
    ['添加照片', '已传 1 张'],
    ['添加图片', '300×120'],
  ] as const) {
    await phone.tap(button)
    const chooser = phone.page.waitForEvent('filechooser')
    await phone.tap('从相册选择')
    await (await chooser).setFiles({ name: 'wide.png', mimeType: 'image/png', buffer })
    await phone.find(result)
  }
  await phone.page.getByLabel('删除第1张图片').first().tap()
  await phone.find('已传 0 张')
  expect(takeTroubles()).toEqual([])
})

test('a poster is saved with its picture', async () => {
  const phone = await openApp(media)
  await phone.tap('生成海报')
  const download = phone.page.waitForEvent('download')
  await phone.tap('保存图片')
  const poster = sharp(await (await download).path())
  await phone.find('保存成功')
  const { width, height } = await poster.metadata()
  expect(width / height).toBeCloseTo(560 / 768, 1)
  const picture = await poster.extract({ left: 0, top: 0, width, height: width }).toBuffer()
  expect((await sharp(picture).stats()).entropy).toBeGreaterThan(2)
})

test('the wheel switches the tabs at "确定" only', async () => {
  const phone = await openApp(media)
  for (const [button, floor] of [
    ['取消', '1F'],
    ['确定', '2F'],
  ] as const) {
    await phone.tap('楼层：1F')
    await phone.page.getByRole('slider', { name: '选择楼层' }).press('ArrowDown')
    await phone.tap(button)
    await phone.page.getByRole('dialog').waitFor({ state: 'detached' })
    await phone.page.getByRole('tab', { name: floor, selected: true }).waitFor()
  }
})

test('Back is no "取消", and a row that was drawn aside is closed by its owner', async () => {
  const phone = await openApp(media)
  const row = await phone.find('左滑删除')
  await row.scrollIntoViewIfNeeded()
  const closed = (await row.boundingBox())!.x
  await phone.swipe('left', '左滑删除')
  await phone.tap('删除')
  await phone.find('删除这一行？')
  await phone.back()
  await phone.find('按了返回')
  await phone.page.waitForFunction(([text, left]) => Math.abs(text!.getBoundingClientRect().x - left) < 1, [
    await row.elementHandle(),
    closed,
  ] as const)
})

test('a feed opens at its item, snaps, plays one video, and seeks', async () => {
  const phone = await openApp('/subpackages/kit/feed/index')
  const { page } = phone
  const videos = () =>
    page.locator('video').evaluateAll((all: HTMLVideoElement[]) =>
      all.map((video) => ({
        plays: !video.paused,
        top: Math.round(video.getBoundingClientRect().top),
        share: video.currentTime / video.duration,
      })),
    )
  await page.getByRole('heading', { name: '第 2 条' }).waitFor()
  const [, first] = await videos()

  for (const item of [3, 4, 5, 6]) {
    await page.mouse.move(195, 400)
    await page.mouse.wheel(0, 500)
    await page.getByRole('heading', { name: `第 ${item} 条` }).waitFor()
    await page.waitForFunction(
      (top) => Math.round(document.querySelectorAll('video')[1]!.getBoundingClientRect().top) === top,
      first!.top,
    )
  }
  expect((await videos()).map(({ plays }) => plays)).toEqual([false, true, false])

  await page.getByRole('button', { name: '暂停' }).tap()
  const bar = page.getByRole('slider', { name: '播放进度' })
  await bar.tap({ position: { x: (await bar.boundingBox())!.width * 0.75, y: 10 } })
  const [, current] = await videos()
  expect(current!.plays).toBe(false)
  expect(current!.share).toBeCloseTo(0.75, 1)
})
