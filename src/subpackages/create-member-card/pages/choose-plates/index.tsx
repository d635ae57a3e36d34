import { useEffect, useEffectEvent, useState } from 'react'
import { ScrollView, Text, View } from 'react-native'

import { useLoad } from '@/components/hooks/useLoad'
import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'
import { LoadFailure } from '@/components/states/LoadFailure'
import { useIsOnTop } from '@/page-shell/useIsOnTop'
import { withBasicTheme } from '@/page-shell/withBasicTheme'
import { usePageInstance } from '@/platform/navigation/PageHost'
import { navigateBack } from '@/platform/navigation/router'
import { useWindow } from '@/platform/window'
import { getStyleLabels, type StyleLabel } from '@/services/member/styleLabel'
import type { PlateChoice } from '@/session/login/registration'

import { PlateItem } from './PlateItem'

/** Asks a new member what they like, before they are registered. */
function ChoosePlatesPage() {
  const look = useLook()
  const { insets } = useWindow()
  const choice = usePageInstance().record as PlateChoice | undefined
  const isOnTop = useIsOnTop()
  const [chosen, setChosen] = useState<StyleLabel[]>([])
  const plates = useLoad(
    choice && (async () => (await getStyleLabels({ subsiteId: choice.subsiteId ?? '' })).data),
  )

  function toggle(plate: StyleLabel, checked: boolean) {
    const others = chosen.filter(({ id }) => id !== plate.id)
    setChosen(checked ? [...others, plate] : others)
  }

  function leave() {
    if (isOnTop()) void navigateBack({ success: () => choice?.callback(chosen) })
  }

  // A browser that loads the page anew has forgotten the registration.
  const leaveForgotten = useEffectEvent(() => !choice && leave())
  useEffect(() => void leaveForgotten(), [])

  return (
    <>
      <Text style={look.tip}>选择您喜欢的风格，我们会为您推荐更合心意的好物</Text>
      <ScrollView style={look.scroll} contentContainerStyle={look.plates}>
        {plates.failed && <LoadFailure error={plates.error} onRetry={plates.reload} />}
        {plates.data?.map((plate) => (
          <PlateItem
            key={plate.id}
            plate={plate}
            checked={chosen.some(({ id }) => id === plate.id)}
            onChange={(checked) => toggle(plate, checked)}
          />
        ))}
      </ScrollView>
      <View style={{ paddingBottom: insets.bottom }}>
        <ThemeButton style={look.button} onPress={leave}>
          {chosen.length ? '选好了' : '跳过'}
        </ThemeButton>
      </View>
    </>
  )
}

const useLook = createLook({
  tip: { marginTop: 16, marginBottom: 24, fontSize: 26, lineHeight: 36, textAlign: 'center', color: '#999' },
  scroll: { flex: 1 },
  plates: { flexDirection: 'row', flexWrap: 'wrap', gap: 24, paddingLeft: 24, paddingRight: 24 },
  button: { height: 88, margin: 32, marginTop: 24, borderRadius: 44 },
})

export default withBasicTheme({ navigatorBar: {} })(ChoosePlatesPage)
