import { useEffect, useRef } from 'react'

import { useLoad } from '@/components/hooks/useLoad'
import { signHandle } from '@/features/distribution/signHandle'
import { appRouter, navigateBackIncludeHome } from '@/platform/navigation/appRouter'
import { useIsPageShown, usePageInstance } from '@/platform/navigation/PageHost'
import { isPageShown } from '@/platform/navigation/pageLife'
import { showDialog } from '@/platform/overlays/dialog'
import { getMembersIdentitiesApply } from '@/services/distribution/distribution'

import { loadSignUrl } from '../loadSignUrl'
import { routes } from '../routes'
import { tellFailure } from '../tellFailure'
import { nextStep, type Notice } from './nextStep'

interface Step {
  notice?: Notice
  signUrl?: string
}

async function loadStep(isSupportChinaums: boolean, signal: AbortSignal): Promise<Step> {
  const step = nextStep((await getMembersIdentitiesApply()).data, isSupportChinaums)
  if (signal.aborted) return {}
  return step === 'sign' ? { signUrl: await loadSignUrl() } : { notice: step }
}

async function tell({ leadsTo, ...dialog }: Notice, pageKey: string) {
  const { confirm } = await showDialog({ ...dialog, showCancel: false })
  if (!confirm || !isPageShown(pageKey)) return
  if (leadsTo === 'back') navigateBackIncludeHome()
  else if (leadsTo) appRouter.navigateTo({ url: routes[leadsTo] })
}

/**
 * Tells an applicant how their application stands, or sends them to sign. It does so once: if it did at each return to
 * the page, nobody could leave. Gives whether it is still asking.
 */
export function useApplicationState(isRecruited: boolean, isSupportChinaums?: boolean) {
  const { data: step, loading } = useLoad(
    isRecruited && isSupportChinaums !== undefined && ((signal) => loadStep(isSupportChinaums, signal)),
    [],
    tellFailure,
  )
  const { key } = usePageInstance()
  const isShown = useIsPageShown()
  const taken = useRef<Step>(undefined)
  useEffect(() => {
    if (!step || !isShown || taken.current === step) return
    taken.current = step
    if (step.signUrl) signHandle(step.signUrl)
    if (step.notice) void tell(step.notice, key)
  }, [step, isShown, key])
  return loading
}
