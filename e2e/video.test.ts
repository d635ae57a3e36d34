import type { Phone } from '../scripts/phone'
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
