/*
 * Makes the goods, avatars and adverts that the samples share, with no service behind them. Goods
 * are computed from their id alone, so the same id gives the same name, price and picture wherever
 * it is used. Paging is imitated by a short wait and a slice of that endless row.
 */
import { sleep } from '@/common/pure/promises'
import type { PagedResult } from '@/services/client'
import { pictureStore } from '@/store/settings'

/**
 * Values are encoded because they hold emoji and Chinese text: `☕` becomes `thing=%E2%98%95`.
 * Names go in as they are.
 */
export function pictureOf(kind: string, details: Record<string, string | number>) {
  const query = Object.entries(details).map(([name, value]) => `${name}=${encodeURIComponent(value)}`)
  return `${pictureStore}/mall/${kind}?${query.join('&')}`
}

const kinds = [
  ['🥐', '黄油可颂', '现烤 4 只装'],
  ['☕', '冷萃咖啡', '埃塞俄比亚 300 毫升'],
  ['👟', '轻跑鞋', '春季新款，透气网面，一整天都不累'],
  ['🧴', '山茶花沐浴露', '500 毫升'],
  ['🎧', '头戴耳机', '主动降噪，续航 40 小时'],
  ['🍓', '丹东草莓', '产地直送 1.5 千克'],
  ['🧸', '绒毛小熊', '会员日限定，送礼自留都合适'],
  ['👜', '托特包', '头层牛皮'],
  ['🕶️', '偏光墨镜', '附收纳盒'],
] as const

export interface Goods {
  id: number
  name: string
  line: string
  price: number
  picture: string
}

/**
 * Id 11 takes kind 11 % 9 = 2 and costs 19 + 407 % 400 = 26. Ids must not be negative, since the
 * remainder would then miss the array.
 */
const goodsAt = (id: number): Goods => {
  const [thing, name, line] = kinds[id % kinds.length]!
  return { id, name, line, price: 19 + ((id * 37) % 400), picture: pictureOf('goods', { thing }) }
}

export const goodsFrom = (first: number, count: number) =>
  Array.from({ length: count }, (_, index) => goodsAt(first + index))

const PER_PAGE = 8

/** One page of three, as a service would send it. */
export async function loadGoods(page: number): Promise<PagedResult<Goods>> {
  await sleep(400)
  // Pages count from 1, so page 2 holds ids 8 to 15. A page past the third would still get rows,
  // so callers have to stop by the totals.
  const result = goodsFrom((page - 1) * PER_PAGE, PER_PAGE)
  return { page, perPage: PER_PAGE, totalNum: 3 * PER_PAGE, totalPage: 3, result }
}

export const avatars = ['👩🏻', '👨🏻', '👵🏻', '👧🏻'].map((thing) => pictureOf('avatar', { thing }))

/**
 * `line`, `things` and `room` only go into the picture's address. The title is also kept, for use
 * as a label.
 */
export const adverts = [
  { title: '春日上新', line: '精选好物 8 折起', things: '👗👜👠', room: 'peach' },
  { title: '咖啡周', line: '第二杯半价', things: '☕🥐🍰', room: 'cream' },
  { title: '亲子时光', line: '周末手作课堂', things: '🧸🎨🎈', room: 'lilac' },
].map((advert) => ({
  title: advert.title,
  picture: pictureOf('banner', { ...advert, width: 686, height: 320 }),
}))
