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
import { exitApp } from '@/platform/exitApp'
import { navigateBackIncludeHome } from '@/platform/navigation/appRouter'
import { backWithParams } from '@/platform/navigation/backParams'
import { getCurrentPages } from '@/platform/navigation/router'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import { showDialog } from '@/platform/overlays/dialog'
import { useWindow } from '@/platform/window'
import { getAgreements } from '@/services/member/agreement'
import { acceptAgreements } from '@/session/member/agreementVersion'

import { getAgreementHtml } from './getAgreementHtml'

declare module '@/platform/navigation/pageQueries' {
  interface PageQueries {
    '/subpackages/login/pages/clause/index': { type?: 'update' }
  }
}

/** Seconds that the terms stay on the screen before they can be agreed to. */
const READING_TIME = 5

/** Asks the member to agree to terms that have changed. */
function Agreement() {
  const look = useLook()
  const { insets } = useWindow()
  const { type } = usePageQuery<'/subpackages/login/pages/clause/index'>()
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
        <Answers readBy={readBy} canRefuse={type === 'update'} />
      </View>
    </>
  )
}

interface Props {
  /** Without a moment, the terms are not on the screen yet. */
  readBy?: number
  canRefuse: boolean
}

function Answers({ readBy, canRefuse }: Props) {
  const look = useLook()
  const timeLeft = useDeadline(readBy)
  const left = readBy === undefined ? READING_TIME : timeLeft / 1000
  const agree = useAction(async () => {
    await acceptAgreements()
    return () => {
      if (getCurrentPages().length > 1) backWithParams({ data: { agreementChecked: true } })
      else navigateBackIncludeHome()
    }
  })
  const refuse = useAction(async () => {
    const content = '如您确认不同意本次更新，很遗憾我们将无法继续为您提供服务'
    if ((await showDialog({ content, cancelColor: '#999999' })).confirm) exitApp()
  })
  return (
    <View style={look.buttons}>
      {canRefuse && (
        <ThemeButton type="default" disabled={agree.running} style={look.button} onPress={refuse.run}>
          不同意
        </ThemeButton>
      )}
      <ThemeButton disabled={left > 0 || agree.running} style={look.button} onPress={agree.run}>
        {left > 0 ? `同意${left}s` : '同意'}
      </ThemeButton>
    </View>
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
  buttons: { flexDirection: 'row', gap: 24, marginBottom: 32 },
  button: { flex: 1, height: 88, borderRadius: 44 },
})

export default withBasicPage()(Agreement)
