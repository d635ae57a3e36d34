import { appRouter } from '@/platform/navigation/appRouter'

import { toPreview } from './invoicePages'

test('a picture whose address holds a comma stays one picture', () => {
  const open = jest.spyOn(appRouter, 'navigateTo').mockReturnValue()
  toPreview(['https://pictures.example/a.png?size=w,100', 'https://pictures.example/b.png'])
  const urls = new URL(open.mock.calls[0]![0].url, 'https://app').searchParams.get('urls')!.split(',')
  expect(urls.map((url) => new URL(url).searchParams.get('size'))).toEqual(['w,100', null])
})
