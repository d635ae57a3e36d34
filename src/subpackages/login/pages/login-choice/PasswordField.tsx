import { Text } from 'react-native'

import { Field } from '@/components/inputs/Field'
import { createLook } from '@/components/look'

interface Props {
  password: string
  onChange: (password: string) => void
  onForget: () => void
  onSubmit: () => void
}

export function PasswordField({ password, onChange, onForget, onSubmit }: Props) {
  const look = useLook()
  return (
    <Field
      label="密码"
      placeholder="输入密码"
      value={password}
      onChangeText={onChange}
      secureTextEntry
      autoComplete="current-password"
      onSubmitEditing={onSubmit}
    >
      <Text role="link" style={look.forgotten} onPress={onForget}>
        忘记密码
      </Text>
    </Field>
  )
}

const useLook = createLook({ forgotten: { paddingLeft: 24, fontSize: 28, lineHeight: 68, color: '#666' } })
