import { act, render } from '@testing-library/react-native'
import type { ComponentType } from 'react'
import { Provider } from 'react-redux'

import { PageContext } from '@/platform/navigation/PageHost'
import '@/components/swiper/SwiperTrack'
import type { PageInstance } from '@/platform/navigation/pageStack'
import { store } from '@/store/store'

import { catalogue } from './catalogue'

const page = { key: 'topic', path: '/subpackages/topic/index', params: {} } as PageInstance

/** As a page designer saves a component that somebody put on a page and left as it was. */
const blank = [{}, { entities: [], style: {} }, { entities: [{}], mode: 0, style: {} }]

test.each([
  'standardTabBar',
  'storeHeader',
  'navigator',
  'showcase',
  'imageAd',
  'memberAd',
  'imageMap',
  'carouselImageMap',
  'divider',
  'brandWall',
  'popularizeCube',
  'categories',
  'livePlayerRoom',
  'memberInfo',
  'memberCard',
  'memberAssets',
  'memberService',
  'orderManagement',
])('%s draws without settings, entries or sizes', async (type) => {
  const Component = (await catalogue[type]!()).default as ComponentType<object>
  const draw = (settings: object) =>
    render(
      <Provider store={store}>
        <PageContext value={page}>
          <Component {...settings} />
        </PageContext>
      </Provider>,
    )
  for (const settings of blank) {
    expect(() => draw(settings)).not.toThrow()
    // What moves comes a moment later.
    await act(async () => {})
  }
})
