import { Text, View } from 'react-native'

import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { navigateToLoginByTenant } from '@/session/login/loginPage'
import { getImageUrlByGlobal } from '@/store/theme'

import { type AssetsLayoutProps, CreditAssetsEntityId as Entry } from './assetsBlock'

/** The points in large figures, with the links in a column at their right. */
export function PointsLayout({
  card,
  isLoggedIn,
  pointAmount,
  writing,
  pick,
  onNavToPts,
}: AssetsLayoutProps) {
  const look = useLook()
  const [balance] = pick(Entry.Balance)
  const ink = !!card?.style?.color && { color: card.style.color }
  return (
    <View style={look.block}>
      <View style={look.points}>
        {!isLoggedIn && (
          <ThemeButton style={look.login} onPress={() => navigateToLoginByTenant()}>
            注册/登录
          </ThemeButton>
        )}
        {isLoggedIn && balance && (
          <>
            <View style={look.line}>
              <ImagePlus src={getImageUrlByGlobal('simplicity-point.png')} style={look.icon} />
              <Text style={look.text}>{balance.name}</Text>
            </View>
            <Text style={[look.amount, Number(pointAmount) > 99_999 && look.long, ink]}>
              {pointAmount ?? '--'}
            </Text>
          </>
        )}
        {!!writing && <Text style={[look.writing, card?.writing?.style]}>{writing}</Text>}
      </View>
      <View>
        {pick(Entry.Record, Entry.PointsDetails, Entry.PointExplain).map(({ id, name }) => (
          <Text key={id} role="link" style={[look.text, ink]} onPress={() => onNavToPts(id)}>
            {name}
          </Text>
        ))}
      </View>
    </View>
  )
}

const useLook = createLook({
  block: { flexDirection: 'row', gap: 24, paddingVertical: 32, paddingHorizontal: 16 },
  points: { flex: 1, justifyContent: 'center' },
  login: { width: 240, height: 72, fontSize: 28 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  icon: { width: 32, height: 32 },
  text: { fontSize: 24, lineHeight: 60, color: '#000' },
  amount: { fontSize: 84, fontWeight: 600, color: '#000' },
  long: { fontSize: 66 },
  writing: { marginTop: 32, fontSize: 22, color: '#666' },
})
