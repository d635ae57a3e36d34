import { pictureOf } from '../pictures/addresses'
import { block, pageDocument } from './document'
import { links } from './links'
import { innerWidth, margins } from './margins'
import { banner } from './pictured'

const background = '#f6f6f6'
const top = '#d8eae1'

export const memberCenterPage = () =>
  pageDocument({
    background,
    navigationBar: { navigationBarBackgroundColor: top },
    blocks: [
      block('memberInfo', {
        controller: ['level', 'qrcode', 'completeProfile'],
        style: { backgroundImage: pictureOf('backdrop', { color: top, into: background }) },
        nickname: { enabled: true, style: { color: '#1d3a2e' } },
        card: {
          enabled: true,
          mode: 'card',
          template: 3,
          cardSize: 'bigPlus',
          style: { color: '#ffffff' },
          progress: { enabled: true, template: 4, type: 'line', style: { backgroundColor: '#007046' } },
          benefit: true,
          benefitPosition: 'rightBottom',
          operator: links.levelRights.operator,
          qrcode: { position: 'rightTop', style: { backgroundColor: '#ffffff' } },
          relegation: true,
          relegationInfo: { position: 'leftBottom' },
          totalExpense: [
            { id: 'quantity', name: '消费次数', active: true },
            { id: 'amount', name: '消费金额', active: true },
          ],
          expiredTime: { enabled: true, position: 'leftTop', text: { prefix: '有效期至 ', suffix: '' } },
          wechatCard: { enabled: false },
        },
      }),
      block('memberAssets', {
        entities: [
          { id: 0, name: '积分' },
          { id: 1, name: '优惠券' },
          { id: 3, name: '余额券' },
          { id: 7, name: '枫叶币' },
        ],
        mode: 'tiled',
      }),
      block('orderManagement', { style: { ...margins, paddingTop: 24 } }),
      block('memberService', {
        mode: 0,
        card: 0,
        showName: true,
        name: '会员服务',
        entities: [links.checkIn, links.levelRights, links.birthday, links.live],
      }),
      block('divider', { mode: 0, style: { height: 24 } }),
      block('memberAd', {
        mode: 0,
        entities: [
          banner(
            { title: '升级有礼', line: '每升一级 都有惊喜', things: '🎁', room: 'cream' },
            links.levelRights.operator,
            { width: innerWidth, height: 184 },
          ),
        ],
      }),
      block('divider', { mode: 0, style: { height: 112 } }),
    ],
  })
