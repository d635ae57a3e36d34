import { LinearGradient } from 'expo-linear-gradient'
import { useState } from 'react'
import { Pressable, StyleSheet, Text, View } from 'react-native'

import { useAction } from '@/components/hooks/useAction'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { openUserHome } from '@/features/content/openUserHome'
import { showLoadingWhile } from '@/platform/overlays/loading'
import { showToast } from '@/platform/overlays/toast'
import { createUserFollowCommand } from '@/services/content/userFollow'
import { checkLoginByTenant } from '@/session/login/loginPage'
import type { MallActivityBasicInfo } from '@/store/records/mallActivity'

import { Separator } from './Separator'

const glow = { colors: ['#F3F0FF', '#FAF3FA'], start: { x: 0, y: 0 }, end: { x: 0.5, y: 1 } } as const

export function ActivityInitiator({
  initiator,
}: {
  initiator: NonNullable<MallActivityBasicInfo['initiator']>
}) {
  const look = useLook()
  const { isSimple } = useThemeTones()
  const { memberId, nickname, avatar } = initiator
  // Once the activity has been loaded anew, the server's word holds again.
  const [followed, setFollowed] = useState<typeof initiator>()
  const openHome = () => openUserHome(memberId)

  const follow = useAction(async () => {
    if (initiator.follow || followed === initiator) return openHome()
    if (!checkLoginByTenant()) return
    const { data } = await showLoadingWhile({ title: '提交中' }, () =>
      createUserFollowCommand({ followMemberId: memberId }),
    )
    if (!data?.id) return
    setFollowed(initiator)
    showToast({ title: '关注成功' })
  }, '接口错误')

  return (
    <>
      <Separator />
      <View style={look.block}>
        <Text role="heading" style={look.strong}>
          活动发起人
        </Text>
        <Pressable accessible={false} role="link" style={look.row} onPress={openHome}>
          {!isSimple && <LinearGradient {...glow} style={StyleSheet.absoluteFill} />}
          <ImagePlus src={avatar ?? ''} style={look.avatar} />
          <Text numberOfLines={1} style={[look.strong, look.name]}>
            {nickname}
          </Text>
          <ThemeButton aria-label="关注" style={look.button} onPress={follow.run}>
            + 关注
          </ThemeButton>
        </Pressable>
      </View>
    </>
  )
}

const useLook = createLook(
  {
    block: { rowGap: 20, padding: 32 },
    strong: { fontSize: 30, fontWeight: 'bold', color: '#000' },
    row: {
      height: 128,
      flexDirection: 'row',
      alignItems: 'center',
      columnGap: 20,
      paddingHorizontal: 24,
      borderRadius: 16,
      overflow: 'hidden',
    },
    avatar: { width: 80, height: 80, borderRadius: 40, backgroundColor: '#e9e9e9' },
    name: { flex: 1, fontSize: 28 },
    button: { width: 140, height: 60, paddingHorizontal: 0, borderRadius: 30, fontSize: 26 },
  },
  { row: { borderWidth: 1, borderColor: '#000' } },
)
