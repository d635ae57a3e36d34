import { banner, columns, poster } from './adverts'
import { birthday } from './birthday'
import { greeting } from './panels'
import { photo, watermark } from './photos'
import { qrCode } from './qrCode'
import { avatar, backdrop, building, card, entry, goods, logo, tab } from './subjects'

/** What the mall's own records can show. */
export const shopPictures = {
  avatar,
  backdrop,
  banner,
  birthday,
  building,
  card,
  columns,
  entry,
  goods,
  greeting,
  logo,
  photo,
  poster,
  qrCode,
  tab,
  watermark,
}
