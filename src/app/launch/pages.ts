import { NavigationBar } from '@/page-shell/NavigationBar'
import type { AppConfig, PageEntry } from '@/platform/pageTable'
import NoNetwork from '@/subpackages/no-network'

/** The widgets in all their states. They are in development builds, and in those that the tests run. */
const examples: Record<string, PageEntry> =
  __DEV__ || process.env.EXPO_PUBLIC_MALL_URL
    ? {
        'subpackages/kit/index': {
          window: { navigationBarTitleText: '组件' },
          load: () => import('@/subpackages/kit'),
        },
        'subpackages/kit/lists/index': {
          window: { navigationBarTitleText: '列表与图片' },
          load: () => import('@/subpackages/kit/lists'),
        },
        'subpackages/kit/overlays/index': {
          window: { navigationBarTitleText: '弹层与标签栏' },
          load: () => import('@/subpackages/kit/overlays'),
        },
        'subpackages/kit/long-page/index': {
          window: { navigationBarTitleText: '长页面' },
          load: () => import('@/subpackages/kit/long-page'),
        },
      }
    : {}

/** Every page: its route, how it is framed, and its file, which loads when the page first opens. */
export const appConfig: AppConfig = {
  pages: {
    'pages/home/index': {
      window: { navigationBarTitleText: '首页', navigationStyle: 'custom' },
      load: () => import('@/pages/home'),
    },
    'pages/platform/index': {
      window: { navigationBarTitleText: '商城', navigationStyle: 'custom' },
      load: () => import('@/pages/platform'),
    },
    'pages/member-center/index': {
      window: { navigationBarTitleText: '我的', navigationStyle: 'custom' },
      load: () => import('@/pages/member-center'),
    },
    'subpackages/topic/index': {
      window: { navigationBarTitleText: '专题页', disableScroll: true },
      load: () => import('@/subpackages/topic'),
    },
    'subpackages/aggregation/index': {
      window: { navigationBarTitleText: '', disableScroll: true },
      load: () => import('@/subpackages/aggregation'),
    },
    'subpackages/search-dimension/index': {
      window: { navigationBarTitleText: '搜索', disableScroll: true },
      load: () => import('@/subpackages/search-dimension'),
    },
    'subpackages/live-list/index': {
      window: { navigationBarTitleText: '直播列表', disableScroll: true },
      load: () => import('@/subpackages/live-list'),
    },
    'subpackages/store-selection/index': {
      window: { navigationBarTitleText: '选择门店', backgroundColor: '#f6f6f6' },
      load: () => import('@/subpackages/store-selection'),
    },
    'subpackages/no-network/index': {
      window: { navigationBarTitleText: '网络崩溃', backgroundColor: '#f6f6f6', disableScroll: true },
      // When it is needed, nothing can be loaded any more.
      load: async () => ({ default: NoNetwork }),
    },
    'subpackages/url-link-page/index': {
      window: { navigationBarTitleText: '', backgroundColor: '#fff', disableScroll: true },
      load: () => import('@/subpackages/url-link-page'),
    },
    'subpackages/old-my-points/index': {
      window: { navigationBarTitleText: '' },
      load: () => import('@/subpackages/old-my-points'),
    },
    'subpackages/old-invite-reward/index': {
      window: { navigationBarTitleText: '' },
      load: () => import('@/subpackages/old-invite-reward'),
    },
    'subpackages/login/pages/login-choice/index': {
      window: { navigationBarTitleText: '', backgroundColor: '#fff' },
      load: () => import('@/subpackages/login/pages/login-choice'),
    },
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
    'subpackages/my-profile/index': {
      window: { navigationBarTitleText: '账户设置', backgroundColor: '#f6f6f6', disableScroll: true },
      load: () => import('@/subpackages/my-profile'),
    },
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
      load: () => import('@/subpackages/check-in'),
    },
    'subpackages/birthday-gift/index': {
      window: { navigationBarTitleText: '生日礼遇', backgroundColor: '#fff', disableScroll: true },
      load: () => import('@/subpackages/birthday-gift'),
    },
    'subpackages/member-card-level-rights/index': {
      window: { navigationBarTitleText: '会员权益', backgroundColor: '#fff' },
      load: () => import('@/subpackages/member-card-level-rights'),
    },
    ...examples,
  },
  tabBar: {
    list: [
      { pagePath: 'pages/home/index' },
      { pagePath: 'pages/platform/index' },
      { pagePath: 'pages/member-center/index' },
    ],
  },
  window: { backgroundColor: '#f4f4f4' },
  NavigationBar,
}
