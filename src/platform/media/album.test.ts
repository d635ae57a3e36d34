import { launchImageLibraryAsync } from 'expo-image-picker'
import { Platform } from 'react-native'

import { pickPictures } from './album'

jest.mock('expo-image-picker', () => ({ launchImageLibraryAsync: jest.fn() }))

/** Does what the phone's own module does, but for the picture itself. */
jest.mock('expo-image-manipulator', () => {
  let open = 0
  const ImageManipulator = {
    manipulate(source: string) {
      if (++open > 1) throw new Error('Two pictures are held in memory')
      if (source.includes('broken')) throw new Error('Could not load the image')
      const size: object[] = []
      const context = {
        resize: (next: object) => size.push(next),
        renderAsync: async () => ({
          saveAsync: async ({ format }: { format: string }) => ({
            uri: `${source} as ${[format, ...size.map((next) => JSON.stringify(next))].join(' ')}`,
          }),
          release: () => open--,
        }),
        release() {},
      }
      return context
    },
  }
  return { ImageManipulator, SaveFormat: { JPEG: 'jpeg' } }
})

const assets = [
  { uri: 'a.heic', mimeType: 'image/heic', width: 4032, height: 3024 },
  { uri: 'b.png', mimeType: 'image/png', width: 1179, height: 2556 },
  { uri: 'c.jpg', mimeType: 'image/jpeg', width: 800, height: 600 },
  { uri: 'd.gif', mimeType: 'image/gif', width: 4000, height: 4000 },
]

test.each(['ios', 'android'] as const)(
  'on %s, photos become JPEGs of a moderate size, one after the other',
  async (system) => {
    jest.replaceProperty(Platform, 'OS', system)
    jest.mocked(launchImageLibraryAsync).mockResolvedValue({ canceled: false, assets } as never)
    const files = await pickPictures({ count: 4, from: ['album'] })
    expect(files.map(({ path }) => path)).toEqual([
      'a.heic as jpeg {"width":2000}',
      'b.png as jpeg {"height":2000}',
      'c.jpg as jpeg',
      'd.gif',
    ])
  },
)

test('a picture that the phone cannot read is told in words for the member', async () => {
  const broken = { ...assets[0], uri: 'broken.heic' }
  jest.mocked(launchImageLibraryAsync).mockResolvedValue({ canceled: false, assets: [broken] } as never)
  await expect(pickPictures({ from: ['album'] })).rejects.toThrow('图片无法读取，请换一张')
})
