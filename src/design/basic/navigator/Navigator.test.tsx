import { fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'

import { PageType } from '@/common/enums/page'
import { navigateToNamed } from '@/links/navigateToNamed'
import { Sensors } from '@/session/tracking/analytics'
import { store } from '@/store/store'

import Navigator from './Navigator'
import type { Entry } from './NavigatorEntry'

jest.mock('@/links/navigateToNamed')

const operator = { type: 'navigate', params: { target: 'topic', id: 101, name: '春日' } }

test.each<[string, Entry, { opens?: object; tells: boolean }]>([
  ['an entry with a link', { name: '上新', operator }, { opens: operator.params, tells: true }],
  ['an entry without one', { name: '上新' }, { tells: false }],
  ['a popup without a picture', { name: '上新', type: 'popup', operator }, { tells: true }],
])('a tap on %s', (_, entry, { opens, tells }) => {
  jest.mocked(navigateToNamed).mockClear()
  const track = jest.spyOn(Sensors, 'track').mockReturnValue()
  track.mockClear()
  const onSensorsClick = jest.fn()
  render(
    <Provider store={store}>
      <Navigator entities={[entry]} pageType={PageType.Home} onSensorsClick={onSensorsClick} />
    </Provider>,
  )
  fireEvent.press(screen.getByLabelText('上新'))
  expect(jest.mocked(navigateToNamed).mock.calls).toEqual(opens ? [['navigate', opens]] : [])
  expect(track.mock.calls.map(([, properties]) => properties?.homepageFuncType)).toEqual(
    tells ? ['上新'] : [],
  )
  expect(onSensorsClick.mock.calls).toEqual(tells ? [['上新', '图文导航']] : [])
})
