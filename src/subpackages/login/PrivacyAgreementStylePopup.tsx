import { useState } from 'react'
import { Pressable, ScrollView, Text, View } from 'react-native'

import { useThemeTones } from '@/components/hooks/useThemeTones'
import { ThemeButton } from '@/components/inputs/ThemeButton'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { OverlayPopup } from '@/components/overlays/OverlayPopup'
import { Image } from '@/components/pictures/Image'
import { appRouter } from '@/platform/navigation/appRouter'
import { pageUrl } from '@/platform/navigation/url'
import type { SettingAgreement } from '@/store/slices/systemConfig'
import { useStore } from '@/store/store'
import { getImageUrlByGlobal } from '@/store/theme'

interface Props {
  isPopupOpened: boolean
  onClose: () => void
  /** The member has agreed to everything. */
  onChangeChecked: () => void
}

/**
 * Asks for the consent to each agreement that the mall has configured. While the member reads one, the popup is out
 * of sight with its page; closing it keeps the ticks too.
 */
export function PrivacyAgreementStylePopup({ isPopupOpened, onClose, onChangeChecked }: Props) {
  const look = useLook()
  const setting = useStore((state) => state.systemConfig.commonSetting?.privacyAgreement)
  const agreements = setting?.agreements ?? []
  const [listChecked, setListChecked] = useState<number[]>([])
  const [agreementChecked, setAgreementChecked] = useState(false)

  function toggle(position: number) {
    const others = listChecked.filter((other) => other !== position)
    const next = others.length < listChecked.length ? others : [...listChecked, position]
    setListChecked(next)
    setAgreementChecked(next.length === agreements.length)
  }

  function toggleAll() {
    setListChecked(agreementChecked ? [] : [...agreements.keys()])
    setAgreementChecked(!agreementChecked)
  }

  function confirm() {
    onChangeChecked()
    onClose()
  }

  return (
    <OverlayPopup
      isOpened={isPopupOpened}
      overlayStyle="model"
      actionSheetTitle="协议"
      onClose={onClose}
      onOverlayClick={onClose}
    >
      <View style={look.box}>
        <ScrollView style={look.scroll} contentContainerStyle={look.list}>
          {!!setting?.headerContent && <Text style={look.text}>{setting.headerContent}</Text>}
          {drawRows(agreements, (agreement, position) => (
            <View key={agreement.id} style={look.row}>
              <Tick
                label={`同意${agreement.name ?? agreement.agreementPrefix ?? ''}`}
                checked={listChecked.includes(position)}
                onPress={() => toggle(position)}
              />
              <AgreementText {...agreement} />
            </View>
          ))}
        </ScrollView>
        <View style={look.foot}>
          <Tick label="全部勾选" checked={agreementChecked} onPress={toggleAll}>
            全部勾选
          </Tick>
          <ThemeButton disabled={!agreementChecked} style={look.button} onPress={confirm}>
            确认
          </ThemeButton>
        </View>
      </View>
    </OverlayPopup>
  )
}

function AgreementText({ id, name, agreementPrefix, agreementSuffix }: SettingAgreement) {
  const look = useLook()
  const { primary } = useThemeTones()
  const read = () =>
    appRouter.navigateTo({ url: pageUrl('/subpackages/login/pages/privacy-agreement/index', { id }) })
  return (
    <Text style={[look.text, look.agreement]}>
      {agreementPrefix}
      {!!name && <Text role="link" style={{ color: primary }} onPress={read}>{`《${name}》`}</Text>}
      {agreementSuffix}
    </Text>
  )
}

interface TickProps {
  label: string
  checked: boolean
  onPress: () => void
  children?: string
}

function Tick({ label, checked, onPress, children }: TickProps) {
  const look = useLook()
  const { primary } = useThemeTones()
  return (
    <Pressable
      role="checkbox"
      aria-label={label}
      aria-checked={checked}
      hitSlop={10}
      style={look.tick}
      onPress={onPress}
    >
      <Image
        source={getImageUrlByGlobal('theme/check_circle_outline.png')}
        tintColor={checked ? primary : '#d0d0d0'}
        style={look.mark}
      />
      {!!children && <Text style={look.text}>{children}</Text>}
    </Pressable>
  )
}

const useLook = createLook({
  box: { width: 610, flexShrink: 1, borderRadius: 24, overflow: 'hidden', backgroundColor: '#fff' },
  scroll: { minHeight: 100, maxHeight: 848 },
  list: { padding: 40, paddingBottom: 16 },
  text: { fontSize: 28, lineHeight: 44, color: '#333' },
  row: { flexDirection: 'row', marginTop: 24 },
  agreement: { flex: 1 },
  tick: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', minHeight: 44 },
  mark: { width: 32, height: 32, marginRight: 16 },
  foot: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', padding: 40 },
  button: { width: 240, height: 80, borderRadius: 40 },
})
