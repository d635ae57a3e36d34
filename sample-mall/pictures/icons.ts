import { disc, flat, glyph, picture, tone } from './drawing'

const size = 48

interface Look {
  color?: string
  /** A disc behind the line drawing. */
  on?: string
  fill?: string
}

type Row = [words: RegExp, shape: string, look?: Look]

const white = { color: tone.white }
const grey = { color: tone.grey }
const green = { color: tone.green }
const orange = { color: tone.orange }
const red = { color: tone.red }
const onDark = { color: tone.white, on: '#00000088' }
const onGlass = { color: tone.white, on: '#ffffff40' }
const onAnyDisc = { color: tone.white, on: 'none' }

/** Line drawings by the words of a file name. The first row that fits draws it. */
export const lines: Row[] = [
  [/mall activity icon check/, 'circle-check', green],
  // The types of notification
  [/message center marketing/, 'megaphone', green],
  [/message center third service/, 'headset', green],
  [/message center activation/, 'gift', green],
  [/message center voice/, 'bell', green],
  [/message center dreamservice/, 'sparkles', green],

  // Points for till receipts
  [/self crediting scan$/, 'scan-line', green],
  [/self crediting camera/, 'camera', green],
  [/photo under review/, 'clock', white],
  [/photo credited/, 'circle-check', white],
  [/photo rejected/, 'circle-x', white],

  // Ways to close, clear and delete
  [/(image|picture|comment pic|offline order comment) (delete|close)/, 'x', onDark],
  [/icon clear/, 'x', { color: tone.white, on: '#c4c4c4' }],
  [/^close$|btn close popup/, 'x', grey],
  [/close/, 'circle-x', { color: tone.white, fill: '#00000055' }],
  [/^icon delete$/, 'delete'],
  [/note delete/, 'trash-2'],
  [/delete/, 'trash-2', grey],

  // Arrows
  [/distribution right icon/, 'check', { color: tone.white, on: tone.leaf }],
  [/note draft right/, 'chevron-right', white],
  [/note goods unfold/, 'chevrons-right', onDark],
  [/calendar arrow$|lucky red package bg left|icon tag right/, 'chevron-right', white],
  [/circle arrow down/, 'circle-chevron-down', grey],
  [/circle arrow up/, 'circle-chevron-up', grey],
  [/qrcode popup left/, 'circle-chevron-left', grey],
  [/qrcode popup right/, 'circle-chevron-right', grey],
  [/complete profile icon right/, 'chevron-right', green],
  [/icon back/, 'chevron-left'],
  [/to top$/, 'arrow-up-to-line'],
  [/button transfer/, 'arrow-right-left'],
  [/arrow (top|up|expand)|sort asc/, 'chevron-up', grey],
  [
    /arrow (bottom|down|dwon|retract|icon)|sort desc|drop ?down|(seven|icon) down|^icon arrow$/,
    'chevron-down',
    grey,
  ],
  [/arrow ?right|icon right|right small|draft right|lottery code right/, 'chevron-right', grey],

  // After-sale: the app lays stages and states on colours of its own
  [/^submitted$/, 'file-text', onGlass],
  [/^sent back$/, 'truck', onGlass],
  [/^refund icon$/, 'japanese-yen', onGlass],
  [/^finish$/, 'check', onGlass],
  [/^cancel$/, 'x', onGlass],
  [/refund undisposed/, 'ellipsis', onAnyDisc],
  [/refund review/, 'clock', onAnyDisc],
  [/refund success/, 'check', onAnyDisc],
  [/refund error/, 'x', onAnyDisc],
  [/new refund/, 'package', { color: tone.white, on: tone.green }],
  [/new sales return/, 'japanese-yen', { color: tone.white, on: tone.gold }],

  // Ticks, states and amounts
  [/checkbox white|icon selected/, 'check', white],
  [/disabled radio/, 'circle', { color: tone.pale, fill: tone.pale }],
  [/un ?check(ed)?$|no checked/, 'circle', { color: '#c4c4c4' }],
  [/invoice checked/, 'check', white],
  [/invoice status success/, 'circle-check', white],
  [/invoice status ing/, 'clock', white],
  [/invoice status fail/, 'circle-x', white],
  [/theme check circle big/, 'check', white],
  [/theme check circle/, 'circle-check', white],
  [/(subtract|btn|min btn) disabled|min btn/, 'minus', { color: tone.white, on: '#dcdcdc' }],
  [/add disabled/, 'plus', { color: tone.white, on: '#dcdcdc' }],
  [/subtract|^btn$/, 'minus', { color: tone.green, on: '#e6f1ec' }],
  [/^btn\+/, 'plus', { color: tone.white, on: tone.green }],
  [/add simplicity/, 'plus'],
  [/note icon add$/, 'plus', white],
  [/unfold/, 'plus', grey],
  [/pic add/, 'image-plus', grey],
  [/cart add|buy plus|icon add$|^add$/, 'plus', { color: tone.white, on: tone.green }],
  [/status fail|error icon|^fail$/, 'x', { color: tone.white, on: tone.red }],
  [/status (pending|ing)|waiting/, 'clock', { color: tone.white, on: tone.orange }],
  [/(pay|status) suc+ess/, 'check', { color: tone.white, on: tone.leaf }],
  [/refund/, 'undo-2', { color: tone.white, on: tone.gold }],
  [/explain danger|icon warning$/, 'circle-alert', red],
  [/explain orange|16 编辑 edit/, 'circle-alert', orange],
  [/warning/, 'triangle-alert', green],
  [/not suport invoice/, 'file-x', grey],
  [/explain|question|discription/, 'circle-help', grey],

  // The community
  [/note wechat/, 'message-circle', { color: tone.white, fill: tone.white }],
  [/note edit$/, 'square-pen'],
  [/note more/, 'ellipsis'],
  [/note directbox/, 'inbox', white],
  [/content view$/, 'eye', white],
  [/(like|heart).*active|theme heart/, 'heart', { color: tone.red, fill: tone.red }],
  [/nolike/, 'heart-off'],
  [/following 1/, 'heart', { color: tone.red, fill: tone.red }],
  [/icon following/, 'heart', white],
  [/(note|content).*like|following/, 'heart'],
  [/collect active/, 'star', { color: tone.orange, fill: tone.orange }],
  [/collect/, 'star'],
  [/star light|comment start/, 'star', { color: tone.orange, fill: tone.orange }],
  [/not light|un start/, 'star', { color: '#dddddd', fill: '#dddddd' }],
  [/activity star/, 'star', green],
  [/message/, 'message-circle-more'],
  [/subscribe/, 'plus'],
  [/hash|topic/, 'hash', green],
  [/blacklist/, 'user-x'],
  [/report/, 'flag'],
  [/draft/, 'notebook-pen'],
  [/content view|code show/, 'eye'],
  [/code hide/, 'eye-off'],
  [/eye no/, 'eye', grey],
  [/eye yes/, 'eye-off', grey],
  [/setting/, 'settings'],
  [/^comment|order comment comment|icon review/, 'message-square-text', grey],

  // The member's own data
  [/profile head/, 'circle-user-round'],
  [/nick name/, 'id-card'],
  [/edit phone/, 'phone-forwarded'],
  [/profile phone/, 'phone'],
  [/profile address/, 'map-pin'],
  [/complete info/, 'user-round-pen'],
  [/login password/, 'lock-keyhole'],
  [/password/, 'key-round'],
  [/agreement/, 'scroll-text'],
  [/privacy/, 'shield-check'],
  [/about/, 'info'],

  // What a phone does
  [/search/, 'search', grey],
  [/filter|filtrate/, 'list-filter', grey],
  [/scan/, 'scan-line'],
  [/qr ?code|member code|take their/, 'qr-code'],
  [/camera/, 'camera', grey],
  [/photo|theme image/, 'image', grey],
  [/unmuted/, 'volume-2', onDark],
  [/muted/, 'volume-x', onDark],
  [/palyer|playing/, 'play', { color: tone.white, on: '#00000088', fill: tone.white }],
  [/icon live/, 'video', grey],
  [/download/, 'download'],
  [/timeline/, 'aperture', { color: tone.white, on: '#f6b73c' }],
  [/share friend/, 'message-circle', { color: tone.white, on: '#06c160', fill: tone.white }],
  [/share save/, 'download', { color: tone.ink, on: '#f6f6f6' }],
  [/wechat|icon wx|tebrin/, 'message-circle', { color: '#06c160', fill: '#06c160' }],
  [/share page member register/, 'user-plus', { color: tone.white, on: '#f6a23c' }],
  [/share page visitor access/, 'eye', { color: tone.white, on: '#e2503c' }],
  [/share/, 'share-2'],
  [/menu active/, 'x', { color: tone.white, on: tone.green }],
  [/action button menu/, 'layout-grid', { color: tone.white, on: tone.green }],
  [/menu to open/, 'layout-grid', grey],
  [/menu/, 'menu'],
  [/merchshelf more/, 'chevrons-right', grey],
  [/edit|编辑/, 'square-pen', grey],
  [/click/, 'mouse-pointer-click'],
  [/icon hand/, 'pointer', white],

  // Places and ways
  [/guide.position/, 'map-pin', grey],
  [/navigation|guide/, 'navigation', green],
  [/position|location|loction|add?ress/, 'map-pin', grey],
  [/contact|service( 1)?$/, 'headset', green],
  [/phone|two call/, 'phone', green],
  [/home$/, 'house'],
  [/enter merchant|store|market|^mall$|icon merchant/, 'store', green],
  [/calendar|seven|coupan data/, 'calendar-days', grey],
  [/coupan unavailable/, 'calendar-x', grey],
  [/^icon clock$/, 'clock', white],
  [/^icon transport$/, 'truck', white],
  [/time|clock/, 'clock', grey],
  [/anchor/, 'anchor', green],
  [/transport|deliver|shipped/, 'truck', { color: tone.white, on: tone.green }],
  [/车牌/, 'car', white],
  [/car list/, 'car', green],
  [/free space/, 'square-parking', green],

  // Orders, money and people
  [/buy car|cart/, 'shopping-cart'],
  [/order/, 'clipboard-list'],
  [/coupon chanel/, 'scan-barcode', grey],
  [/coupon rule|ptrl/, 'scroll-text', grey],
  [/coupon/, 'ticket-percent', green],
  [/invoice edit/, 'square-pen', grey],
  [/invoice/, 'receipt-text', green],
  [/make deal/, 'wallet'],
  [/payment/, 'wallet', green],
  [/commission/, 'badge-japanese-yen', white],
  [/bankcard/, 'credit-card', { color: tone.white, on: '#6392ff' }],
  [/simplicity point|积分/, 'coins', green],
  [/consignee|people/, 'user-round', grey],
  [/visitor access/, 'users-round', orange],
  [/member register/, 'user-round-plus', orange],
  [/simplicity activity/, 'party-popper', green],
  [/goods/, 'shopping-bag', grey],
  [/complete profile icon/, 'user-round-pen', green],
  [/upgrade gift banner/, 'gift', green],
]

