import { pictureOf } from '../pictures/addresses'
import { memberIds } from './memberIds'

const face = (thing: string) => ({ avatar_url: pictureOf('avatar', { thing }) })

/** Beside the first member. What a row leaves out is as a new member has it. */
// prettier-ignore
export const seededMembers = [
  { id: memberIds.guBei, nick_name: '顾北', real_name: '顾北', gender: 'MAN', birthday: '1993-11-02', id_card: '330106199311020019', experience: 860, purchases: 3, ...face('👨🏻') },
  { id: memberIds.suXiaoman, nick_name: '苏小满', ...face('👧🏻') },
  { id: memberIds.creator, nick_name: '阿枫探店', ...face('🦊') },
  { id: memberIds.thin, nick_name: '枫友0005' },
  { id: memberIds.long, nick_name: '每个周末都在澜枫广场从开门逛到打烊的桃子', ...face('🍑') },
  { id: memberIds.guideWithCard, nick_name: '咖啡师阿澜', ...face('🧑🏻‍🍳') },
  { id: memberIds.guideWithoutCard, nick_name: '澜屿小周', ...face('🧑🏻') },
  { id: 13, nick_name: '店长安然', ...face('👩🏻‍💼') },
  { id: 14, nick_name: '烘焙师老许', ...face('👨🏻‍🍳') },
  { id: 15, nick_name: '咖啡师米粒', ...face('👩🏻‍🦱') },
  { id: 16, nick_name: 'NOVA-Yuki', ...face('👱🏻‍♀️') },
  { id: 17, nick_name: '花艺师青青', ...face('👩🏻‍🌾') },
  { id: 18, nick_name: '花间集阿木', ...face('🧔🏻') },
  { id: 81, nick_name: 'MUSE 小满', ...face('👩🏻') },
  { id: 82, nick_name: '彩妆师 Leo', ...face('👨🏻') },
  { id: 83, nick_name: '护肤顾问安安', ...face('👩🏻‍🦰') },
] as const
