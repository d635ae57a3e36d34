import { block, pageDocument } from './document'
import { links } from './links'
import { banner } from './pictured'

export const memberCenterPage = () =>
  pageDocument({
    blocks: [
      block('memberInfo', {
        controller: ['level', 'qrcode', 'completeProfile'],
        style: { backgroundColor: '#f6f6f6' },
        nickname: { enabled: true, style: { color: '#333333' } },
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
          qrcode: { position: 'rightTop' },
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
      block('memberService', {
        mode: 0,
        card: 0,
        showName: true,
        name: '会员服务',
        entities: [links.checkIn, links.levelRights, links.birthday, links.live],
        style: { marginTop: 20 },
      }),
      block('orderManagement', {}),
      block('memberAd', {
        mode: 0,
        entities: [
          banner(
            { title: '完善资料', line: '即得 100 积分', things: '🎁', room: 'cream' },
            links.levelRights.operator,
            { width: 686, height: 184 },
          ),
        ],
      }),
      block('divider', { mode: 0, style: { height: 48 } }),
    ],
  })
