import { banner, columns, poster } from './adverts'
import { birthday } from './birthday'
import { ruleSheet, sealedBox } from './blindBoxPictures'
import * as boxGames from './boxGamePictures'
import { buttonGround, invitationPoster, paleGround, puzzle, puzzleHead } from './campaignPictures'
import { distributorAgreement, recruitment } from './distributionPictures'
import { prize, slotButton, slotMachine, stage, wheel } from './gamePictures'
import { invoice } from './invoice'
import { greeting } from './panels'
import { photo, watermark } from './photos'
import { qrCode } from './qrCode'
import { avatar, backdrop, building, card, entry, goods, logo, tab, wordmark } from './subjects'
import { tillReceipt } from './tillReceipt'

/** What the mall's own records can show. */
export const shopPictures = {
  ...boxGames,
  avatar,
  backdrop,
  banner,
  birthday,
  building,
  buttonGround,
  paleGround,
  invitationPoster,
  card,
  columns,
  distributorAgreement,
  entry,
  goods,
  greeting,
  invoice,
  logo,
  photo,
  poster,
  prize,
  puzzle,
  puzzleHead,
  qrCode,
  recruitment,
  ruleSheet,
  sealedBox,
  slotButton,
  slotMachine,
  stage,
  tillReceipt,
  tab,
  watermark,
  wheel,
  wordmark,
}
