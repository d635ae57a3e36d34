import { Pressable, Text, View } from 'react-native'

import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { BackgroundImage } from '@/components/pictures/BackgroundImage'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { OperatorType } from '@/links/dispatcher'
import { navigateToNamed } from '@/links/navigateToNamed'
import { Sensors } from '@/session/tracking/analytics'
import { SensorsEvent } from '@/session/tracking/analyticsVocabulary'
import { describeSubsite } from '@/store/selectors'
import { getImageUrlByGlobal } from '@/store/theme'

const shortcuts = [
  {
    key: 'calendar',
    title: '活动日历',
    description: '查看活动日历',
    target: 'member.mallActivityCalendar',
    ground: 'mall-activity/activity-calendar-bg.png',
    wideGround: 'mall-activity/activity-bg-mime-log.png',
    icon: 'simplicity-calendar.png',
  },
  {
    key: 'my-activity',
    title: '我的活动',
    description: '查看我的报名活动',
    target: 'member.mallActivityOrderList',
    ground: 'mall-activity/activity-calendar-bg-mime.png',
    wideGround: 'mall-activity/activity-calendar-bg-log.png',
    icon: 'simplicity-activity.png',
  },
]

type Shortcut = (typeof shortcuts)[number]

interface Props {
  /** "MallActivityList" shows only the cards that `controller` names. */
  type?: string
  controller?: string[] | null
}

function follow({ target, title }: Shortcut) {
  void navigateToNamed(OperatorType.Navigate, { target })
  Sensors.track(SensorsEvent.ActivitiesServiceClick, {
    user_orgname: describeSubsite().name,
    activities_func_type: title,
    activities_name: '',
  })
}

/** The cards that lead to the calendar and to the member's own activities. */
export function ActivityCalendar({ type, controller }: Props) {
  const look = useLook()
  const shown = shortcuts.filter(({ key }) => type !== 'MallActivityList' || controller?.includes(key))
  if (shown.length === 0) return null
  return (
    <View style={look.cards}>
      {shown.map((shortcut) => (
        <Card key={shortcut.key} shortcut={shortcut} isAlone={shown.length === 1} />
      ))}
    </View>
  )
}

function Card({ shortcut, isAlone }: { shortcut: Shortcut; isAlone: boolean }) {
  const look = useLook()
  const { isSimple } = useThemeTones()
  const { title, description, ground, wideGround, icon } = shortcut
  return (
    <Pressable role="link" style={[look.card, isAlone && look.alone]} onPress={() => follow(shortcut)}>
      {isSimple ? (
        <>
          <Text style={look.title}>{title}</Text>
          <ImagePlus src={getImageUrlByGlobal(icon)} style={look.icon} />
        </>
      ) : (
        <>
          <BackgroundImage src={getImageUrlByGlobal(isAlone ? wideGround : ground)} />
          <View style={look.heading}>
            <Text style={look.title}>{title}</Text>
            <ImagePlus
              src={getImageUrlByGlobal('mall-activity/activity-calendar-arrow.png')}
              style={look.arrow}
            />
          </View>
          <Text style={look.description}>{description}</Text>
        </>
      )}
    </Pressable>
  )
}

const useLook = createLook(
  {
    cards: { flexDirection: 'row', justifyContent: 'space-between', margin: 32 },
    card: { width: 334, minHeight: 160, paddingVertical: 24, paddingHorizontal: 24 },
    alone: { width: '100%' },
    heading: { flexDirection: 'row', alignItems: 'center', columnGap: 8 },
    title: { fontSize: 30, fontWeight: 500, color: '#fff' },
    arrow: { width: 16, height: 22 },
    description: { marginTop: 8, fontSize: 22, color: '#fff' },
    icon: { width: 64, height: 64 },
  },
  {
    card: {
      minHeight: 124,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingVertical: 0,
      paddingHorizontal: 32,
      borderWidth: 1,
      borderColor: '#000000',
      borderRadius: 16,
      backgroundColor: '#fff',
    },
    title: { fontSize: 28, lineHeight: 40, color: '#333333' },
  },
)
