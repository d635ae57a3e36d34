/*
 * Holds the routes for login, agreements, account settings, card opening and member benefits. Two
 * entries, login and profile, are constants because each is registered under two routes. The
 * remaining entries are written in place, each with its own lazy import. One window title comes
 * from the tenant store and is read while this module is being evaluated, so whatever that store
 * needs must be ready before the page tables are first imported.
 */
import type { PageEntry, Pages } from '@/platform/navigation/pageTable'
import { getMemberCenterPointsNames } from '@/store/tenant'

import { titled } from '../titled'

/**
 * Both login routes refer to this same object, so an edit here changes them together. If one
 * tenant's route ever needs a different window, give it a copy instead of changing this one.
 */
const login: PageEntry = {
  window: { navigationBarTitleText: '', backgroundColor: '#fff' },
  // Either login route ends in this import, and the module is evaluated once however many times it
  // is asked for.
  load: () => import('@/subpackages/login/pages/login-choice'),
}
/**
 * Shared in the same way by the plain my-profile route and the cross-border one.
 */
const profile: PageEntry = {
  window: titled('账户设置'),
  load: () => import('@/subpackages/my-profile'),
}

export const member: Pages = {
  'pages/member-center/index': {
    window: { navigationBarTitleText: '我的', disableScroll: true },
    load: () => import('@/pages/member-center'),
  },
  'subpackages/login/pages/login-choice/index': login,
  // Two tenants give their members other addresses.
  'subpackages/cross-border/pages/login/pages/login-choice/index': login,
  'subpackages/cross-border/pages/my-profile/index': profile,
  'subpackages/login/pages/agreement/index': {
    window: titled('用户协议', '#fff'),
    load: () => import('@/subpackages/login/pages/agreement'),
  },
  'subpackages/login/pages/privacy-agreement/index': {
    window: titled('隐私协议', '#fff'),
    // There is another privacy agreement page under my-profile with the same title and background
    // but a separate module. An edit to the content of one does not show in the other.
    load: () => import('@/subpackages/login/pages/privacy-agreement'),
  },
  'subpackages/login/pages/clause/index': {
    window: titled('服务条款及隐私政策', '#fff'),
    load: () => import('@/subpackages/login/pages/clause'),
  },
  'subpackages/my-profile/index': profile,
  'subpackages/my-profile/pages/password-setting/index': {
    window: { navigationBarTitleText: '支付密码设置', backgroundColor: '#f6f6f6' },
    // This page has a grey '#f6f6f6' background, while the two password editor pages further down
    // are white.
    load: () => import('@/subpackages/my-profile/pages/password-setting'),
  },
  'subpackages/my-profile/pages/sms-verification/index': {
    window: titled('身份验证', '#fff'),
    load: () => import('@/subpackages/my-profile/pages/sms-verification'),
  },
  'subpackages/my-profile/pages/mobile-editor/index': {
    window: { navigationBarTitleText: '绑定手机', backgroundColor: '#fff' },
    load: () => import('@/subpackages/my-profile/pages/mobile-editor'),
  },
  'subpackages/my-profile/pages/payment-password-editor/index': {
    window: { ...titled('设置支付密码', '#fff'), navigationStyle: 'custom' },
    // The spread comes first so that navigationStyle: 'custom' wins over any value titled might
    // return for it. The login password editor follows the same pattern.
    load: () => import('@/subpackages/my-profile/pages/payment-password-editor'),
  },
  'subpackages/my-profile/pages/login-password-editor/index': {
    window: { ...titled('设置登录密码', '#fff'), navigationStyle: 'custom' },
    load: () => import('@/subpackages/my-profile/pages/login-password-editor'),
  },
  'subpackages/my-profile/pages/my-profile-editor/index': {
    window: titled('个人信息'),
    load: () => import('@/subpackages/my-profile/pages/my-profile-editor'),
  },
  'subpackages/my-profile/pages/chioose-habits/index': {
    window: titled('请选择您的爱好', '#fff'),
    // The folder is spelled chioose-habits, and the route key repeats that spelling. Key and path
    // have to be renamed together, along with every link that uses the route.
    load: () => import('@/subpackages/my-profile/pages/chioose-habits'),
  },
  'subpackages/my-profile/pages/privacy-manager/index': {
    window: titled('隐私管理', '#fff'),
    load: () => import('@/subpackages/my-profile/pages/privacy-manager'),
  },
  'subpackages/my-profile/pages/privacy-agreement/index': {
    window: titled('隐私协议', '#fff'),
    load: () => import('@/subpackages/my-profile/pages/privacy-agreement'),
  },
  'subpackages/my-profile/pages/other-settings/index': {
    window: titled('其它设置', '#fff'),
    load: () => import('@/subpackages/my-profile/pages/other-settings'),
  },
  'subpackages/my-profile/pages/close-account/index': {
    window: titled('注销账户', '#fff'),
    load: () => import('@/subpackages/my-profile/pages/close-account'),
  },
  'subpackages/my-profile/pages/personal-info-disclosure/index': {
    window: titled('个人信息收集清单', '#fff'),
    load: () => import('@/subpackages/my-profile/pages/personal-info-disclosure'),
  },
  'subpackages/my-profile/pages/user-basic-info/index': {
    window: titled('用户基本信息'),
    // The pages for basic, process, location and device information leave the background to
    // titled, while the two disclosure lists around them ask for white.
    load: () => import('@/subpackages/my-profile/pages/user-basic-info'),
  },
  'subpackages/my-profile/pages/user-process-info/index': {
    window: titled('使用过程信息'),
    load: () => import('@/subpackages/my-profile/pages/user-process-info'),
  },
  'subpackages/my-profile/pages/user-location-info/index': {
    window: titled('位置信息'),
    load: () => import('@/subpackages/my-profile/pages/user-location-info'),
  },
  'subpackages/my-profile/pages/user-device-info/index': {
    window: titled('设备信息'),
    load: () => import('@/subpackages/my-profile/pages/user-device-info'),
  },
  'subpackages/my-profile/pages/third-party-data-sharing/index': {
    window: titled('第三方数据共享清单', '#fff'),
    load: () => import('@/subpackages/my-profile/pages/third-party-data-sharing'),
  },
  'subpackages/create-member-card/index': {
    window: titled('新会员开卡'),
    load: () => import('@/subpackages/create-member-card'),
  },
  'subpackages/create-member-card/pages/choose-plates/index': {
    window: titled('选择感兴趣的风格', '#fff'),
    load: () => import('@/subpackages/create-member-card/pages/choose-plates'),
  },
  'subpackages/check-in/index': {
    window: { navigationBarTitleText: '每日签到', backgroundColor: '#f6f6f6' },
    needsSubsite: true,
    // From here to the end of the table every entry carries needsSubsite; none of the login and
    // profile entries above do.
    load: () => import('@/subpackages/check-in'),
  },
  'subpackages/birthday-gift/index': {
    window: titled('生日礼遇', '#fff'),
    needsSubsite: true,
    load: () => import('@/subpackages/birthday-gift'),
  },
  'subpackages/my-card-experience/index': {
    window: { navigationBarTitleText: getMemberCenterPointsNames(), backgroundColor: '#f4f4f4' },
    needsSubsite: true,
    // The title is the result of a call, not a function to be called later. It is worked out once,
    // when this module is first evaluated, and the entry then keeps that string for as long as the
    // app runs.
    load: () => import('@/subpackages/my-card-experience'),
  },
  'subpackages/member-card-level-rights/index': {
    window: { navigationBarTitleText: '会员权益', backgroundColor: '#fff' },
    needsSubsite: true,
    load: () => import('@/subpackages/member-card-level-rights'),
  },
}
