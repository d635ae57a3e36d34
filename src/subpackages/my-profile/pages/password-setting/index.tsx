import { View } from 'react-native'

import { useLoad } from '@/components/hooks/useLoad'
import { LoadFailure } from '@/components/states/LoadFailure'
import { Skeleton } from '@/components/states/Skeleton'
import { configuredPage } from '@/links/webPage'
import { Disabled } from '@/page-shell/disabled'
import { useLoginNeeded } from '@/page-shell/useLoginNeeded'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { withBasicTheme } from '@/page-shell/withBasicTheme'
import { appRouter } from '@/platform/navigation/appRouter'
import { pageUrl } from '@/platform/navigation/url'
import { getPasswordModifiablePaymentModes } from '@/services/payment/payment'
import { passwordOf } from '@/session/login/findPassword'
import { savePasswordModifiablePaymentModes } from '@/session/member/profile'
import { dispatch, useStore } from '@/store/store'

import { ProfileCell } from '../../ProfileCell'

async function load(signal: AbortSignal) {
  const { data } = await getPasswordModifiablePaymentModes()
  if (!signal.aborted) dispatch(savePasswordModifiablePaymentModes(data))
}

/** The payment passwords that the member can set. */
function PasswordSetting() {
  const modes = useStore((state) => state.profile.passwordModifiablePaymentModes)
  const isLoggedIn = useLoginNeeded()
  const { loading, failed, error, reload } = useLoad(isLoggedIn && !modes && load)
  const names = new Map(
    modes?.map(passwordOf).map(({ paymentMode, paymentModeName = '' }) => [paymentMode, paymentModeName]),
  )

  function open(paymentMode: string, name: string) {
    const query = { paymentMode, paymentModeName: name, from: 'my-profile' }
    appRouter.navigateTo(
      configuredPage(pageUrl('/subpackages/my-profile/pages/sms-verification/index', query)),
    )
  }

  if (failed) return <LoadFailure error={error} onRetry={reload} />
  if (!modes) return <Skeleton loading={loading} row={6} />
  return (
    <View>
      {Array.from(names, ([paymentMode, name]) => (
        <ProfileCell
          key={paymentMode}
          title={name}
          icon="set-pay-password"
          onClick={() => open(paymentMode, name)}
        />
      ))}
    </View>
  )
}

export default withBasicPage([Disabled.Share])(
  withBasicTheme({ page: { enableBackgroundImage: true }, support: false })(PasswordSetting),
)
