/*
 * Adds the widget showcase routes under a build condition that is evaluated once, when the module
 * loads. If __DEV__ is false and EXPO_PUBLIC_MALL_URL is unset, the table is an empty object, and
 * spreading it into the app config adds no routes. Expo puts the variable's value into the bundle
 * at build time, so setting it on a device later changes nothing.
 */
import type { Pages } from '@/platform/navigation/pageTable'

/** The widgets in all their states. They are in development builds, and in those that the tests run. */
export const kit: Pages =
  __DEV__ || process.env.EXPO_PUBLIC_MALL_URL
    ? {
        'subpackages/kit/index': {
          window: { navigationBarTitleText: '组件' },
          // The import sits inside the conditional object, so without the condition there is no
          // entry and nothing can call this load.
          load: () => import('@/subpackages/kit'),
        },
        'subpackages/kit/lists/index': {
          window: { navigationBarTitleText: '列表与图片', disableScroll: true },
          // The lists, feed and long-page entries set disableScroll; the other showcase pages
          // leave it out.
          load: () => import('@/subpackages/kit/lists'),
        },
        'subpackages/kit/overlays/index': {
          window: { navigationBarTitleText: '弹层与标签栏' },
          load: () => import('@/subpackages/kit/overlays'),
        },
        'subpackages/kit/media/index': {
          window: { navigationBarTitleText: '图片与视频' },
          load: () => import('@/subpackages/kit/media'),
        },
        'subpackages/kit/feed/index': {
          window: { navigationBarTitleText: '视频流', disableScroll: true },
          load: () => import('@/subpackages/kit/feed'),
        },
        'subpackages/kit/cards/index': {
          window: { navigationBarTitleText: '商品、券与笔记卡片' },
          load: () => import('@/subpackages/kit/cards'),
        },
        'subpackages/kit/selector/index': {
          window: { navigationBarTitleText: '规格与支付' },
          load: () => import('@/subpackages/kit/selector'),
        },
        'subpackages/kit/long-page/index': {
          window: { navigationBarTitleText: '长页面', disableScroll: true },
          load: () => import('@/subpackages/kit/long-page'),
        },
        'subpackages/kit/remote/index': {
          window: { navigationBarTitleText: '遥控' },
          load: () => import('@/subpackages/kit/remote'),
        },
      }
    : {}
