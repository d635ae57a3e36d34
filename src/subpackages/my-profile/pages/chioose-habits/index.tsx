import { useState } from 'react'
import { Pressable, Text, View } from 'react-native'

import { hexToRgba } from '@/common/pure/colors'
import { useAction } from '@/components/hooks/useAction'
import { useLoad } from '@/components/hooks/useLoad'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { useTouchArea } from '@/components/hooks/useTouchArea'
import { ThemeButton } from '@/components/inputs/ThemeButton'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { LoadFailure } from '@/components/states/LoadFailure'
import { Skeleton } from '@/components/states/Skeleton'
import type { HabitsRequest } from '@/features/member/profileForm/inputs/FieldInputArryOrefHabit'
import { BeginAt } from '@/page-shell/BeginAt'
import { useLoginNeeded } from '@/page-shell/useLoginNeeded'
import { navigateBackIncludeHome } from '@/platform/navigation/appRouter'
import { usePageInstance } from '@/platform/navigation/PageHost'
import { useWindow } from '@/platform/window'
import { getHobbies, type Hobby } from '@/services/member/memberAccount'

import { ScrollViewFlex } from '../../ScrollViewFlex'
import { settingsPage } from '../../settingsPage'

const loadGroups = async () => (await getHobbies()).data.filter(({ hobbies }) => hobbies?.length)

/** A browser that loads the page anew has forgotten the form that would get the habits. */
function ChooseHabitsPage() {
  const request = usePageInstance().record as HabitsRequest | undefined
  if (request) return <ChooseHabits request={request} />
  return <BeginAt url="/subpackages/my-profile/pages/my-profile-editor/index" />
}

/** The member picks their habits, and the form that has asked gets them at "确定". */
function ChooseHabits({ request }: { request: HabitsRequest }) {
  const look = useLook()
  const { insets } = useWindow()
  const [chosen, setChosen] = useState(request.value ?? [])
  const groups = useLoad(useLoginNeeded() && loadGroups)

  const isChosen = (hobby: Hobby) => chosen.some(({ id }) => id === hobby.id)
  const toggle = ({ id, name }: Hobby) =>
    setChosen(isChosen({ id, name }) ? chosen.filter((other) => other.id !== id) : [...chosen, { id, name }])
  const confirm = useAction(() => {
    request.callback(chosen)
    navigateBackIncludeHome()
  })

  if (groups.failed) return <LoadFailure error={groups.error} onRetry={groups.reload} />
  if (!groups.data) return <Skeleton loading={groups.loading} row={12} />
  return (
    <>
      <ScrollViewFlex style={look.body}>
        {groups.data.length === 0 && <Text style={look.none}>暂无可选的爱好</Text>}
        {drawRows(groups.data, ({ id, name, hobbies }) => (
          <View key={id}>
            <Text role="heading" numberOfLines={1} style={look.title}>
              {name}
            </Text>
            <View style={look.options}>
              {drawRows(hobbies, (hobby) => (
                <Habit
                  key={hobby.id}
                  name={hobby.name}
                  isChosen={isChosen(hobby)}
                  onPress={() => toggle(hobby)}
                />
              ))}
            </View>
          </View>
        ))}
      </ScrollViewFlex>
      <View style={{ paddingBottom: insets.bottom }}>
        <ThemeButton style={look.button} onPress={confirm.run}>
          确定
        </ThemeButton>
      </View>
    </>
  )
}

function Habit({ name, isChosen, onPress }: { name: string | null; isChosen: boolean; onPress: () => void }) {
  const look = useLook()
  const { primary: color } = useThemeTones()
  return (
    <Pressable
      role="checkbox"
      aria-checked={isChosen}
      {...useTouchArea()}
      style={[look.option, isChosen && { borderColor: color, backgroundColor: hexToRgba(color, 0.08) }]}
      onPress={onPress}
    >
      <Text numberOfLines={1} style={[look.name, isChosen && { color }]}>
        {name}
      </Text>
    </Pressable>
  )
}

const useLook = createLook({
  body: { paddingHorizontal: 32, paddingBottom: 32 },
  none: { marginTop: 240, fontSize: 28, textAlign: 'center', color: '#767676' },
  title: { fontSize: 32, lineHeight: 124, fontWeight: '500', color: '#111' },
  options: { flexDirection: 'row', flexWrap: 'wrap', gap: 20 },
  option: {
    maxWidth: '100%',
    height: 64,
    justifyContent: 'center',
    paddingHorizontal: 36,
    borderWidth: 1,
    borderRadius: 32,
    borderColor: '#ccc',
  },
  name: { fontSize: 26, color: '#666' },
  button: { height: 88, marginHorizontal: 32, marginVertical: 20, borderRadius: 44 },
})

export default settingsPage(ChooseHabitsPage)
