import { Linking } from 'react-native'

import { showDialog } from '../overlays/dialog'
import { requestPermission } from './permissions'

const mockAsk = jest.fn()
jest.mock('expo-media-library', () => ({ requestPermissionsAsync: () => mockAsk('album') }))
jest.mock('expo-image-picker', () => ({ requestCameraPermissionsAsync: () => mockAsk('camera') }))
jest.mock('expo-notifications', () => ({ requestPermissionsAsync: () => mockAsk('notifications') }))
jest.mock('../overlays/dialog')

test.each(['album', 'camera', 'notifications'] as const)(
  'only who has refused the %s is offered the settings, and only who wants it is led there',
  async (permission) => {
    const settings = jest.spyOn(Linking, 'openSettings').mockReset().mockResolvedValue()
    const dialog = jest.mocked(showDialog).mockReset()
    mockAsk.mockImplementation(async (asked) => ({ granted: asked === permission }))
    expect(await requestPermission(permission)).toBe(true)
    expect(dialog).not.toHaveBeenCalled()

    mockAsk.mockImplementation(async (asked) => ({ granted: asked !== permission }))
    dialog.mockResolvedValueOnce({ confirm: false, cancel: true })
    expect(await requestPermission(permission)).toBe(false)
    expect(settings).not.toHaveBeenCalled()
    dialog.mockResolvedValueOnce({ confirm: true, cancel: false })
    expect(await requestPermission(permission)).toBe(false)
    expect(settings).toHaveBeenCalledTimes(1)
  },
)
