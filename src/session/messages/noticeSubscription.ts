import {
  AppSubscribeNoticeObjTypeOptions,
  AppTemplateEvent,
  type NewSubscribeType,
  ObjValueByWechatTemplateType,
  type WechatTemplateType,
} from '@/common/enums/message'
import { requestPermission } from '@/platform/device/permissions'
import { showToast } from '@/platform/overlays/toast'
import type { Answer, Id } from '@/services/client'
import { captureException } from '@/services/errorReporter'
import { postSceneSubscribeNotice, postSubscribeNotice } from '@/services/messages/subscribeNotice'
import { pushAppKey } from '@/store/settings'

import { checkLoginByTenant } from '../login/loginPage'

/** The thing about which the member wants to hear. */
interface Watched {
  objValue?: Id
}

async function trySubscribe(subscribe: () => Answer, onDone?: () => void) {
  if (!checkLoginByTenant()) return false
  try {
    const { data } = await subscribe()
    if (!data) {
      showToast({ title: '服务器异常' })
      return false
    }
    onDone?.()
    return true
  } catch (error) {
    captureException(error)
    return false
  }
}

/** It is put once until the app starts anew, however many things a member wants to hear of. */
let notificationQuestion: Promise<unknown> | undefined

/** Subscribes the member to a notice of the app; true when that has worked. */
export async function tryAppSubscribeByType(
  event: AppTemplateEvent,
  watched: Watched = {},
  onDone?: () => void,
) {
  const objType = AppSubscribeNoticeObjTypeOptions[event]
  const about = event === AppTemplateEvent.ActivityNotice ? { objValue: objType } : watched
  const subscribe = () => postSubscribeNotice({ event, templateId: '', objType, ...about })
  const isSubscribed = await trySubscribe(subscribe, onDone)
  // Nothing waits for the answer: what the page still sends might be lost when the member leaves for the settings.
  if (isSubscribed && pushAppKey)
    notificationQuestion ??= requestPermission('notifications').catch(captureException)
  return isSubscribed
}

/** Subscribes the member to what becomes of something that they have sent in. */
export const trySubscribeByType = (event: NewSubscribeType, watched: Watched = {}, onDone?: () => void) =>
  trySubscribe(
    () => postSceneSubscribeNotice({ event, objType: ObjValueByWechatTemplateType[event], ...watched }),
    onDone,
  )

/** Only WeChat's own mini programs can ask for a subscription there. */
export const tryWechatSubscribeByType: (
  type: WechatTemplateType,
  onDone?: () => void,
) => Promise<boolean> = async () => {
  showToast({ title: '当前平台不支持订阅功能' })
  return false
}
