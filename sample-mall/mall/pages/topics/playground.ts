/*
 * Builds the page that gathers the games: tiles for those now running, a card of further games,
 * and icons for rounds in other states. One helper for each kind of game turns an id into a link,
 * so the lists need only name the round. The lists are made once at load, and playgroundPage lays
 * them out. The 24 other rounds take five rows of five columns, the last one short by one.
 */
import {
  flipCardIds,
  openBoxIds,
  rainIds,
  redPackageIds,
  scratchCardIds,
  sharedOrderNumbers,
  wheelIds,
} from '../../../games/records/gameIds'
import { link, pageDocument } from '../designer/document'
import { entry, links } from '../parts/links'
import { sectionTitle } from '../parts/sectionTitle'
import { serviceCard } from '../parts/serviceCard'
import { type Entry, entryGrid, headBanner, type Tile, tileGrid } from '../parts/tiles'

/**
 * Takes the whole path, with subpackages in front.
 */
const page = (url: string) => link('weAppLink', { url })
/**
 * The id is the only parameter, so every state of a wheel opens the same page.
 */
const wheel = (id: number) => page(`subpackages/wheel-draw/pages/detail/index?id=${id}`)
/**
 * Scratch cards and the packet rain have link types of their own, and the other games go by path.
 */
const scratchCard = (id: number) => link('scratchCard', { id })
const rain = (id: number) => link('packetRain', { id })
/**
 * Opens the box for the visitor's own sake, with no friend to help in the link.
 */
const openBox = (id: number) => page(`subpackages/market/open-box/pages/open/index?id=${id}`)
const flipCard = (id: number) => page(`subpackages/market/flip-card/index?id=${id}`)
/**
 * One key picks both the order number and the id, so the two cannot come from different rounds.
 * The key must exist in both records: ended, for example, takes the ended order number and the
 * ended id.
 */
const redPackage = (which: keyof typeof redPackageIds) =>
  page(
    `subpackages/lucky-red-package/index?orderNumber=${sharedOrderNumbers[which]}&id=${redPackageIds[which]}`,
  )

// prettier-ignore
const running: Tile[] = [
  ['幸运大转盘', '赢停车券', '🎡', 'festive', wheel(wheelIds.running)],
  ['刮刮乐', '刮开有惊喜', '🎫', 'cream', scratchCard(scratchCardIds.running)],
  ['红包雨', '手快有 手慢无', '🧧', 'peach', rain(rainIds.running)],
  ['开盒有礼', '好友来助力', '🎁', 'night', openBox(openBoxIds.running)],
  ['翻牌赢好礼', '选一张 翻出好运', '🃏', 'mist', flipCard(flipCardIds.running)],
  ['手气红包', '好友请你拆', '💰', 'lilac', redPackage('running')],
]

/** What is not for everybody, or not for today. */
const others: Entry[] = [
  ['新春转盘', '🏮', wheel(wheelIds.coming)],
  ['中秋转盘', '🥮', wheel(wheelIds.ended)],
  ['爆款转盘', '🔥', wheel(wheelIds.soldOut)],
  ['尊享转盘', '👑', wheel(wheelIds.levelBound)],
  ['滨江转盘', '🌊', wheel(wheelIds.otherMall)],
  ['新春刮刮乐', '🧨', scratchCard(scratchCardIds.coming)],
  ['中秋刮刮乐', '🌕', scratchCard(scratchCardIds.ended)],
  ['尊享刮刮乐', '💎', scratchCard(scratchCardIds.levelBound)],
  ['滨江刮刮乐', '⛵', scratchCard(scratchCardIds.otherMall)],
  ['新春红包雨', '🎆', rain(rainIds.coming)],
  ['中秋红包雨', '🐇', rain(rainIds.ended)],
  ['滨江红包雨', '🌉', rain(rainIds.otherMall)],
  ['新春开盒', '🎀', openBox(openBoxIds.coming)],
  ['中秋开盒', '🍂', openBox(openBoxIds.ended)],
  ['爆款开盒', '📦', openBox(openBoxIds.soldOut)],
  ['新客开盒', '🌱', openBox(openBoxIds.excluded)],
  ['滨江开盒', '🐚', openBox(openBoxIds.otherMall)],
  ['新春翻牌', '🍊', flipCard(flipCardIds.coming)],
  ['中秋翻牌', '🎑', flipCard(flipCardIds.ended)],
  ['爆款翻牌', '💥', flipCard(flipCardIds.soldOut)],
  ['尊享翻牌', '🏆', flipCard(flipCardIds.levelBound)],
  ['滨江翻牌', '🐬', flipCard(flipCardIds.otherMall)],
  ['上期红包', '📮', redPackage('ended')],
  ['新人红包', '🐣', redPackage('newMembers')],
]

/** Every game of chance. */
export const playgroundPage = () =>
  pageDocument({
    background: '#fbf6ee',
    blocks: [
      headBanner({ title: '好运游乐场', line: '每天都有新手气', things: '🎡🎁🧧', room: 'festive' }),
      sectionTitle('今天玩什么'),
      tileGrid(running),
      serviceCard('小游戏', [
        entry('惊喜盲盒', '🎁', page('subpackages/blind-box/pages/list/index')),
        links.gamePlatform,
        links.anniversary,
        links.race,
      ]),
      sectionTitle('更多场次'),
      entryGrid(others, 48),
    ],
  })
