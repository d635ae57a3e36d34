import { showDialog } from '@/platform/overlays/dialog'

import { explainAlbumUse } from './explainAlbumUse'

jest.mock('@/platform/overlays/dialog')

test('what the album is needed for is said until the member has agreed, and never again', async () => {
  const dialog = jest.mocked(showDialog)
  dialog.mockResolvedValueOnce({ confirm: false, cancel: true })
  expect(await explainAlbumUse()).toBe(false)
  dialog.mockResolvedValueOnce({ confirm: true, cancel: false })
  expect([await explainAlbumUse(), await explainAlbumUse()]).toEqual([true, true])
  expect(dialog).toHaveBeenCalledTimes(2)
})
