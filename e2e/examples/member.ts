import { smsCode } from '../../sample-mall/member/members'
import type { Examples, Step } from '../../scripts/pages/example'

const login = '/subpackages/login/pages'
const profile = '/subpackages/my-profile/pages'
const verification = `${profile}/sms-verification/index`

const logIn = (mobile: string): Step[] => [
  { tap: '已阅读并同意用户协议和隐私政策' },
  { type: mobile, into: '手机号' },
  { type: smsCode, into: '短信验证码' },
  { tap: '登录/注册' },
]

const proveNumber = (next: string): Step[] => [
  { tap: '获取验证码' },
  { tap: '确定' },
  { type: smsCode, into: '短信验证码' },
  { tap: next },
]

export const examples: Examples = [
  '/pages/member-center/index',
  { address: '/pages/member-center/index', steps: [{ tap: '会员码' }] },
  { address: `${login}/login-choice/index`, visitor: true },
  { address: '/subpackages/cross-border/pages/login/pages/login-choice/index', visitor: true },
  '/subpackages/cross-border/pages/my-profile/index',
  `${login}/agreement/index`,
  `${login}/privacy-agreement/index?id=20341`,
  `${login}/clause/index`,
  `${login}/clause/index?type=update`,
  '/subpackages/my-profile/index',
  `${profile}/password-setting/index`,
  `${verification}?type=mobile`,
  {
    address: `${verification}?type=logout`,
    visitor: true,
    from: `${profile}/close-account/index`,
    // Open orders keep the usual member's account open.
    steps: [...logIn('13800000091'), { tap: '同意注销协议' }, { tap: '继续注销' }],
  },
  { address: `${verification}?type=resetLoginPassword&mobile=13800000001`, visitor: true },
  {
    address: `${profile}/mobile-editor/index`,
    from: `${verification}?type=mobile`,
    steps: proveNumber('确定'),
  },
  {
    address: `${profile}/payment-password-editor/index`,
    from: `${profile}/password-setting/index`,
    steps: [{ tap: '会员账户' }, ...proveNumber('下一步')],
  },
  {
    address: `${profile}/login-password-editor/index?type=loginPassword`,
    from: `${verification}?type=loginPassword`,
    steps: proveNumber('下一步'),
  },
  `${profile}/my-profile-editor/index`,
  { address: `${profile}/my-profile-editor/index`, steps: [{ tap: '地区' }] },
  {
    address: `${profile}/chioose-habits/index`,
    from: `${profile}/my-profile-editor/index`,
    steps: [{ tap: '爱好' }],
  },
  `${profile}/privacy-manager/index`,
  `${profile}/privacy-agreement/index?id=20351&type=logout`,
  `${profile}/privacy-agreement/index?id=20003&title=隐私协议`,
  `${profile}/privacy-agreement/index?id=20361&type=arithmetic`,
  `${profile}/other-settings/index`,
  `${profile}/close-account/index`,
  `${profile}/personal-info-disclosure/index`,
  `${profile}/user-basic-info/index`,
  `${profile}/user-process-info/index`,
  `${profile}/user-location-info/index`,
  `${profile}/user-device-info/index`,
  `${profile}/third-party-data-sharing/index`,
  '/subpackages/create-member-card/index',
  {
    address: '/subpackages/create-member-card/pages/choose-plates/index',
    visitor: true,
    from: `${login}/login-choice/index`,
    steps: logIn('13911112222'),
  },
  '/subpackages/check-in/index',
  { address: '/subpackages/check-in/index', steps: [{ tap: '立即签到' }] },
  '/subpackages/birthday-gift/index',
  '/subpackages/member-card-level-rights/index',
  '/subpackages/my-card-experience/index',
]
