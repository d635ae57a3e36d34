import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { ScrollView, Text, View } from 'react-native'

import { useLoad } from '@/components/hooks/useLoad'
import { useLoadingIndicator } from '@/components/hooks/useLoadingIndicator'
import { ThemeButton } from '@/components/inputs/ThemeButton'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { LoadFailure } from '@/components/states/LoadFailure'
import { useGoBack } from '@/page-shell/useGoBack'
import { withBasicTheme } from '@/page-shell/withBasicTheme'
import { usePageEvents, usePageInstance } from '@/platform/navigation/PageHost'
import { useWindow } from '@/platform/window'
import { getStyleLabels, type StyleLabel } from '@/services/member/styleLabel'
import type { PlateChoice } from '@/session/login/registration'

import { PlateItem } from './PlateItem'

/** Asks a new member what they like, before they are registered. */
function ChoosePlatesPage() {
  const look = useLook()
  const { insets } = useWindow()
  const choice = usePageInstance().record as PlateChoice | undefined
  const goBack = useGoBack()
  const [chosen, setChosen] = useState<StyleLabel[]>([])
  const plates = useLoad(
    choice && (async () => (await getStyleLabels({ subsiteId: choice.subsiteId ?? '' })).data),
  )
  useLoadingIndicator(plates.loading)

  function toggle(plate: StyleLabel, checked: boolean) {
    const others = chosen.filter(({ id }) => id !== plate.id)
    setChosen(checked ? [...others, plate] : others)
  }

  const answer = useRef<StyleLabel[]>(undefined)
  usePageEvents({ unload: () => choice?.callback(answer.current) })
  function confirm() {
    answer.current = chosen
    goBack()
  }

  // A browser that loads the page anew has forgotten the registration.
  const leaveForgotten = useEffectEvent(() => !choice && goBack())
  useEffect(() => void leaveForgotten(), [])

  return (
    <>
      <Text style={look.tip}>选择您喜欢的风格，我们会为您推荐更合心意的好物</Text>
      <ScrollView style={look.scroll} contentContainerStyle={look.plates}>
        {plates.failed && <LoadFailure error={plates.error} onRetry={plates.reload} />}
        {drawRows(plates.data, (plate) => (
          <PlateItem
            key={plate.id}
            plate={plate}
            checked={chosen.some(({ id }) => id === plate.id)}
            onChange={(checked) => toggle(plate, checked)}
          />
        ))}
      </ScrollView>
      <View style={{ paddingBottom: insets.bottom }}>
        <ThemeButton style={look.button} onPress={confirm}>
          {chosen.length ? '选好了' : '跳过'}
        </ThemeButton>
      </View>
    </>
  )
}

const useLook = createLook({
  tip: { marginTop: 16, marginBottom: 24, fontSize: 26, lineHeight: 36, textAlign: 'center', color: '#999' },
  scroll: { flex: 1 },
  plates: { flexDirection: 'row', flexWrap: 'wrap', gap: 24, paddingLeft: 24, paddingRight: 23 },
  button: { height: 88, margin: 32, marginTop: 24, borderRadius: 44 },
})

export default withBasicTheme()(ChoosePlatesPage)
