import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { useLayoutEffect } from 'react'
import { ScrollView } from 'react-native'
import { Provider } from 'react-redux'

import { ActionButtonType } from '@/common/enums/setting'
import { installShellParts } from '@/page-shell/shellParts'
import { type PageFrame, usePageFrame } from '@/page-shell/themedPage'
import { withBasicTheme } from '@/page-shell/withBasicTheme'
import { PageContext } from '@/platform/navigation/PageHost'
import type { PageInstance } from '@/platform/navigation/pageStack'
import { ScrollArea } from '@/platform/scrolling/ScrollArea'
import { FLOATING_ACTION_BUTTON_SAVE } from '@/store/slices/floatingActionButton'
import { dispatch, store } from '@/store/store'

import { AppShortcuts } from './AppShortcuts'

test("a page that scrolls by itself has the app's shortcuts, and farther down the way back to its top", async () => {
  installShellParts({ Shortcuts: AppShortcuts })
  const buttons = [{ type: ActionButtonType.ToTop }, { type: ActionButtonType.Custom, name: '会员码' }]
  dispatch({ type: FLOATING_ACTION_BUTTON_SAVE, payload: buttons })

  const onToTop = jest.fn()
  let frame!: PageFrame
  const Page = withBasicTheme()(function LongList() {
    frame = usePageFrame()
    useLayoutEffect(() => frame.setPageOptions({ onToTop }), [])
    return null
  })
  const page = { key: 'list', route: '', path: '', config: { disableScroll: true } }
  render(
    <Provider store={store}>
      <PageContext value={page as PageInstance}>
        <Page />
      </PageContext>
    </Provider>,
  )
  await act(async () => {})
  screen.getByLabelText('会员码')
  expect(screen.queryByLabelText('回到顶部')).toBeNull()

  act(() => frame.setPageOptions({ scrollTop: 5000 }))
  fireEvent.press(screen.getByLabelText('回到顶部'))
  expect(onToTop).toHaveBeenCalled()
})

test.each(['onToTop', 'scrollTop'])(
  'a page that gives only %s has the other from its list',
  async (given) => {
    installShellParts({ Shortcuts: AppShortcuts })
    const onToTop = jest.fn()
    const Page = withBasicTheme()(function List() {
      const { setPageOptions } = usePageFrame()
      useLayoutEffect(() => setPageOptions(given === 'onToTop' ? { onToTop } : {}), [setPageOptions])
      return (
        <ScrollArea
          testID="list"
          onScroll={() => given === 'scrollTop' && setPageOptions({ scrollTop: 5000 })}
        />
      )
    })
    const page = { key: 'list', route: '', path: '', config: { disableScroll: true } }
    render(
      <Provider store={store}>
        <PageContext value={page as PageInstance}>
          <Page />
        </PageContext>
      </Provider>,
    )
    await act(async () => {})
    expect(screen.queryByLabelText('回到顶部')).toBeNull()

    const scrollTo = jest.mocked(ScrollView.prototype.scrollTo).mockClear()
    fireEvent.scroll(screen.getByTestId('list'), {
      nativeEvent: {
        contentOffset: { y: 5000 },
        contentSize: { height: 9000 },
        layoutMeasurement: { height: 800 },
      },
    })
    fireEvent.press(await screen.findByLabelText('回到顶部'))
    expect(given === 'onToTop' ? onToTop : scrollTo).toHaveBeenCalledTimes(1)
  },
)
