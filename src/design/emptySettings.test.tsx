import { act, fireEvent, render, screen } from '@testing-library/react-native'
import type { ComponentType } from 'react'
import { Provider } from 'react-redux'

import { PageType } from '@/common/enums/page'
import { navigateToNamed } from '@/links/navigateToNamed'
import '@/components/swiper/SwiperTrack'
import { PageContext } from '@/platform/navigation/PageHost'
import type { PageInstance } from '@/platform/navigation/pageStack'
import { store } from '@/store/store'

import { catalogue } from './catalogue'
import { Decoration } from './engine/Decoration'
import { readDesignedPage } from './engine/designedPage'

jest.mock('@/links/navigateToNamed')
jest.mock('@/platform/media/video', () => ({ VideoPlayer: () => null }))

// There is no back end, and each block that asks it for something reports so.
beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation())

const page = { key: 'topic', path: '/subpackages/topic/index', params: {} } as PageInstance

/** As a page designer saves a component that somebody put on a page and left as it was. */
const blank = [{}, { entities: [], style: {} }, { entities: [{}], mode: 0, style: {} }]

test.each(Object.keys(catalogue))('%s draws without settings, entries or sizes', async (type) => {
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

/** Entries that show, and whose links were left unfinished in each way that there is, beside one that is whole. */
const entries = [
  {},
  { name: null, picture: null, title: null, operator: null },
  { operator: { type: 'navigate' } },
  { operator: { type: 'navigate', params: null } },
  {
    name: '完整',
    title: '完整',
    operator: { type: 'navigate', params: { target: 'checkIn', name: '完整' } },
  },
].map((entry) => ({ enabled: true, left: 0, top: 0, width: 100, height: 100, ...entry }))

test.each([
  ['standardTabBar', { entities: entries, style: null }],
  ['drawerTabBar', { entities: entries }],
  ['storeHeader', { buttons: entries, drawer: null, style: null }],
  ['navigator', { entities: entries, columns: 5, layoutMode: 0, mode: 0 }],
  ['showcase', { entities: entries, mode: 6, style: null }],
  ['imageAd', { entities: entries, mode: 3, style: null }],
  ['imageAd', { entities: entries, mode: 2 }],
  ['memberAd', { entities: entries, mode: 3 }],
  ['imageMap', { image: { src: 'map.png' }, entities: entries }],
  ['carouselImageMap', { entities: [{ src: 'map.png', list: entries }] }],
  ['popularizeCube', { storeHeader: { buttons: entries } }],
  ['popularizeCube', { imageAd: { entities: entries.slice(-1).concat(entries) }, navigator: null }],
  ['categories', { entities: entries, layout: 'five' }],
  ['memberService', { entities: entries, mode: 0 }],
])('in %s, an unfinished link neither takes the others away nor fails at a tap', async (type, props) => {
  const config = JSON.stringify({ body: { tree: { type, key: type, props } } })
  const { tree } = readDesignedPage({ name: '', config })
  render(
    <Provider store={store}>
      <PageContext value={page}>
        <Decoration tree={tree} pageType={PageType.Home} />
      </PageContext>
    </Provider>,
  )
  await act(async () => {})
  jest.mocked(navigateToNamed).mockClear()
  for (const control of screen.getAllByRole(/link|tab|button/))
    await act(async () => fireEvent.press(control))
  expect(navigateToNamed).toHaveBeenCalledWith('navigate', { target: 'checkIn', name: '完整' })
})
