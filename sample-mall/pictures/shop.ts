import { banner, columns, poster } from './adverts'
import { greeting } from './panels'
import { avatar, building, card, entry, goods, logo, tab } from './subjects'

/** What the mall's own records can show. */
export const shopPictures = {
  avatar,
  banner,
  building,
  card,
  columns,
  entry,
  goods,
  greeting,
  logo,
  poster,
  tab,
}
