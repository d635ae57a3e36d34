import { useState } from 'react'
import { Text, View } from 'react-native'

import { AgreementType } from '@/common/enums/member'
import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'
import { Image } from '@/components/pictures/Image'
import { AgreementLink } from '@/features/member/AgreementLink'
import { ScrollArea } from '@/platform/scrolling/ScrollArea'

const terms = [
  '1.为给您提供发布服务，我们可能会申请手 机存储权限、摄像头权限、麦克风权限',
  '2.为了基于您所在的位置向您推荐内容，我们可能会申请您的位置权限',
  '3.我们会努力采取各种安全技术保护您的个人信息，未经您同意，我们不会从第三方获取、共享或对外提供您的信息。',
  '4.您还可以访问、更正、删除您的个人信息，我们也将提供投诉方式。',
]

const exitHint = [
  '1.尊敬的用户，您的信息仅用于为您提供服务，我们会坚决保障您的隐私信息安全，具体细节也可以查看协议 详情。',
  '2.如果您仍不同意本隐私协议，很遗憾我们将无法继续为您提供服务。',
]

interface Props {
  onAccept: () => void
  /** The member has refused a second time, knowing that the app ends. */
  onDeny: () => void
}

/** Outlives the dialog, which goes while the member reads the full terms. */
let hasRefused = false

export function PrivacyPermission({ onAccept, onDeny }: Props) {
  const look = useLook()
  const [isLastChance, setIsLastChance] = useState(hasRefused)

  function refuse() {
    if (isLastChance) onDeny()
    hasRefused = true
    setIsLastChance(true)
  }

  return (
    <>
      <Image source={require('../../assets/splash.png')} contentFit="contain" style={look.picture} />
      <View style={look.dialog}>
        <Text role="heading" style={look.title}>
          隐私协议提示
        </Text>
        <ScrollArea style={look.terms} contentContainerStyle={look.texts}>
          {(isLastChance ? exitHint : terms).map((paragraph) => (
            <Text key={paragraph} style={look.text}>
              {paragraph}
            </Text>
          ))}
          <Text style={look.text}>
            您可以阅读完整版
            <AgreementLink type={AgreementType.Privacy}>隐私协议</AgreementLink>和
            <AgreementLink type={AgreementType.User}>用户政策</AgreementLink>
          </Text>
        </ScrollArea>
        <View style={look.buttons}>
          <ThemeButton type="default" style={look.button} onPress={refuse}>
            {isLastChance ? '拒绝并退出' : '拒绝'}
          </ThemeButton>
          <ThemeButton type="primary" style={look.button} onPress={onAccept}>
            {isLastChance ? '同意并继续' : '同意'}
          </ThemeButton>
        </View>
      </View>
    </>
  )
}

const useLook = createLook({
  // On a low screen, the picture gives way before the terms do.
  picture: { alignSelf: 'center', width: 200, height: 200, flexShrink: 1000, marginBottom: 32 },
  dialog: {
    width: 600,
    flexShrink: 1,
    padding: 32,
    paddingTop: 40,
    gap: 16,
    borderRadius: 24,
    backgroundColor: '#fff',
  },
  title: {
    marginBottom: 8,
    fontSize: 34,
    lineHeight: 48,
    fontWeight: '600',
    textAlign: 'center',
    color: '#333',
  },
  terms: { flexGrow: 0 },
  texts: { gap: 16 },
  text: { fontSize: 26, lineHeight: 42, color: '#666' },
  buttons: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 24 },
  button: { width: 252, height: 80 },
})
