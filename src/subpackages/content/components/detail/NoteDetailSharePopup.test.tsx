import { act, fireEvent, render, screen } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'

import { PageContext } from '@/platform/navigation/PageHost'
import type { PageInstance } from '@/platform/navigation/pageStack'
import { postFontShareRecord } from '@/services/distribution/shareRecord'
import { shareWebpage } from '@/session/wechatBridge'
import { store } from '@/store/store'

import { NoteDetailSharePopup } from './NoteDetailSharePopup'

jest.mock('@/components/overlays/BottomSheet', () => ({
  BottomSheet: ({ children }: { children: ReactNode }) => children,
}))
jest.mock('@/services/distribution/shareRecord')
jest.mock('@/session/wechatBridge')

const feed = {
  key: 'feed',
  path: '/detail',
  params: { id: '1', type: 'VIDEO' },
  config: { navigationBarTitleText: '笔记详情' },
}

test('the link names the note on screen, and a share that was called off is not recorded', async () => {
  jest.mocked(shareWebpage).mockResolvedValue(false)
  render(
    <Provider store={store}>
      <PageContext value={feed as unknown as PageInstance}>
        <NoteDetailSharePopup
          isNoteDetailShareOpened
          isOwnContent={false}
          id="2"
          shareTitle=""
          shareThumbnail="cover"
          onNoteDetailShareClose={jest.fn()}
          onNavigateToEdit={jest.fn()}
          onNoteDetailDelete={jest.fn()}
          onNoteDetailDisgusted={jest.fn()}
          onOpenReportMenu={jest.fn()}
        />
      </PageContext>
    </Provider>,
  )
  await act(async () => fireEvent.press(screen.getByLabelText('朋友圈')))
  expect(shareWebpage).toHaveBeenCalledWith(
    expect.objectContaining({
      title: '笔记详情',
      path: '/detail',
      params: { id: '2', type: 'VIDEO', user: '{}' },
      scene: 1,
    }),
  )
  expect(postFontShareRecord).not.toHaveBeenCalled()
})
