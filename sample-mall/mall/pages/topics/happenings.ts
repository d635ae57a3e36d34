/*
 * Builds the blocks and pages that show the mall's activities. Two kinds of block do the work:
 * mallActivity shows activities picked by id, always through picked, and mallActivityList is given
 * only a filter and a layout. The blocks for other pages and the notices are made once at load.
 * The two pages are functions, so the period of the timed activity is counted anew on each call,
 * from two to nine days ahead.
 */
import { activityIds as ids } from '../../../activities/records/activities'
import { days, fromNow } from '../../../clock'
import { pictureOf } from '../../../pictures/addresses'
import type { Blocks } from '../designer/blocks'
import { block, type Operator, pageDocument } from '../designer/document'
import { links } from '../parts/links'
import { margins } from '../parts/margins'
import { sectionTitle } from '../parts/sectionTitle'

/**
 * Taken from the block's own type, so the helpers below follow any change to it.
 */
type Picked = Blocks['mallActivity']

/**
 * Shared by the picked blocks and the endless list, so their cards look alike.
 */
const card = {
  style: { borderRadius: 16, border: 'none', boxShadow: 'none' },
  title: { style: { fontWeight: 700 } },
}

/**
 * The link to more is switched on only when there is an operator: title('边吃边学') has none and gets
 * enable false. The flag is called enable here, but enabled in sectionTitle.
 */
const title = (text: string, operator?: Operator, type: 1 | 2 | 3 = 2): Picked['title'] => ({
  enable: true,
  text,
  style: { fontSize: 34, fontWeight: 'bold', color: '#333333' },
  more: { enable: !!operator, type, text: '更多', operator },
})

/**
 * As more is spread last, it can replace anything set before it. The first block on happeningsPage
 * relies on this: it passes no ids and brings its own entities, because one of them needs a timer
 * and a plain id cannot carry one.
 */
const picked = (layout: Picked['layout'], activityIds: number[], more: Partial<Picked>) =>
  block('mallActivity', {
    layout,
    entities: activityIds.map((id) => ({ id })),
    card,
    style: { ...margins, paddingTop: 16 },
    ...more,
  })

/**
 * Has no entities of its own, unlike the notices below, which use mode 0.
 */
export const activityReminders = block('notification', {
  mode: 1,
  content: { style: { color: '#8a6a3b', fontWeight: 700, backgroundColor: '#fbf3e4' } },
})

/** For the home page. Each mall shows those that are its own. */
export const comingActivities = picked(
  2,
  [ids.forMoney, ids.opensInMinutes, ids.announcement, ids.otherMall, ids.riverFilms, ids.ballads, ids.fans],
  {
    title: title('近期活动', links.happenings.operator),
  },
)

/**
 * The second notice has no operator, so it is only there to be read.
 */
const notices = block('notification', {
  mode: 0,
  style: { ...margins, paddingTop: 12 },
  content: { style: { color: '#333333', fontWeight: 400, backgroundColor: '#ffffff' } },
  entities: [
    {
      picture: pictureOf('entry', { thing: '📣' }),
      content: '本月活动日历已更新',
      operator: links.activityCalendar.operator,
    },
    {
      picture: pictureOf('entry', { thing: '☔' }),
      content: '如遇雨天，屋顶花园的活动将移至 L1 中庭举行，请留意现场指引',
    },
  ],
})

/** Picked activities in every layout. */
export const happeningsPage = () =>
  pageDocument({
    share: { title: '精彩活动，就在这个月' },
    blocks: [
      notices,
      picked(0, [], {
        title: title('本周主推', links.activityCalendar.operator),
        entities: [
          { id: ids.forMoney },
          { id: ids.opensInMinutes },
          { id: ids.otherMall },
          { id: ids.ballads },
          { id: ids.singleTicket, timer: [fromNow(days(2)), fromNow(days(9))] },
        ],
      }),
      picked(1, [ids.free, ids.full, ids.announcement, ids.over, ids.long, ids.thin, 827, 831], {
        title: title('带孩子来', links.activities.operator, 1),
        showEnded: true,
      }),
      picked(2, [ids.nextRoundSoon, ids.forPoints, ids.registrationClosed, ids.crabs, 832], {
        title: title('边吃边学'),
      }),
      sectionTitle('动起来 看展去', links.activitySquare.operator),
      block('mallActivityList', {
        mode: 0,
        count: 4,
        layout: 3,
        label: { type: 'appoint', tags: [{ id: 3 }, { id: 4 }, { id: 5 }] },
        controller: ['calendar'],
        style: { ...margins, backgroundColor: '#ffffff', paddingBottom: 48 },
      }),
    ],
  })

/** All activities, without end. */
export const activitySquarePage = () =>
  pageDocument({
    blocks: [
      block('mallActivityList', {
        mode: 1,
        layout: 1,
        label: { type: 'all' },
        controller: ['calendar', 'my-activity'],
        card,
        style: {
          ...margins,
          paddingBottom: 48,
          backgroundImage: `url(${pictureOf('backdrop', { color: '#cfe6da', into: '#f6f6f6' })})`,
        },
      }),
    ],
  })
