import { Pressable, Text, View } from 'react-native'

import { AgreementType } from '@/common/enums/member'
import { SafeAreaFooter } from '@/components/bars/SafeAreaFooter'
import { useAction } from '@/components/hooks/useAction'
import { useLoad } from '@/components/hooks/useLoad'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { checkUpdate } from '@/features/mall/update/checkUpdate'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { withBasicTheme } from '@/page-shell/withBasicTheme'
import { device } from '@/platform/device/device'
import { appRouter } from '@/platform/navigation/appRouter'
import { pageUrl } from '@/platform/navigation/url'
import { getHotUpdateLabel } from '@/platform/partners/hotUpdate'
import { captureException } from '@/services/errorReporter'
import { getSessionAuthorizeLogo } from '@/services/member/passport'
import { useStore } from '@/store/store'
import { getImageUrlByGlobal } from '@/store/theme'

import { BeiAn } from './BeiAn'

const openPrivacyPolicy = () =>
  appRouter.navigateTo({
    url: pageUrl('/subpackages/login/pages/agreement/index', { title: AgreementType.Privacy }),
  })

/** Whose app this is, and which version. */
function AboutPage() {
  const look = useLook()
  const name = useStore((state) => state.tenant.entity?.name)
  const logo = useLoad(async () => (await getSessionAuthorizeLogo()).data.logoUrl).data
  const tag = useLoad(getHotUpdateLabel).data ?? ''
  const onCheckUpdate = useAction(checkUpdate, captureException)
  return (
    <>
      <View style={look.content}>
        {logo ? <ImagePlus src={logo} mode="aspectFit" style={look.logo} /> : <View style={look.logo} />}
        <Text role="heading" style={look.name}>
          {name}
        </Text>
        <Text style={look.version}>{`Version ${device.appVersion} ${tag}`}</Text>
        <View style={look.rows}>
          <Row label="隐私政策" onPress={openPrivacyPolicy} />
          <Row label="检查更新" onPress={() => void onCheckUpdate.run()} />
        </View>
      </View>
      <SafeAreaFooter>
        <BeiAn />
      </SafeAreaFooter>
    </>
  )
}

function Row({ label, onPress }: { label: string; onPress: () => void }) {
  const look = useLook()
  return (
    <Pressable role="button" style={look.row} onPress={onPress}>
      <Text style={look.label}>{label}</Text>
      <ImagePlus src={getImageUrlByGlobal('icon-arrow-right.png')} style={look.arrow} />
    </Pressable>
  )
}

const useLook = createLook({
  content: { flex: 1, paddingHorizontal: 48 },
  logo: { alignSelf: 'center', width: 116, height: 116, marginTop: 96 },
  name: { marginTop: 32, fontSize: 36, fontWeight: 'bold', color: '#000', textAlign: 'center' },
  version: { marginTop: 12, fontSize: 28, color: '#666', textAlign: 'center' },
  rows: { marginTop: 72, borderTopWidth: 1, borderColor: '#e3e3e3' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 100,
    borderBottomWidth: 1,
    borderColor: '#e3e3e3',
  },
  label: { fontSize: 28, color: '#000' },
  arrow: { width: 20, height: 30 },
})

export default withBasicPage()(withBasicTheme({ page: { enableBackgroundImage: true } })(AboutPage))
