/*
 * Makes a page record for each merchant except the pet shop. The record holds plain data and a
 * `design` function; calling that runs `merchantPage`, which looks up the merchant's guides, goods
 * and notes and adds a section only where there is something to show. Record ids are 9000 plus the
 * merchant's id, so merchant 101 has page 9101.
 */
import { publishedNotes } from '../../content/records/notes'
import { shelfOf } from '../../goods/records/goods'
import { guidesOf } from '../../merchants/records/guides'
import { type Merchant, merchants } from '../../merchants/records/merchants'
import { shops } from '../../merchants/records/shops'
import { block, pageDocument } from './designer/document'
import { sectionTitle } from './parts/sectionTitle'
import { merchantGoods } from './parts/shelves'

/**
 * Used only for merchants with a `cover`. The paragraphs are joined with an empty line between
 * them.
 */
const agreementOf = ({ name }: Merchant) => ({
  invitationCopy: `成为${name}的会员，新品与到店活动第一时间告诉您。我们会向店铺提供您的手机号。`,
  privacyAgreement: '店铺会员协议',
  agreementDescription: [
    `一、加入后，${name}可以获得您的昵称与手机号，仅用于会员服务。`,
    '二、您在店铺的消费 100% 计入商场积分 & 成长值。',
    '三、您可以随时到服务台申请退出，店铺将删除您的资料。',
  ].join('\n\n'),
})

/** The shops with these numbers have a head without a picture. */
const withoutCover = [shops.flowers, shops.books, shops.long].map(({ number }) => number)

/**
 * `id % 100` is matched against the shop numbers in `withoutCover`, so an id of 203 counts as shop
 * 3. The label of the notes varies with the id too: for 101, (101 + 2) % 3 is 1, which picks type
 * 0.
 */
function merchantPage(merchant: Merchant) {
  const { id, name, subsiteId, cover } = merchant
  // Searches the shelf of the merchant's own mall only.
  const hasGoods = shelfOf(subsiteId).some(({ merchantId }) => merchantId === id)
  // Decides two things: whether the notes appear, and whether the goods above them are cut to
  // four.
  const hasNotes = publishedNotes().some(({ merchantId }) => merchantId === id)
  return pageDocument({
    share: { title: `来${name}逛逛`, imageUrl: cover },
    blocks: [
      block('merchantInfo', {
        mode: withoutCover.includes(id % 100) ? 1 : 0,
        controller: ['guide', 'telephone', 'consult', 'description', 'jointhebrand'],
        locationHide: true,
        agreementContent: cover ? agreementOf(merchant) : undefined,
      }),
      ...(guidesOf(id).length > 0 ? [sectionTitle('专属导购'), block('merchantGuide', {})] : []),
      ...(hasGoods ? [sectionTitle('店内好物'), hasNotes ? bestSellers : merchantGoods] : []),
      ...(hasNotes
        ? [
            sectionTitle('大家在晒'),
            block('merchantNotes', {
              label: { type: ([2, 0, 1] as const)[(id + 2) % 3]!, position: 1 },
              style: { backgroundColor: '#f6f6f6', paddingTop: 0, paddingBottom: 48 },
            }),
          ]
        : []),
    ],
  })
}

/** Above the notes, the goods must come to an end. */
const bestSellers = { ...merchantGoods, props: { ...merchantGoods.props, mode: 1, showProductCount: 4 } }

/** Every merchant has a page but one, whose designer is still at work. */
export const merchantPages = merchants
  .filter(({ name }) => name !== shops.pets.name)
  .map((merchant) => ({
    id: 9000 + merchant.id,
    merchantId: merchant.id,
    name: merchant.name,
    subsiteIds: [merchant.subsiteId],
    type: 'merchantPage',
    // Deferred, so goods, guides and notes are looked up when the page is asked for, not at module
    // load.
    design: () => merchantPage(merchant),
  }))
