import { Pressable, Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { BackgroundImage } from '@/components/pictures/BackgroundImage'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { RichTextPlus } from '@/components/richText/RichTextPlus'
import type { LuckyRedPackage } from '@/services/games/luckyRedPackage'
import { navigateToLoginByTenant } from '@/session/login/loginPage'
import { getImageUrlByGlobal } from '@/store/theme'

/** What a visitor sees of a red package. */
export function LoginPanel({ activity }: { activity: LuckyRedPackage }) {
  const look = useLook()
  const show = activity.luckyRedPackagePageShowVo
  return (
    <View style={[look.panel, { backgroundColor: show?.activityRuleBackgroundColor || '#FF3431' }]}>
      <ImagePlus
        src={show?.activityPageBottomPicture?.url || getImageUrlByGlobal('lucky-red-package/login-bg1.png')}
        mode="widthFix"
        style={look.background}
      />
      <Pressable role="button" style={look.button} onPress={() => navigateToLoginByTenant()}>
        <BackgroundImage
          src={show?.activityPageButtonPicture?.url || getImageUrlByGlobal('lucky-red-package/login-btn.png')}
          resizeMode="stretch"
        />
        <Text style={look.label}>一键登录领取</Text>
      </Pressable>
      <View style={look.rules}>
        <View style={look.heading}>
          <View style={look.ornament} />
          <Text role="heading" style={look.title}>
            活动规则
          </Text>
          <View style={look.ornament} />
        </View>
        {!!activity.description && <RichTextPlus nodes={activity.description} space="nbsp" />}
      </View>
    </View>
  )
}

const useLook = createLook({
  panel: { flexGrow: 1, paddingTop: 720, paddingBottom: 64, alignItems: 'center', overflow: 'hidden' },
  background: { position: 'absolute', top: 0, width: 750 },
  button: { width: 520, height: 96, alignItems: 'center', justifyContent: 'center' },
  label: { fontSize: 34, fontWeight: 700, color: '#8c2417' },
  rules: {
    width: 686,
    minHeight: 280,
    marginTop: 64,
    padding: 32,
    borderWidth: 8,
    borderRadius: 24,
    borderColor: '#f7c25c',
    backgroundColor: '#fffaf0',
  },
  heading: {
    marginBottom: 16,
    gap: 24,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  ornament: { width: 14, height: 14, transform: [{ rotate: '45deg' }], backgroundColor: '#ee9a3a' },
  title: { fontSize: 32, fontWeight: 700, color: '#b8372b' },
})
