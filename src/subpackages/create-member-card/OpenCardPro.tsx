import { useState } from 'react'
import { ScrollView, Text, View } from 'react-native'

import { sleep } from '@/common/pure/promises'
import { useAction } from '@/components/hooks/useAction'
import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'
import { getFields } from '@/features/member/profileForm/accountInfo'
import type { Field } from '@/features/member/profileForm/field'
import { FieldInputs } from '@/features/member/profileForm/FieldInputs'
import { validate } from '@/features/member/profileForm/validate'
import { useIsOnTop } from '@/page-shell/useIsOnTop'
import { usePageInstance } from '@/platform/navigation/PageHost'
import { showDialog } from '@/platform/overlays/dialog'
import { Loading } from '@/platform/overlays/sharedLoading'
import { useWindow } from '@/platform/window'
import { loginGoBack } from '@/session/login/loginReturn'
import { getServerMessage } from '@/session/requestErrorHandler'
import { Sensors } from '@/session/tracking/analytics'
import { SensorsEvent } from '@/session/tracking/analyticsVocabulary'
import { getCurrentSubsite } from '@/store/selectors'

import { getPreData } from './getPreData'
import { type CardForm, saveCard, toSensorsInfo } from './saveCard'

/** The form for a member card, with which a new member also registers where the mall wants it so. */
export function OpenCardPro() {
  const look = useLook()
  const { insets } = useWindow()
  const login = getPreData(usePageInstance())
  const isOnTop = useIsOnTop()
  const [fields] = useState(() => getFields(login?.needCoerceCreateCard ? 'openCard' : 'fillInfo'))
  // Not that of the group's first mall, which the field would propose: the card is wanted here.
  const [data, setData] = useState<Partial<CardForm>>(() => ({ subsite: getCurrentSubsite() ?? undefined }))
  /** The fields that the member has been at: only these complain. */
  const [visited, setVisited] = useState<string[]>([])

  const faults = Object.fromEntries(
    fields.map((field) => [field.name, validate(field, data[field.name as keyof CardForm])]),
  )
  const messages = Object.fromEntries(visited.map((name) => [name, faults[name]]))
  const isComplete = Object.values(faults).every((fault) => fault === '')

  const visit = ({ name }: Field) => setVisited((before) => [...before, name])
  const validateAll = () => setVisited(fields.map(({ name }) => name))

  const save = useAction(async () => {
    const infoName = toSensorsInfo(fields, data)
    const tellResult = (ifSuccessRegistinfo: boolean) =>
      Sensors.track(SensorsEvent.RegistReginfo, { infoName, ifSuccessRegistinfo })
    try {
      await saveCard(login, data as CardForm)
      tellResult(true)
      Loading.on('会员信息保存成功~', 2000)
      await sleep(1000)
      if (isOnTop()) await loginGoBack(true)
    } catch (error) {
      const content = getServerMessage(error) || (error as Error).message || '服务端异常'
      await showDialog({ title: '提示', content, showCancel: false })
      tellResult(false)
    }
  })

  return (
    <>
      <ScrollView
        style={look.body}
        bounces={false}
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
      >
        <View style={look.form}>
          <FieldInputs
            fields={fields}
            data={data}
            onChange={(field, value) => setData((before) => ({ ...before, [field.name]: value }))}
            onBlur={visit}
            messages={messages}
          />
        </View>
      </ScrollView>
      <View style={[look.foot, { paddingBottom: insets.bottom }]}>
        <Text style={look.note}>*以上内容提交后，将无法再次修改；如需修改，请联系客服处理</Text>
        {/* A tap on the dimmed button tells what is still missing. */}
        <ThemeButton
          style={[look.submit, !isComplete && look.dimmed]}
          onPress={isComplete ? save.run : validateAll}
        >
          确定
        </ThemeButton>
      </View>
    </>
  )
}

const useLook = createLook({
  body: { flex: 1 },
  form: { margin: 24, paddingLeft: 24, paddingRight: 24, borderRadius: 24, backgroundColor: '#fff' },
  foot: { borderTopLeftRadius: 24, borderTopRightRadius: 24, backgroundColor: '#fff' },
  note: { marginTop: 24, fontSize: 22, lineHeight: 32, textAlign: 'center', color: '#999' },
  submit: { margin: 32, marginTop: 24, marginBottom: 20, height: 88, borderRadius: 44 },
  dimmed: { opacity: 0.5 },
})
