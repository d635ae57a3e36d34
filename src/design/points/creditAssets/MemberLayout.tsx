import { Fragment } from 'react'
import { Pressable, Text, View } from 'react-native'

import { maskMobile } from '@/common/pure/texts'
import { createLook } from '@/components/look'
import { Avatar } from '@/components/pictures/Avatar'
import { BackgroundImage } from '@/components/pictures/BackgroundImage'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { pxTransform } from '@/features/goods/card/VisualWrapper'
import { navigateToLoginByTenant } from '@/session/login/loginPage'
import { useStore } from '@/store/store'

import { type AssetsLayoutProps, CreditAssetsEntityId as Entry } from './assetsBlock'

/** A card with the member at its left and the points at its right. */
export function MemberLayout({
  card,
  isLoggedIn,
  pointAmount,
  writing,
  pick,
  onNavToPts,
}: AssetsLayoutProps) {
  const look = useLook()
  const profile = useStore((state) => state.profile.entity)
  const iconUrl = useStore((state) => state.memberCard.entity?.iconUrl)
  const { backgroundImage, borderRadius, color, ...box } = card?.style ?? {}
  const [balance] = pick(Entry.Balance)
  const ink = !!color && { color }
  return (
    <View style={[look.card, box, borderRadius !== undefined && { borderRadius: pxTransform(borderRadius) }]}>
      <BackgroundImage src={backgroundImage} resizeMode="contain" />
      {isLoggedIn ? (
        <View style={look.row}>
          <Avatar src={profile?.pic} size={48} />
          <View style={[look.texts, balance && look.divided]}>
            <View style={look.line}>
              <Text numberOfLines={1} style={[look.name, ink]}>
                {profile?.nickName === profile?.mobile ? maskMobile(profile?.mobile) : profile?.nickName}
              </Text>
              {pick(Entry.CardIcon).length > 0 && !!iconUrl && (
                <ImagePlus src={iconUrl} mode="aspectFit" style={look.icon} />
              )}
            </View>
            <Text style={[look.small, ink]}>
              {pick(Entry.PointsDetails, Entry.PointExplain, Entry.Record).map(({ id, name }, index) => (
                <Fragment key={id}>
                  {index > 0 && ' |\u00a0'}
                  <Text role="link" onPress={() => onNavToPts(id)}>
                    {name}
                  </Text>
                </Fragment>
              ))}
            </Text>
          </View>
          {balance && (
            <View style={look.points}>
              <Text style={[look.small, ink]}>{balance.name}</Text>
              <Text
                style={[
                  look.amount,
                  Number(pointAmount) > 99_999 && look.long,
                  Number(pointAmount) > 999_999 && look.longer,
                  ink,
                ]}
              >
                {pointAmount ?? '--'}
              </Text>
            </View>
          )}
        </View>
      ) : (
        <Pressable role="button" style={look.row} onPress={() => navigateToLoginByTenant()}>
          <Avatar size={48} />
          <Text style={[look.name, ink]}>注册/登录</Text>
        </Pressable>
      )}
      {!!writing && <Text style={[look.small, card?.writing?.style]}>{writing}</Text>}
    </View>
  )
}

const useLook = createLook({
  card: {
    minHeight: 200,
    justifyContent: 'center',
    gap: 24,
    paddingVertical: 32,
    paddingHorizontal: 28,
    overflow: 'hidden',
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 20 },
  texts: { flex: 1, gap: 8 },
  divided: { borderRightWidth: 1, borderColor: 'rgba(153, 153, 153, 0.4)' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flexShrink: 1, fontSize: 32, fontWeight: 600, color: '#000' },
  icon: { width: 36, height: 36 },
  small: { fontSize: 22, lineHeight: 40, color: '#666' },
  points: { alignItems: 'center' },
  amount: { fontSize: 46, fontWeight: 600, color: '#000' },
  long: { fontSize: 38 },
  longer: { fontSize: 32 },
})