/** Things shown as they are, by the words of a file name. */
export const things: [words: RegExp, emoji: string][] = [
  [/coupon.*(gift|cover gift)/, '🎁'],
  [/coupon.*lottery/, '🎰'],
  [/coupon.*package/, '🧧'],
  [/coupon.*(cash|balance|zedazi)/, '💴'],
  [/coupon.*freight/, '🚚'],
  [/coupon.*parking/, '🅿️'],
  [/third.*coupon|coupon cover|event coupon icon|share page icon coupon/, '🎟️'],
  [/experience icon/, '🌟'],
  [/gold icon/, '🪙'],
  [/(event|gift|open box icon|share page icon|flip card)? ?point( icon)?$/, '🪙'],
  [/icon package/, '🧧'],
  [/gift( icon)?$/, '🎁'],
  [/sign in task/, '📝'],
  [/checkin/, '✅'],
  [/card collection give/, '🤝'],
  [/card collection help/, '🙌'],
  [/card collection register/, '🙋'],
  [/card collection consumption/, '🛍️'],
  [/invite friend/, '👭'],
  [/rank1/, '🥇'],
  [/rank2/, '🥈'],
  [/rank3/, '🥉'],
  [/rank icon/, '🏆'],
  [/service choose/, '🛒'],
  [/service pay/, '💳'],
  [/service take/, '🛍️'],
  [/service return/, '📦'],
]

const drawLine = (shape: string, { color = tone.ink, on, fill }: Look = {}) =>
  on
    ? picture(
        size,
        size,
        disc(size / 2, size / 2, size / 2, on),
        glyph(shape, 11, 11, 26, { color, width: 2, fill }),
      )
    : picture(size, size, glyph(shape, 2, 2, 44, { color, fill }))

/** The icon that a file name tells in its words, if it tells one. */
export function drawIcon(name: string) {
  const thing = things.find(([words]) => words.test(name))
  if (thing) return picture(96, 96, flat(thing[1], 4, 4, 88))
  const line = lines.find(([words]) => words.test(name))
  if (!line) return undefined
  const [, shape, look] = line
  return drawLine(shape, name.endsWith(' dark') ? white : look)
}
