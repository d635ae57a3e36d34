import { navigateBack } from '@/platform/navigation/router'
import { showDialog } from '@/platform/overlays/dialog'
import { showLoadingWhile } from '@/platform/overlays/loading'
import { captureException } from '@/services/errorReporter'
import { getRegistrable } from '@/services/member/memberAccount'
import { $Storage, StorageKey } from '@/store/storage'
import { getTenantKey, TenantIdEnum } from '@/store/tenant'

import { getFailureText } from '../requestErrorHandler'

const tenantsThatAsk: string[] = [TenantIdEnum.Qelrontaz, TenantIdEnum.Qv]

let warned = false

/** Tells whether the member goes on. If not, the page before shows again. */
async function warn(content: string, mayGoOn: boolean) {
  warned = true
  const { confirm } = await showDialog({
    title: '温馨提示',
    content,
    showCancel: mayGoOn,
    confirmText: mayGoOn ? '继续' : '我知道了',
  })
  if (confirm && mayGoOn) return true
  await navigateBack().catch(captureException)
  return false
}

async function askServer(codeId: string) {
  try {
    return (await showLoadingWhile({ title: '正在加载', mask: true }, () => getRegistrable(codeId))).data
  } catch (error) {
    const fallback = '接口错误'
    return { tip: getFailureText(error, fallback) ?? fallback, continueRegistering: false }
  }
}

/**
 * Some mall groups decide who may sign up through a mini-program code. Resolves whether the sign-up goes on;
 * with `skipAfterWarning`, a member who has been warned is not asked about again.
 */
export async function checkRegistrable(skipAfterWarning = false) {
  if (!tenantsThatAsk.includes(getTenantKey())) return true
  if (skipAfterWarning && warned) return true
  const codeId = await $Storage.get<string | undefined>(StorageKey.MiniprogramCodeId)
  if (!codeId) return true
  const answer = await askServer(codeId)
  if (answer?.tip) return warn(answer.tip, answer.continueRegistering)
  warned = false
  return true
}
