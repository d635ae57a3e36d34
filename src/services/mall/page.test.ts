import { PageType } from '@/common/enums/page'

import { backEndAnswers } from '../testing/backEnd'
import { getFrontPageByType } from './page'
import { getPopUpAds } from './popUpAd'
import { getSubsites } from './subsite'

const page = { id: 12, type: PageType.Home, name: '', lastModifyTime: 't' }

test.each([
  [
    '{"body":{"tree":{"key":"k","type":"root"}}}',
    '{"body":{"tree":{"key":"k-storePage-12-t","type":"root"}}}',
  ],
  ['{"body":{}}', '{"body":{}}'],
  ['', ''],
])('the design %s becomes %s', async (config, expected) => {
  const calls = backEndAnswers({ ...page, config })
  const { data } = await getFrontPageByType({ type: PageType.Home })
  expect(data).toEqual({ ...page, config: expected })
  expect(calls[0]?.line).toBe('GET /WEB-API/front/page/type/storePage?relation_subsite=false')
})

test('a page that does not exist has an empty design', async () => {
  backEndAnswers(null)
  expect((await getFrontPageByType({ type: PageType.CreditShop })).data.config).toBeNull()
})

test('malls and adverts are asked for as the back end expects it', async () => {
  const calls = backEndAnswers([])
  await getSubsites()
  await getPopUpAds(false)
  expect(calls.map(({ line }) => line)).toEqual([
    'GET /api/subsites?subsiteFormatType=',
    'GET /WEB-API/front/pop_up_ads?applicable_channels=NEW_CLIENT&scope=SUBSITE',
  ])
})
