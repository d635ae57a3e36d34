import { sleep } from '@/common/pure/promises'
import { useAction } from '@/components/hooks/useAction'
import { useIsLoggedIn } from '@/components/hooks/useIsLoggedIn'
import { ProfileForm } from '@/features/member/profileForm/ProfileForm'
import { Resource } from '@/features/member/profileForm/Resource'
import { useProfileForm } from '@/features/member/profileForm/useProfileForm'
import { usePageInstance } from '@/platform/navigation/PageHost'
import { useHeldPage } from '@/platform/navigation/useHeldPage'
import { showDialog } from '@/platform/overlays/dialog'
import { Loading } from '@/platform/overlays/sharedLoading'
import { captureException } from '@/services/errorReporter'
import { loginGoBack, type OpenCardLogin } from '@/session/login/loginReturn'
import { getFailureText } from '@/session/requestErrorHandler'
import { Sensors } from '@/session/tracking/analytics'
import { SensorsEvent } from '@/session/tracking/analyticsVocabulary'
import { getCurrentSubsite } from '@/store/selectors'

import { type CardForm, saveCard, toSensorsInfo } from './saveCard'

/** The form for a member card, with which a new member also registers where the mall wants it so. */
export function OpenCardPro() {
  const login = usePageInstance().record as OpenCardLogin | undefined
  // Who leaves the card for later has logged in all the same, and goes on to where the login was to lead.
  const leave = () => loginGoBack(true)
  useHeldPage(useIsLoggedIn(), () => void leave().catch(captureException))
  const form = useProfileForm({
    fields: Resource.getFields('AccountInfo', login?.needCoerceCreateCard ? 'openCard' : 'fillInfo'),
    // Not that of the group's first mall, which the field would propose: the card is wanted here.
    values: { subsite: getCurrentSubsite() ?? undefined },
  })
  const { fields, data } = form

  const save = useAction(async () => {
    const infoName = toSensorsInfo(fields, data)
    const tellResult = (ifSuccessRegistinfo: boolean) =>
      Sensors.track(SensorsEvent.RegistReginfo, { infoName, ifSuccessRegistinfo })
    try {
      if (!(await saveCard(login, data as CardForm))) return undefined
      tellResult(true)
      return async () => {
        Loading.on('会员信息保存成功~', 2000)
        await sleep(1000)
        return leave
      }
    } catch (error) {
      captureException(error)
      const content = getFailureText(error, '服务端异常')
      if (content) form.refuse(content)
      return async () => {
        if (content) await showDialog({ title: '提示', content, showCancel: false })
        tellResult(false)
      }
    }
  })

  return <ProfileForm form={form} onSubmit={save.run} onIncomplete={form.validateAll} />
}
