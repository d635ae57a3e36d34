import { pictureOf } from '../../../pictures/addresses'
import type { Advert } from '../../../pictures/adverts'
import type { Operator } from '../designer/document'

type Size = Pick<Advert, 'width' | 'height' | 'head' | 'foot'>

const draws =
  (kind: 'banner' | 'poster', usual: Size) =>
  (advert: Omit<Advert, keyof Size>, operator: Operator, size = usual) => ({
    picture: pictureOf(kind, { ...advert, ...size }),
    width: size.width,
    height: size.height,
    operator: { ...operator, params: { ...operator.params, name: advert.title } },
  })

/** Pictures as the page designer lists them: with their size, and with the link behind them and its name. */
export const banner = draws('banner', { width: 750, height: 400 })
/** Two of them stand side by side. */
export const poster = draws('poster', { width: 336, height: 204 })
