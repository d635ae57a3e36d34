import { useAction } from '@/components/hooks/useAction'
import { useAfterLoad } from '@/components/hooks/useAfterLoad'
import { useLoad } from '@/components/hooks/useLoad'
import { signHandle } from '@/features/distribution/signHandle'
import { begunByMember } from '@/page-shell/BeginAt'
import { appRouter, navigateBackIncludeHome } from '@/platform/navigation/appRouter'
import { showDialog } from '@/platform/overlays/dialog'
import { getMembersIdentitiesApply } from '@/services/distribution/distribution'

import { loadSignUrl } from '../loadSignUrl'
import { routes } from '../routes'
import { nextStep, type Notice } from './nextStep'

interface Step {
  notice?: Notice
  signUrl?: string
}

/** Gives what was `told` as it is where nothing has changed, so that it is not told again. */
async function loadStep(isSupportChinaums: boolean, signal: AbortSignal, told?: Step): Promise<Step> {
  const step = nextStep((await getMembersIdentitiesApply()).data, isSupportChinaums)
  if (signal.aborted) return {}
  const next = step === 'sign' ? { signUrl: told?.signUrl ?? (await loadSignUrl()) } : { notice: step }
  return told && JSON.stringify(told) === JSON.stringify(next) ? told : next
}

async function tell({ leadsTo, ...dialog }: Notice) {
  const { confirm } = await showDialog({ ...dialog, showCancel: false })
  if (!confirm || !leadsTo) return undefined
  return leadsTo === 'back'
    ? navigateBackIncludeHome
    : () => appRouter.navigateTo({ url: routes[leadsTo], record: begunByMember() })
}

/**
 * Tells an applicant how their application stands, or sends them to sign. It does so once: if it did at each return to
 * the page, nobody could leave.
 */
export function useApplicationState(isRecruited: boolean, isSupportChinaums?: boolean) {
  const step = useLoad(
    isRecruited &&
      isSupportChinaums !== undefined &&
      ((signal, told?: Step) => loadStep(isSupportChinaums, signal, told)),
    [],
    '请求失败',
  )
  const notify = useAction(tell)
  useAfterLoad(step, ({ signUrl, notice }) => {
    if (signUrl) signHandle(signUrl)
    if (notice) void notify.run(notice)
  })
  return step
}
