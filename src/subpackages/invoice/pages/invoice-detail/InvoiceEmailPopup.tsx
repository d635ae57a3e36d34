import { useState } from 'react'
import { View } from 'react-native'

import { validateEmail } from '@/common/pure/validators'
import { useAction } from '@/components/hooks/useAction'
import { Field } from '@/components/inputs/Field'
import { createLook } from '@/components/look'
import { BottomSheet } from '@/components/overlays/BottomSheet'
import { showLoadingWhile } from '@/platform/overlays/loading'
import { showToast } from '@/platform/overlays/toast'
import type { Id } from '@/services/client'
import { postInvoiceFrontSent } from '@/services/invoices/memberInvoice'
import { requestErrorHandler } from '@/session/requestErrorHandler'

import { BarButton, ButtonBar } from '../../ButtonBar'
import { tell } from '../../form/tell'

interface Props {
  visible: boolean
  id: Id
  onClose: () => void
}

/** Has an issued invoice sent to an address, which stays for the next opening. */
export function InvoiceEmailPopup({ visible, id, onClose }: Props) {
  const look = useLook()
  const [email, setEmail] = useState('')
  const send = useAction(
    async () => {
      if (!email) return
      if (!validateEmail(email)) return tell('请填写正确邮箱')
      const { status } = await showLoadingWhile({ title: '正在加载', mask: true }, () =>
        postInvoiceFrontSent({ id, sendMethods: [{ address: email, channel: 'EMAIL' }] }),
      )
      if (status !== 200) return
      showToast({ title: '发送成功' })
      onClose()
    },
    (error) => requestErrorHandler(error, '发送失败', tell),
  )
  return (
    <BottomSheet title="请确认邮箱地址" visible={visible} enableThemeBackground onLeave={onClose}>
      <View style={look.field}>
        <Field
          label="邮箱地址"
          placeholder="请输入用来接收电子发票邮件"
          inputMode="email"
          autoCapitalize="none"
          editable={visible}
          value={email}
          onChangeText={setEmail}
        />
      </View>
      <ButtonBar>
        <BarButton type="default" onPress={onClose}>
          取消
        </BarButton>
        <BarButton dimmed={!email} onPress={send.run}>
          确定
        </BarButton>
      </ButtonBar>
    </BottomSheet>
  )
}

const useLook = createLook({ field: { paddingHorizontal: 32, paddingBottom: 64 } })
