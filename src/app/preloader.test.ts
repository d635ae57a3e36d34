import { preloadPictures } from '@/platform/media/pictures'
import { client } from '@/services/client'

import { Preloader } from './preloader'

jest.mock('@/platform/media/pictures', () => ({ preloadPictures: jest.fn(async () => true) }))

test('the pictures of a page are fetched ahead, and a page that does not come is no failure', async () => {
  const design = '{"a":"https://mall.example/a/b-1.png","b":"url(http://mall.example/c.jpeg)","c":"http://x"}'
  const adapter = jest.fn(async (config) => ({
    status: 200,
    statusText: '',
    headers: {},
    config,
    data: { id: 1, config: design },
  }))
  client.defaults.adapter = adapter
  const { images } = await Preloader.home(7)
  const addresses = ['https://mall.example/a/b-1.png', 'http://mall.example/c.jpeg']
  expect(images).toEqual(addresses.map((uri) => ({ uri, priority: 'high' })))
  expect(preloadPictures).toHaveBeenCalledWith(addresses)
  expect(adapter.mock.calls[0]![0].headers.get('subsiteId')).toBe('7')

  adapter.mockRejectedValue(new Error('away'))
  expect(await Preloader.platformPage(7)).toEqual({ content: {}, images: [] })
})
