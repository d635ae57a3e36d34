import { useState } from 'react'
import { ScrollView, Text, View } from 'react-native'

import { AgreementType } from '@/common/enums/member'
import { useAction } from '@/components/hooks/useAction'
import { useDeadline } from '@/components/hooks/useDeadline'
import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'
import { RichTextPlus } from '@/components/richText/RichTextPlus'
import { LoadFailure } from '@/components/states/LoadFailure'
import { AgreementLink } from '@/features/member/AgreementLink'
import { useAgreement } from '@/features/member/agreements/useAgreement'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { withBasicTheme } from '@/page-shell/withBasicTheme'
import { backWithParams } from '@/platform/navigation/backParams'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import { useWindow } from '@/platform/window'
import { getAgreements } from '@/services/member/agreement'
import { acceptAgreements } from '@/session/member/agreementVersion'

import { getAgreementHtml } from './getAgreementHtml'

/** Seconds that the terms stay on the screen before they can be agreed to. */
const READING_TIME = 5

/** Asks the member to agree to terms that have changed. */
function Agreement() {
  const look = useLook()
  const { insets } = useWindow()
  const { type } = usePageQuery()
  const [readBy, setReadBy] = useState<number>()
  const terms = useAgreement(async () => {
    const agreement = getAgreementHtml((await getAgreements()).data, type === 'update')
    setReadBy(Date.now() + READING_TIME * 1000)
    return agreement
  })

  return (
    <>
      <ScrollView style={look.scroll} contentContainerStyle={look.text}>
        {terms.failed && <LoadFailure error={terms.error} onRetry={terms.reload} />}
        <RichTextPlus nodes={terms.data} space="nbsp" />
      </ScrollView>
      <View style={[look.footer, { paddingBottom: insets.bottom }]}>
        <Text style={look.hint}>
          请完整阅读
          <AgreementLink type={AgreementType.User}>《用户协议》</AgreementLink>和
          <AgreementLink type={AgreementType.Privacy}>《隐私政策》</AgreementLink>
        </Text>
        <AgreeButton readBy={readBy} />
      </View>
    </>
  )
}

/** Without a moment, the terms are not on the screen yet. */
function AgreeButton({ readBy }: { readBy?: number }) {
  const look = useLook()
  const timeLeft = useDeadline(readBy)
  const left = readBy === undefined ? READING_TIME : timeLeft / 1000
  const agree = useAction(async () => {
    await acceptAgreements()
    return () => backWithParams({ data: { agreementChecked: true } })
  })
  return (
    <ThemeButton disabled={left > 0 || agree.running} style={look.button} onPress={agree.run}>
      {left > 0 ? `同意${left}s` : '同意'}
    </ThemeButton>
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

export default withBasicPage()(withBasicTheme({ navigatorBar: {}, page: { disableScroll: true } })(Agreement))
