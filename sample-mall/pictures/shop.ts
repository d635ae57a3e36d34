import { banner, columns, poster } from './adverts'
import { birthday } from './birthday'
import { invoice } from './invoice'
import { greeting } from './panels'
import { photo, watermark } from './photos'
import { qrCode } from './qrCode'
import { avatar, backdrop, building, card, entry, goods, logo, tab } from './subjects'
import { tillReceipt } from './tillReceipt'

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
  invoice,
  logo,
  photo,
  poster,
  qrCode,
  tillReceipt,
  tab,
  watermark,
}
