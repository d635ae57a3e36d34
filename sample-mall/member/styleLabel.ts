import { pictureOf } from '../pictures/addresses'
import type { Domain } from '../wire'

const styles = [
  ['简约通勤', '👔', 'mist'],
  ['法式优雅', '👗', 'peach'],
  ['街头潮流', '🧢', 'night'],
  ['户外运动', '🏕️', 'green'],
  ['亲子时光', '🧸', 'cream'],
  ['咖啡甜点', '🍰', 'lilac'],
  ['美妆护肤', '💄', 'peach'],
  ['数码新品', '🎧', 'mist'],
  ['家居生活', '🛋️', 'cream'],
] as const

export const styleLabel: Domain = (mall) => {
  mall.get('/MEMBER-CENTER/public/style_labels', (context) =>
    context.json(
      styles.map(([name, thing, room], index) => ({
        id: index + 1,
        name,
        picture_url: pictureOf('goods', { thing, room }),
      })),
    ),
  )
}
