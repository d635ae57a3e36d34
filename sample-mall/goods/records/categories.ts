import { type SentId, withId } from '../../ids'
import { pictureOf } from '../../pictures/addresses'
import { refuse } from '../../wire'

/** The digits of an id are its way down: 112 stands under 11, and 11 under 1. */
export interface Category {
  id: number
  name: string
  level: number
  parentId?: number
  picture?: string
}

const tree = `
1 美食 🍰
11 咖啡茶饮 ☕ | 111 咖啡 ☕ | 112 茶饮 🍵
12 烘焙零食 🥐 | 121 面包蛋糕 🥐 | 122 零食 🍫
13 生鲜 🍎 | 131 时令果蔬 🍎 | 132 肉禽水产 🦐
2 服饰 👗
21 服装 👕 | 211 上装 👕 | 212 裙装与裤装 👗
22 鞋包配饰 👟 | 221 鞋靴 👟 | 222 箱包 👜 | 223 珠宝腕表 💍
3 美妆 💄
31 护肤彩妆 💄 | 311 护肤 🧴 | 312 彩妆 💄
4 家居 🛋️
41 鲜花香氛 💐 | 411 鲜花绿植 💐 | 412 香氛 🕯️
42 居家 🪑 | 421 家具器物 🪑 | 422 东方生活美学手作器物与非遗礼品 🏺 | 423 其他
5 亲子文娱 🧸
51 玩具图书 🧸 | 511 玩具 🧸 | 512 图书文具 📚
6 数码户外 🎧
61 数码 🎧 | 611 影音 🎧
62 户外 ⛺ | 621 露营徒步 ⛺
7 卡券 🎟️`

export const categories: Category[] = tree
  .trim()
  .split(/\n| \| /)
  .map((row) => {
    const [digits = '', name = '', thing] = row.split(' ')
    return {
      id: Number(digits),
      name,
      level: digits.length,
      parentId: Number(digits.slice(0, -1)) || undefined,
      picture: thing && pictureOf('goods', { thing }),
    }
  })

export const categoryIds = { coffee: 111, over40Goods: 131, childless: 7, empty: 423 }

export const categoryById = (id: SentId) => withId(categories, id) ?? refuse(404, '分类不存在', 404)

/** Without an id, the first level. */
export const categoriesUnder = (id?: number) => categories.filter(({ parentId }) => parentId === id)

/** Whether a category is that one, or stands somewhere under it. */
export const isWithin = (categoryId: number, ancestorId: SentId) =>
  String(categoryId).startsWith(String(ancestorId))
