import { WechatTemplateType } from '@/common/enums/message'
import { wechat } from '@/platform/partners/wechat'
import { backEndAnswers } from '@/services/testing/backEnd'

import { findWechatNotices } from './findWechatNotices'

test('no call is spent on notices that WeChat is not there to send', async () => {
  const calls = backEndAnswers([{ templateId: 'a' }, { templateId: 'b' }])
  const ask = jest.spyOn(wechat, 'requestSubscribeMessage').mockResolvedValue(true)
  expect(await findWechatNotices(WechatTemplateType.CouponNotice)).toBeUndefined()
  expect(calls).toEqual([])

  jest.spyOn(wechat, 'supportsOpenPlatform').mockResolvedValue(true)
  await (
    await findWechatNotices(WechatTemplateType.CouponNotice)
  )?.()
  expect(ask.mock.calls).toEqual([[['a', 'b']]])
})
