/*
 * Draws the member benefits as one picture and lays an equal tappable area over each column.
 * Picture and areas come from the same `entries`, so their order and number stay in step. Each
 * title is drawn and also added to its operator's params as `name`.
 */
import { pictureOf } from '../../../pictures/addresses'
import { block } from '../designer/document'
import { links } from './links'
import { innerWidth as width, margins } from './margins'

const entries = [
  { title: '等级权益', line: '专属礼遇', thing: '👑', operator: links.levelRights.operator },
  { title: '每日签到', line: '连签有奖', thing: '📅', operator: links.checkIn.operator },
  { title: '生日礼遇', line: '到店有礼', thing: '🎂', operator: links.birthday.operator },
]
const height = 140
/**
 * With three entries, 686 / 3 is about 228.67, so the areas start at 0, 228.67 and 457.33.
 */
const column = width / entries.length

/** What the mall does for its members, on one picture. */
export const memberStrip = block('imageMap', {
  image: {
    src: pictureOf('columns', {
      titles: entries.map(({ title }) => title).join('|'),
      lines: entries.map(({ line }) => line).join('|'),
      things: entries.map(({ thing }) => thing).join(''),
      width,
      height,
    }),
    width,
    height,
    style: { borderRadius: 16 },
  },
  entities: entries.map(({ title, operator }, index) => ({
    left: index * column,
    top: 0,
    width: column,
    height,
    operator: { ...operator, params: { ...operator.params, name: title } },
  })),
  style: margins,
})
