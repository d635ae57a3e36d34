import { navigateToNamed } from './navigateToNamed'
import { followNotification, oldSassNavigateTo, pushAndSiteMailSceneTypeNavigateTo } from './oldLinks'

jest.mock('./navigateToNamed')

beforeEach(() => jest.mocked(navigateToNamed).mockReset())

test.each<[type: string, params: object, newType: string, newParams: object]>([
  ['good', { id: 5 }, 'navigate', { target: 'productDetail', id: 5, goodsId: 5 }],
  ['product', { id: 5, productId: 6 }, 'navigate', { target: 'productDetail', id: 5, productId: 6 }],
  [
    'category',
    { type: 'virtualCategory', id: 9, c: 3 },
    'navigate',
    { target: 'searchResult', type: 'virtualCategory', categoryId: 3, virtualCategoryIds: 9 },
  ],
  [
    'category',
    { id: 9, vc: 4 },
    'navigate',
    { target: 'searchResult', categoryId: 9, virtualCategoryIds: 4 },
  ],
  [
    'liveInfo',
    { roomid: 7, name: '直播', x: 1 },
    'navigate',
    { target: 'livePlayerRoom', id: 7, name: '直播' },
  ],
  ['couponProductInfoGroupBuying', { id: 5 }, 'navigate', { target: 'storePage' }],
  ['subsite', { id: 5 }, 'switch-subsite', { target: 'storePage', id: 5 }],
  ['miniprogram', { appId: 'a' }, 'open-app', { target: 'weapp', appId: 'a' }],
  ['topic', { id: 101 }, 'navigate', { target: 'topic', id: 101 }],
])('%s %j is followed as %s %j', (type, params, newType, newParams) => {
  expect(oldSassNavigateTo(type, params as never)).toBe(false)
  expect(navigateToNamed).toHaveBeenCalledWith(newType, newParams, true)
})

test.each([['none'], [''], ['good'], ['liveInfo']])('"%s" without parameters leads nowhere', (type) => {
  expect(oldSassNavigateTo(type, null)).toBe(true)
  expect(navigateToNamed).not.toHaveBeenCalled()
})

test.each([
  ['{"id":101}', { id: 101 }],
  ['{"id":', {}],
  ['null', {}],
  [undefined, {}],
])('a message with the parameters %s is followed', (text, params) => {
  pushAndSiteMailSceneTypeNavigateTo('topic', text)
  expect(navigateToNamed).toHaveBeenCalledWith('navigate', { target: 'topic', ...params }, true)
})

test('a notification cannot pass for a link of our own', () => {
  followNotification('urlLink', '{"url":"https://a.example/","isFromOutside":false}')
  expect(navigateToNamed).toHaveBeenCalledWith(
    'navigate',
    { target: 'urlLink', url: 'https://a.example/', isFromOutside: true },
    true,
  )
})
