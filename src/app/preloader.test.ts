import { AxiosError, type AxiosResponse } from 'axios'

import { preloadPictures } from '@/platform/media/pictures'
import { showToast } from '@/platform/overlays/toast'
import { getInitRequestOptions, initRequest } from '@/services/request/initRequest'

import { Preloader } from './preloader'

jest.mock('@/platform/media/pictures', () => ({ preloadPictures: jest.fn(async () => true) }))
jest.mock('@/platform/overlays/toast')
jest.mock('@/services/errorReporter')

test('the pictures of a page are fetched ahead, and of a page that does not come nothing is told', async () => {
  const design = '{"a":"https://mall.example/a/b-1.png","b":"url(http://mall.example/c.jpeg)","c":"http://x"}'
  const adapter = jest.fn(async (config) => ({
    status: 200,
    statusText: '',
    headers: {},
    config,
    data: { id: 1, config: design },
  }))
  initRequest({ ...getInitRequestOptions(), adapter, logoutMember: jest.fn() })
  const { images } = await Preloader.home(7)
  const addresses = ['https://mall.example/a/b-1.png', 'http://mall.example/c.jpeg']
  expect(images).toEqual(addresses.map((uri) => ({ uri, priority: 'high' })))
  expect(preloadPictures).toHaveBeenCalledWith(addresses)
  expect(adapter.mock.calls[0]![0].headers.get('subsiteId')).toBe('7')

  adapter.mockImplementation(async (config) => {
    throw new AxiosError('503', '', config, {}, { status: 503, data: {} } as AxiosResponse)
  })
  expect(await Preloader.platformPage(7)).toEqual({ content: {}, images: [] })
  expect(showToast).not.toHaveBeenCalled()
})
