/*
 * Builds a picture page that shows how links can be present, empty or unfinished. The covers are
 * ordinary banners. The two posters of the preview are made with a real operator, which is then
 * overwritten, once with null and once with a type that has no target. The leaves at the end are
 * pictures as tall as a page, each with two areas to tap.
 */
import { pictureOf } from '../../../pictures/addresses'
import { block, type Operator, pageDocument } from '../designer/document'
import { links } from '../parts/links'
import { margins } from '../parts/margins'
import { banner, poster } from '../parts/pictured'
import { sectionTitle } from '../parts/sectionTitle'

/**
 * The four topics give only their operator, while memberCode goes into the header as a whole
 * button.
 */
const { spring, coffee, family, weekend, memberCode } = links

/**
 * Also the colour that the backdrop is drawn into, so page and picture change together.
 */
const background = '#fdf3ee'
/**
 * The areas of a leaf are written as 375 wide, half of this width, and together they cover the
 * whole picture. Another width needs new numbers there, but the height is read from here.
 */
const wholePage = { width: 750, height: 1624 }

/** The operator chose that there is a link, but never where it leads. */
const unfinished: Pick<Operator, 'type'> = { type: 'navigate' }

/** A page of the magazine, with a link along each edge. */
const leaf = (advert: Parameters<typeof poster>[0], left: Operator, right: Operator) => ({
  src: poster(advert, left, { ...wholePage, foot: 340 }).picture,
  ...wholePage,
  list: [
    { left: 0, top: 0, width: 375, height: wholePage.height, operator: left },
    { left: 375, top: 0, width: 375, height: wholePage.height, operator: right },
  ],
})

/** The mall's magazine: large pictures on a tall background, not all of which lead anywhere. */
export const lookbookPage = () =>
  pageDocument({
    background,
    backgroundImage: pictureOf('backdrop', { color: '#f3b9a0', into: background }),
    share: { title: '澜枫画报' },
    blocks: [
      block('storeHeader', { main: 0, position: 1, drawerSwitch: 'off', buttons: [memberCode] }),
      sectionTitle('本期封面'),
      block('imageAd', {
        mode: 1,
        borderRadiusImage: 16,
        entities: [
          banner({ title: '花开的时候', line: '春日焕新季', things: '💐🌷', room: 'green' }, spring.operator),
          banner({ title: '午后一杯', line: '咖啡地图', things: '☕🥐', room: 'cream' }, coffee.operator),
        ],
      }),
      sectionTitle('下期预告'),
      block('showcase', {
        mode: 6,
        marginImage: 14,
        borderRadiusImage: 16,
        style: { backgroundColor: 'transparent', ...margins, paddingBottom: 32 },
        entities: [
          { ...poster({ title: '屋顶花园', things: '🪴', room: 'mist' }, weekend.operator), operator: null },
          {
            ...poster({ title: '夜色影展', things: '📷', room: 'lilac' }, weekend.operator),
            operator: unfinished,
          },
        ],
      }),
      block('carouselImageMap', {
        mode: 0,
        entities: [
          leaf(
            { title: '周末去哪儿', line: '市集与亲子工坊', things: '🎪', room: 'mist' },
            weekend.operator,
            family.operator,
          ),
          leaf(
            { title: '把春天带回家', line: '花束与咖啡', things: '💐', room: 'peach' },
            spring.operator,
            coffee.operator,
          ),
        ],
      }),
    ],
  })
