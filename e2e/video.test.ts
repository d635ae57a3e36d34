import { goodsIdOf } from '../sample-mall/goods/records/goods'
import { productIds } from '../sample-mall/goods/records/productIds'
import type { Phone } from '../scripts/phone'
import { holdBack } from './support/holdBack'
import { openApp } from './support/openApp'

const isPlaying = ({ page }: Phone, expected: boolean) =>
  page.waitForFunction(
    (wanted) => [...document.querySelectorAll('video')].some(({ paused }) => !paused) === wanted,
    expected,
  )

test('the film on the home page plays while it is in sight, also after coming back', async () => {
  const phone = await openApp('/pages/home/index')
  const { page } = phone
  await isPlaying(phone, false)
  await page.getByRole('button', { name: '播放视频' }).scrollIntoViewIfNeeded()
  await isPlaying(phone, true)

  await page.getByRole('button', { name: '搜索' }).tap()
  await isPlaying(phone, false)
  await phone.back()
  await isPlaying(phone, true)
  await phone.scroll(-5000)
  await isPlaying(phone, false)
})

test('on an aggregation page, only the film of the selected tab plays', async () => {
  const phone = await openApp('/subpackages/aggregation/index?id=201')
  await phone.page.getByRole('button', { name: '播放视频' }).scrollIntoViewIfNeeded()
  await isPlaying(phone, true)
  await phone.scroll(-5000)
  await isPlaying(phone, false)

  await phone.page.getByRole('tab', { name: '滨江店' }).tap()
  await isPlaying(phone, true)
  await phone.page.getByRole('tab', { name: '西湖店' }).tap()
  await isPlaying(phone, false)
})

const camera = `/subpackages/product-detail/index?productId=${productIds.video}&goodsId=${goodsIdOf(productIds.video)}`

test('the film of a product waits for a tap, rests out of sight, gives way to the pictures, and is none of them', async () => {
  const phone = await openApp(camera)
  await phone.find('1/4')
  await isPlaying(phone, false)
  await phone.tap('播放')
  await isPlaying(phone, true)
  await phone.scroll(1000)
  await isPlaying(phone, false)
  await phone.scroll(-1000)
  await isPlaying(phone, true)
  // A busy computer swipes too slowly to turn the page by half its width.
  while (!(await phone.page.getByText('2/4').count())) await phone.swipe('left', '暂停')
  await isPlaying(phone, false)
  await phone.tap('商品图片')
  await phone.find('1 / 3')
})

test('a film that plays before its slides can be moved goes on when they can', async () => {
  const phone = await openApp()
  const arrive = await holdBack(phone, /SwiperTrack/)
  await phone.page.goto(new URL(camera, phone.page.url()).href)
  await phone.tap('播放')
  await phone.page.waitForFunction(() => document.querySelector('video')!.currentTime > 0.5)
  arrive()
  await phone.page.getByLabel('商品图片').first().waitFor({ state: 'attached' })
  await isPlaying(phone, true)
})
