import { useState } from 'react'
import { ScrollView, Text, View } from 'react-native'

import { AgreementType } from '@/common/enums/member'
import { useCountdown } from '@/components/hooks/useCountdown'
import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'
import { RichTextPlus } from '@/components/richText/RichTextPlus'
import { AgreementLink } from '@/features/member/AgreementLink'
import { Disabled } from '@/page-shell/disabled'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { withBasicTheme } from '@/page-shell/withBasicTheme'
import { backWithParams } from '@/platform/navigation/backParams'
import { usePageInstance } from '@/platform/navigation/PageHost'
import { useWindow } from '@/platform/window'
import { captureException } from '@/services/errorReporter'
import { getAgreements } from '@/services/member/agreement'
import { acceptAgreements } from '@/session/member/agreementVersion'
import { requestErrorHandler } from '@/session/requestErrorHandler'

import { useAgreement } from '../../useAgreement'
import { getAgreementHtml } from './getAgreementHtml'

/** Seconds that the terms stay on the screen before they can be agreed to. */
const READING_TIME = 5

/** Asks the member to agree to terms that have changed. */
function Agreement() {
  const look = useLook()
  const { insets } = useWindow()
  const { type } = usePageInstance().params
  const { left = READING_TIME, start } = useCountdown(READING_TIME)
  const html = useAgreement(
    async () => {
      const agreement = getAgreementHtml((await getAgreements()).data, type === 'update')
      start()
      return agreement
    },
    (error) => requestErrorHandler(error, '接口错误'),
  )
  const [isSaving, setSaving] = useState(false)

  async function agree() {
    setSaving(true)
    try {
      await acceptAgreements()
      backWithParams({ data: { agreementChecked: true } })
    } catch (error) {
      captureException(error)
      setSaving(false)
    }
  }

  return (
    <>
      <ScrollView style={look.scroll} contentContainerStyle={look.text}>
        <RichTextPlus nodes={html} space="nbsp" />
      </ScrollView>
      <View style={[look.footer, { paddingBottom: insets.bottom }]}>
        <Text style={look.hint}>
          请完整阅读
          <AgreementLink type={AgreementType.User}>《用户协议》</AgreementLink>和
          <AgreementLink type={AgreementType.Privacy}>《隐私政策》</AgreementLink>
        </Text>
        <ThemeButton disabled={left > 0 || isSaving} style={look.button} onPress={agree}>
          {left > 0 ? `同意${left}s` : '同意'}
        </ThemeButton>
      </View>
    </>
  )
}

const useLook = createLook({
  scroll: { flex: 1 },
  text: { padding: 32 },
  footer: {
    paddingLeft: 40,
    paddingRight: 40,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: '#fff',
    boxShadow: '0 -2px 12px rgba(0, 0, 0, 0.08)',
  },
  hint: { marginTop: 32, marginBottom: 24, fontSize: 26, lineHeight: 36, textAlign: 'center', color: '#333' },
  button: { height: 88, marginBottom: 32, borderRadius: 44 },
})

export default withBasicPage([Disabled.PullDownRefresh, Disabled.ReachBottom])(
  withBasicTheme({ navigatorBar: {}, page: { disableScroll: true } })(Agreement),
)
