import { openApp } from './support/openApp'

test.each([320, 390, 430])('%i wide, a navigator opens with its second page', async (width) => {
  const { page } = await openApp('/subpackages/topic/index?id=105', { width })
  const below = page.getByRole('heading', { name: '跟着走' })
  const placeBelow = async () => Math.round(((await below.boundingBox())!.y * 750) / width)

  // The second page comes a moment after the first.
  await page.getByRole('link', { name: '影院' }).waitFor()

  const closed = await placeBelow()
  const { x, y } = (await page.getByRole('link', { name: '鞋靴' }).first().boundingBox())!
  await page.mouse.move(x, y + 20)
  await page.mouse.down()
  await page.mouse.move(20, y + 20, { steps: 10 })
  await page.mouse.up()
  await page.waitForTimeout(1000)
  expect((await placeBelow()) - closed).toBe(576 - 192)
})
