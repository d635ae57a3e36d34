/*
 * Two members meet through one mall: the first follows a shop and publishes a note that links one
 * of its products, the second finds the note, likes it and comments, and the first then reads of
 * both. Each phone comes from firstStart and logs in by itself, and the author's stays open while
 * the reader acts. The steps build on one another: the note must be published before the reader
 * looks for it, and the answers given before the unread counts are read.
 */
import type { Phone } from '../../scripts/phone'
import { takeTroubles } from '../support/openApp'
import { firstStart, ROAD_TIME } from './firstStart'
import { arriveAsMember, openCommunity, walk, writeNote } from './ways'

const shop = '澜屿咖啡'
const goods = '手冲耶加雪菲'
const title = '雨天的窗边座位'
const comment = '这杯酸不酸？'

/**
 * Playwright heeds `exact` for a string, so 关注 does not match 已关注; for a pattern it is ignored.
 */
const button = ({ page }: Phone, name: string | RegExp) => page.getByRole('button', { name, exact: true })

async function followShop(phone: Phone) {
  await walk(phone, '首页', '商场导览')
  await phone.page.getByRole('tab', { name: 'L1' }).tap()
  await phone.page.getByRole('link', { name: shop, exact: true }).tap()
  await phone.find('店内好物')
  await phone.settle()
  await button(phone, '关注').tap()
  // The button loses this name once the shop is followed, and leaving earlier could cut the
  // request short.
  await button(phone, '关注').waitFor({ state: 'hidden' })
  await walk(phone, '我的', '关注店铺 3')
  await phone.find(shop)
}

async function publishNote(phone: Phone) {
  await writeNote(phone, title)
  await phone.tap('关联商品')
  await phone.type('商品名称', goods)
  await button(phone, new RegExp(`${goods}.*${shop}`)).tap()
  await phone.find('关联商品(1/5)')
  await phone.tap('提交')
  await phone.tap('个人主页')
  await phone.find(title)
}

async function likeAndComment(phone: Phone) {
  await openCommunity(phone)
  await phone.tap(title)
  await phone.tap(goods)
  await phone.find('加入购物车')
  await phone.find(shop)
  await phone.tap('返回')
  // The name carries the count, so these two lines prove both the member's own like and the step
  // from 0 to 1.
  await button(phone, '点赞 0').tap()
  await button(phone, '取消点赞 1').waitFor()
  await phone.tap('说点什么呗～')
  await phone.type('评论内容', comment)
  await phone.page.keyboard.press('Enter')
  await phone.find('全部评论 1')
}

test(
  'a member follows a shop and writes of its goods; another likes and comments, and the first reads that',
  async () => {
    const author = await firstStart()
    await arriveAsMember(author)
    await followShop(author)
    await publishNote(author)

    const reader = await firstStart()
    await arriveAsMember(reader, '13800000002')
    await likeAndComment(reader)

    // Of each kind, two were unread before.
    await openCommunity(author)
    await author.tap('消息，12条未读')
    await author.page.getByRole('tab', { name: '赞/收藏 3条未读' }).tap()
    await author.find('赞了你的笔记')
    await author.page.getByRole('tab', { name: '评论 3条未读' }).tap()
    await button(author, new RegExp(`^顾北 评论了你的笔记.*${comment}`)).tap()
    await author.page.getByRole('heading', { name: title }).waitFor()
    await author.find(comment)
    await button(author, '点赞 1').waitFor()

    await openCommunity(author)
    // Opening the two tabs has read 3 likes and 3 comments: 12 - 3 - 3 = 6.
    await author.find('消息，6条未读')
    expect(takeTroubles()).toEqual([])
  },
  ROAD_TIME,
)
