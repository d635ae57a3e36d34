import sharp from 'sharp'

import { addReview } from '../sample-mall/goods/records/reviews'
import { openApp } from './support/openApp'

const list = '/subpackages/product-comment/pages/list/index?productId=1001'

test('reviews are read to their end, by rating and in full', async () => {
  const phone = await openApp(list, { member: true })
  await phone.tap('展开')
  await phone.find('收起')
  const end = phone.page.getByText('没有更多了~')
  for (let turn = 0; turn < 40 && !(await end.isVisible()); turn++) await phone.scroll(900)
  await phone.find('没有更多了~')
  await phone.find('好评，还会再来。')

  await phone.tap('差评 3')
  await phone.tap('颜色比图片暗不少。')
  await phone.page.waitForURL('**/product-comment/pages/detail/**')
  await phone.find('颜色比图片暗不少。')
})

test('a review of many short lines has nothing that unfolds it, and shows them all', async () => {
  const content = ['面料：软', '颜色：正', '尺码：准', '做工：细', '包装：好', '物流：快', '下次还来'].join(
    '\n',
  )
  addReview({ productId: 1001, score: 5, content, at: Date.now() })
  const phone = await openApp(list)
  const text = await phone.find('下次还来')
  expect(await text.evaluate(({ scrollHeight, clientHeight }) => scrollHeight - clientHeight)).toBe(0)
})

test('a review that is refused or left keeps its form, and is posted once when it is mended', async () => {
  const phone = await openApp('/pages/member-center/index', { member: true })
  await phone.tap('待评价')
  const order = phone.page
    .getByRole('article')
    .filter({ has: phone.page.getByRole('link', { name: '咖啡可颂早餐组' }) })
  await order.getByRole('button', { name: '立即评价' }).tap()
  const posts: object[] = []
  phone.page.on('request', (request) => {
    if (request.method() === 'POST' && request.url().includes('/api/comments'))
      posts.push(request.postDataJSON())
  })
  const shirt = phone.page.getByRole('form', { name: '长绒棉圆领上衣' })
  await shirt.getByLabel('评论内容').fill('想要同款加微信')
  await shirt.getByLabel('4星').tap()
  await shirt.getByLabel('公开头像昵称').tap()
  await shirt.getByText('添加照片').tap()
  const chooser = phone.page.waitForEvent('filechooser')
  await phone.tap('从相册选择')
  const buffer = await sharp({ create: { width: 40, height: 40, channels: 3, background: 'red' } })
    .png()
    .toBuffer()
  await (await chooser).setFiles({ name: 'shirt.png', mimeType: 'image/png', buffer })
  await phone.find('删除第1张图片')
  await phone.settle()
  await phone.back()
  await order.getByRole('button', { name: '立即评价' }).tap()
  await phone.find('删除第1张图片')

  await phone.tap('提交')
  await phone.find('评论不能包含广告信息')
  await phone.page.getByRole('form').nth(1).waitFor({ state: 'detached' })
  expect(await shirt.getByLabel('评论内容').inputValue()).toBe('想要同款加微信')

  await phone.type('评论内容', '上身很显气色')
  await (await phone.find('提交')).dblclick()
  await phone.find('评论成功')
  await phone.page.waitForURL('**/order-manage/**')
  await order.getByRole('button', { name: '立即评价' }).waitFor({ state: 'detached' })
  expect(posts).toHaveLength(3)
  expect(posts[2]).toMatchObject({
    score: 4,
    anonymously: true,
    is_anonymously: true,
    review_pic_ids: [expect.any(String)],
  })
  await phone.open('/subpackages/product-detail/index?productId=1001')
  await phone.find('上身很显气色')
})

test('a coupon is claimed from the estimated price, and is the member’s at the next opening', async () => {
  const phone = await openApp('/subpackages/product-detail/index?productId=1014', { member: true })
  await phone.tap('2件单价约')
  await phone.page.getByText('立即领取').first().tap()
  await phone.find('领取成功～')
  await phone.tap('关闭')
  await phone.page.getByRole('dialog').waitFor({ state: 'detached' })
  await phone.tap('领券')
  await phone.find('已领优惠券')
  const [claimable, claimed] = (await phone.page.getByRole('dialog').innerText()).split('已领优惠券')
  expect(claimable).not.toContain('满100减20')
  expect(claimed).toContain('满100减20')
})

test('a visitor who claims a coupon can log in, with no sheet in the way', async () => {
  const phone = await openApp('/subpackages/product-detail/index?productId=1014')
  await phone.tap('领券')
  await phone.page.getByText('立即领取').first().tap()
  await phone.page.waitForURL('**/login/**')
  await phone.page.getByText('可领取优惠券').waitFor({ state: 'hidden' })
})

test('a long description folds, and opens again', async () => {
  const phone = await openApp('/subpackages/product-detail/index?productId=1099')
  await phone.tap('展开描述')
  await phone.find('收起描述')
})
