/*
 * Builds the page that gathers the campaigns: tiles for those now running, icons for what a friend
 * has shared, and icons for campaigns in other states. Small helpers turn a record's id into a
 * link, and the three lists pair those links with words and emoji. All of this is made once at
 * load, and campaignFairPage only lays the lists out. The seven shared links take two rows of five
 * columns, and the twenty others fill four.
 */
import {
  cardCollectionById,
  cardCollectionIds,
  pictureOfPiece,
} from '../../../campaigns/records/cardCollections'
import { giftedCard } from '../../../campaigns/records/cards'
import { invitationCodeOf, invitationIds } from '../../../campaigns/records/invitations'
import { lotteryCodeIds } from '../../../campaigns/records/lotteryCodeActivities'
import { sharePageIds } from '../../../campaigns/records/sharePages'
import { stampCardIds } from '../../../campaigns/records/stampCards'
import { openBoxIds } from '../../../games/records/gameIds'
import { memberIds } from '../../../member/memberIds'
import { memberById } from '../../../member/members'
import { bargainingOfGuBei } from '../../../promotions/records/bargaining'
import { link, pageDocument } from '../designer/document'
import { sectionTitle } from '../parts/sectionTitle'
import { type Entry, entryGrid, headBanner, type Tile, tileGrid } from '../parts/tiles'

/**
 * The extra parameters are spread after the id. A plain tile passes none, and a shared link adds
 * the sharer and a shareType.
 */
const lottery = (id: number, more = {}) => link('lotteryCode', { id, ...more })
const cards = (id: number, more = {}) => link('cardCollection', { id, ...more })
/**
 * Takes no extra parameters, as no stamp card is shared on this page.
 */
const stamps = (id: number) => link('marketing.collectionPoint', { id })
const invitation = (id: number) => link('marketing.inviteReward', { id })
const sharePage = (id: number) => link('marketing.sharingRewar', { id })

/**
 * Read once at load. The sharer, the card code, the invitation code and the box link all take the
 * member from here, so they name the same person.
 */
const guBei = memberById(memberIds.guBei)
/**
 * Renames the member's fields to the parameter names that the lottery and card links carry.
 */
const sharer = { memberId: guBei.id, nickname: guBei.nick_name, avatar: guBei.avatar_url }
/**
 * The code is CARD and the member's id, so a member 12 would give CARD12. The type tells the three
 * kinds of shared card link apart, and only the gift adds more fields.
 */
const cardsFromGuBei = (type: string, more = {}) =>
  cards(cardCollectionIds.pieces, { ...sharer, shareCode: `CARD${guBei.id}`, type, ...more })
/**
 * Both fields come from giftedCard, so the picture fits the card: its collection is looked up
 * first, then the piece at its sequence. Another gifted card does not change the collection that
 * the link opens, which is set in cardsFromGuBei.
 */
const gift = {
  cardId: giftedCard.id,
  cardImage: pictureOfPiece(cardCollectionById(giftedCard.collectionId), giftedCard.sequence),
}

/** The invitation's own targets ask for a login, and this is for those who have none yet. */
const invitationFromGuBei = link('weAppLink', {
  url: `subpackages/invite-reward/pages/detail/index?id=${invitationIds.running}&shareCode=${invitationCodeOf(invitationIds.running, guBei.id)}`,
})

/**
 * Here the friend travels as helpMemberId alone, without nickname or avatar, and the subsite is
 * fixed to 1.
 */
const boxFromGuBei = link('weAppLink', {
  url: `subpackages/market/open-box/pages/open/index?id=${openBoxIds.running}&helpMemberId=${guBei.id}&subsiteId=1`,
})

/**
 * Two different ids: id is the bargain itself, and bid is the one bargaining that was begun on it.
 * They must not be swapped.
 */
const bargainFromGuBei = link('weAppLink', {
  url: `subpackages/market/bargain/pages/detail/index?id=${bargainingOfGuBei.bargain.id}&bid=${bargainingOfGuBei.id}&subsiteId=1`,
})

// prettier-ignore
const running: Tile[] = [
  ['0 元抽耳机', '抽奖码越多越好运', '🎧', 'mist', lottery(lotteryCodeIds.running)],
  ['拼出小熊礼', '四片拼图换好礼', '🧸', 'cream', cards(cardCollectionIds.pieces)],
  ['集九宫好礼', '每天打卡得卡片', '🎠', 'lilac', cards(cardCollectionIds.whole)],
  ['集枫叶换好礼', '每满 50 元集 1 点', '🍁', 'peach', stamps(stampCardIds.running)],
  ['邀好友得好礼', '好友注册 你我有礼', '💌', 'peach', invitation(invitationIds.running)],
  ['分享春天', '好友来看就有礼', '🌷', 'mist', sharePage(sharePageIds.running)],
]

/** The links that 顾北 has shared. */
const fromFriends: Entry[] = [
  ['抽奖助力', '🙌', lottery(lotteryCodeIds.running, { ...sharer, shareType: 'help' })],
  ['开盒助力', '🎁', boxFromGuBei],
  ['帮忙砍价', '🍳', bargainFromGuBei],
  ['送你卡片', '💌', cardsFromGuBei('GIVE_CARD', gift)],
  ['集卡助力', '🤝', cardsFromGuBei('ACCESS_INVITE_HELP')],
  ['一起集卡', '🙋', cardsFromGuBei('ACCESS_INVITE_REGISTER')],
  ['邀你入会', '👭', invitationFromGuBei],
]

/** What is not for everybody, or not for today. */
const others: Entry[] = [
  ['春日抽奖', '📷', lottery(lotteryCodeIds.coming)],
  ['等待开奖', '⌚', lottery(lotteryCodeIds.awaitingDraw)],
  ['周年锦鲤', '🎏', lottery(lotteryCodeIds.drawn)],
  ['滨江抽奖', '🚲', lottery(lotteryCodeIds.otherMall)],
  ['新春集卡', '🧧', cards(cardCollectionIds.coming)],
  ['中秋集卡', '🥮', cards(cardCollectionIds.ended)],
  ['滨江集卡', '⛵', cards(cardCollectionIds.otherMall)],
  ['五杯换一杯', '☕', stamps(stampCardIds.short)],
  ['新春集点', '🏮', stamps(stampCardIds.coming)],
  ['中秋集点', '🌕', stamps(stampCardIds.ended)],
  ['滨江集点', '🌊', stamps(stampCardIds.otherMall)],
  ['新春邀请', '🧨', invitation(invitationIds.coming)],
  ['中秋邀请', '🐇', invitation(invitationIds.ended)],
  ['滨江邀请', '🐚', invitation(invitationIds.otherMall)],
  ['限量邀请', '🎁', invitation(invitationIds.soldOut)],
  ['邀请暂停', '💌', invitation(invitationIds.disabled)],
  ['新春分享', '🎉', sharePage(sharePageIds.coming)],
  ['中秋分享', '🍂', sharePage(sharePageIds.ended)],
  ['滨江分享', '🎈', sharePage(sharePageIds.otherMall)],
  ['分享暂停', '🌷', sharePage(sharePageIds.disabled)],
]

/** Every campaign. */
export const campaignFairPage = () =>
  pageDocument({
    background: '#fbf6ee',
    blocks: [
      headBanner({ title: '活动集市', line: '叫上朋友 一起赢好礼', things: '🎁🧩🎟️', room: 'green' }),
      sectionTitle('正在进行'),
      tileGrid(running),
      sectionTitle('顾北喊你来'),
      entryGrid(fromFriends),
      sectionTitle('更多场次'),
      entryGrid(others, 48),
    ],
  })
