import { Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { BackgroundImage } from '@/components/pictures/BackgroundImage'
import { Linked } from '@/design/shared/Linked'
import type { LevelUpgrade } from '@/services/member/memberCardLevel'
import { useStore } from '@/store/store'

import { LevelBar, LevelValue } from '../memberInfo/LevelBar'
import { type LevelCardSettings, MemberCardProgressTemplate } from './settings'

interface Props {
  card: LevelCardSettings
  upgrade?: LevelUpgrade
}

/** The member's level, with a bar to the next one where the operator wants it. */
export function LevelCard({ card, upgrade }: Props) {
  const look = useLook()
  const levelName = useStore((state) => state.memberCard.entity?.cardLevelName)
  const { content, operator, progress } = card
  const { backgroundImage, ...style } = card.style ?? {}
  const hasBar = progress?.enabled && progress.template !== MemberCardProgressTemplate.Two
  return (
    <Linked operator={operator} label={`会员等级 ${levelName ?? ''}`} style={[look.card, style]}>
      <BackgroundImage src={backgroundImage} />
      <View style={look.row}>
        <Text numberOfLines={1} style={look.level}>
          {levelName}
          {!!content && <Text style={look.content}>{` · ${content}`}</Text>}
        </Text>
        {hasBar && <LevelValue upgrade={upgrade} />}
      </View>
      {hasBar && (
        <View style={look.bar}>
          <LevelBar upgrade={upgrade} fill={progress.style} />
        </View>
      )}
    </Linked>
  )
}

const useLook = createLook({
  card: {
    marginHorizontal: 24,
    marginBottom: 24,
    paddingHorizontal: 24,
    paddingVertical: 20,
    borderRadius: 16,
    overflow: 'hidden',
    backgroundColor: '#f6f6f6',
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 24 },
  level: { flexShrink: 1, fontSize: 28, lineHeight: 40, fontWeight: '700', color: '#333' },
  content: { fontSize: 24, fontWeight: '400' },
  bar: { flexDirection: 'row', marginTop: 12 },
})
