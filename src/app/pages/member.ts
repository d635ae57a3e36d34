import type { PageEntry, Pages } from '@/platform/navigation/pageTable'
import { getMemberCenterPointsNames } from '@/store/tenant'

const login: PageEntry = {
  window: { navigationBarTitleText: '', backgroundColor: '#fff' },
  load: () => import('@/subpackages/login/pages/login-choice'),
}
const profile: PageEntry = {
  window: { navigationBarTitleText: '账户设置', backgroundColor: '#f6f6f6', disableScroll: true },
  load: () => import('@/subpackages/my-profile'),
}

export const member: Pages = {
  'pages/member-center/index': {
    window: { navigationBarTitleText: '我的', navigationStyle: 'custom' },
    load: () => import('@/pages/member-center'),
  },
  'subpackages/login/pages/login-choice/index': login,
  // Two tenants give their members other addresses.
  'subpackages/cross-border/pages/login/pages/login-choice/index': login,
  'subpackages/cross-border/pages/my-profile/index': profile,
  'subpackages/login/pages/agreement/index': {
    window: { navigationBarTitleText: '用户协议', backgroundColor: '#fff' },
    load: () => import('@/subpackages/login/pages/agreement'),
  },
  'subpackages/login/pages/privacy-agreement/index': {
    window: { navigationBarTitleText: '隐私协议', backgroundColor: '#fff' },
    load: () => import('@/subpackages/login/pages/privacy-agreement'),
  },
  'subpackages/login/pages/clause/index': {
    window: { navigationBarTitleText: '服务条款及隐私政策', backgroundColor: '#fff' },
    load: () => import('@/subpackages/login/pages/clause'),
  },
  'subpackages/my-profile/index': profile,
  'subpackages/my-profile/pages/password-setting/index': {
    window: { navigationBarTitleText: '支付密码设置', backgroundColor: '#f6f6f6' },
    load: () => import('@/subpackages/my-profile/pages/password-setting'),
  },
  'subpackages/my-profile/pages/sms-verification/index': {
    window: {
      navigationBarTitleText: '身份验证',
      backgroundColor: '#fff',
      navigationStyle: 'custom',
      disableScroll: true,
    },
    load: () => import('@/subpackages/my-profile/pages/sms-verification'),
  },
  'subpackages/my-profile/pages/mobile-editor/index': {
    window: { navigationBarTitleText: '绑定手机', backgroundColor: '#fff' },
    load: () => import('@/subpackages/my-profile/pages/mobile-editor'),
  },
  'subpackages/my-profile/pages/payment-password-editor/index': {
    window: {
      navigationBarTitleText: '设置支付密码',
      backgroundColor: '#fff',
      navigationStyle: 'custom',
      disableScroll: true,
    },
    load: () => import('@/subpackages/my-profile/pages/payment-password-editor'),
  },
  'subpackages/my-profile/pages/login-password-editor/index': {
    window: {
      navigationBarTitleText: '设置登录密码',
      backgroundColor: '#fff',
      navigationStyle: 'custom',
      disableScroll: true,
    },
    load: () => import('@/subpackages/my-profile/pages/login-password-editor'),
  },
  'subpackages/my-profile/pages/my-profile-editor/index': {
    window: { navigationBarTitleText: '个人信息', backgroundColor: '#f6f6f6', disableScroll: true },
    load: () => import('@/subpackages/my-profile/pages/my-profile-editor'),
  },
  'subpackages/my-profile/pages/chioose-habits/index': {
    window: { navigationBarTitleText: '请选择您的爱好', backgroundColor: '#fff', disableScroll: true },
    load: () => import('@/subpackages/my-profile/pages/chioose-habits'),
  },
  'subpackages/my-profile/pages/privacy-manager/index': {
    window: { navigationBarTitleText: '隐私管理', backgroundColor: '#fff', disableScroll: true },
    load: () => import('@/subpackages/my-profile/pages/privacy-manager'),
  },
  'subpackages/my-profile/pages/privacy-agreement/index': {
    window: { navigationBarTitleText: '隐私协议', backgroundColor: '#fff', disableScroll: true },
    load: () => import('@/subpackages/my-profile/pages/privacy-agreement'),
  },
  'subpackages/my-profile/pages/other-settings/index': {
    window: { navigationBarTitleText: '其它设置', backgroundColor: '#fff', disableScroll: true },
    load: () => import('@/subpackages/my-profile/pages/other-settings'),
  },
  'subpackages/my-profile/pages/close-account/index': {
    window: { navigationBarTitleText: '注销账户', backgroundColor: '#fff', disableScroll: true },
    load: () => import('@/subpackages/my-profile/pages/close-account'),
  },
  'subpackages/my-profile/pages/personal-info-disclosure/index': {
    window: { navigationBarTitleText: '个人信息收集清单', backgroundColor: '#fff', disableScroll: true },
    load: () => import('@/subpackages/my-profile/pages/personal-info-disclosure'),
  },
  'subpackages/my-profile/pages/user-basic-info/index': {
    window: { navigationBarTitleText: '用户基本信息', backgroundColor: '#f6f6f6', disableScroll: true },
    load: () => import('@/subpackages/my-profile/pages/user-basic-info'),
  },
  'subpackages/my-profile/pages/user-process-info/index': {
    window: { navigationBarTitleText: '使用过程信息', backgroundColor: '#f6f6f6', disableScroll: true },
    load: () => import('@/subpackages/my-profile/pages/user-process-info'),
  },
  'subpackages/my-profile/pages/user-location-info/index': {
    window: { navigationBarTitleText: '位置信息', backgroundColor: '#f6f6f6', disableScroll: true },
    load: () => import('@/subpackages/my-profile/pages/user-location-info'),
  },
  'subpackages/my-profile/pages/user-device-info/index': {
    window: { navigationBarTitleText: '设备信息', backgroundColor: '#f6f6f6', disableScroll: true },
    load: () => import('@/subpackages/my-profile/pages/user-device-info'),
  },
  'subpackages/my-profile/pages/third-party-data-sharing/index': {
    window: { navigationBarTitleText: '第三方数据共享清单', backgroundColor: '#fff', disableScroll: true },
    load: () => import('@/subpackages/my-profile/pages/third-party-data-sharing'),
  },
  'subpackages/create-member-card/index': {
    window: { navigationBarTitleText: '新会员开卡', backgroundColor: '#f6f6f6', disableScroll: true },
    load: () => import('@/subpackages/create-member-card'),
  },
  'subpackages/create-member-card/pages/choose-plates/index': {
    window: {
      navigationBarTitleText: '选择感兴趣的风格',
      backgroundColor: '#fff',
      disableScroll: true,
    },
    load: () => import('@/subpackages/create-member-card/pages/choose-plates'),
  },
  'subpackages/check-in/index': {
    window: { navigationBarTitleText: '每日签到', backgroundColor: '#f6f6f6' },
    needsSubsite: true,
    load: () => import('@/subpackages/check-in'),
  },
  'subpackages/birthday-gift/index': {
    window: { navigationBarTitleText: '生日礼遇', backgroundColor: '#fff', disableScroll: true },
    needsSubsite: true,
    load: () => import('@/subpackages/birthday-gift'),
  },
  'subpackages/my-card-experience/index': {
    window: { navigationBarTitleText: getMemberCenterPointsNames(), backgroundColor: '#f4f4f4' },
    needsSubsite: true,
    load: () => import('@/subpackages/my-card-experience'),
  },
  'subpackages/member-card-level-rights/index': {
    window: { navigationBarTitleText: '会员权益', backgroundColor: '#fff' },
    needsSubsite: true,
    load: () => import('@/subpackages/member-card-level-rights'),
  },
}
