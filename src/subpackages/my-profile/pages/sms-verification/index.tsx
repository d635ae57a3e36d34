import { useLayoutEffect } from 'react'

import { Disabled } from '@/page-shell/disabled'
import { usePageFrame } from '@/page-shell/themedPage'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { withBasicTheme } from '@/page-shell/withBasicTheme'
import { usePageQuery } from '@/platform/navigation/usePageQuery'

import { getPurpose } from './purposes'
import { SmsVerification } from './SmsVerification'

/** Stands before everything that only the holder of the member's mobile number may do. */
function SmsVerificationPage() {
  const { type, mobile } = usePageQuery()
  const { setNavigationBarProps } = usePageFrame()
  useLayoutEffect(
    () => setNavigationBarProps({ title: getPurpose(type).title }),
    [setNavigationBarProps, type],
  )
  return <SmsVerification type={type} mobile={mobile} />
}

export default withBasicPage([Disabled.Share])(
  withBasicTheme({ navigatorBar: {}, page: { enableBackgroundImage: true } })(SmsVerificationPage),
)
