import { Pressable, Text, View } from 'react-native'

import { toFixed2 } from '@/common/pure/prices'
import { useIsLoggedIn } from '@/components/hooks/useIsLoggedIn'
import { useLoadOnShow } from '@/components/hooks/useLoadOnShow'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { PartFailure } from '@/components/states/PartFailure'
import { getCarparkAvailablePointAccounts } from '@/services/points/points'
import { navigateToLoginByTenant } from '@/session/login/loginPage'
import { useStore } from '@/store/store'
import { getImageUrlByGlobal } from '@/store/theme'

/** The points that can pay for parking, under the carpark's name for them. */
export function PointsLine({ pointAlias }: { pointAlias?: string | null }) {
  const look = useLook()
  const { primary: color } = useThemeTones()
  const isLoggedIn = useIsLoggedIn()
  const subsiteId = useStore((state) => state.subsite.entity?.id)
  const points = useLoadOnShow(
    isLoggedIn &&
      subsiteId !== undefined &&
      (async () => toFixed2((await getCarparkAvailablePointAccounts(subsiteId)).data?.availableBalance)),
  )
  if (!isLoggedIn)
    return (
      <Pressable role="link" style={look.line} onPress={() => navigateToLoginByTenant()}>
        <Text style={[look.text, { color }]}>注册/登录</Text>
        <ImagePlus src={getImageUrlByGlobal('icon-right.svg')} style={look.arrow} />
      </Pressable>
    )
  if (points.failed) return <PartFailure text="停车积分加载失败" onRetry={points.reload} />
  return (
    <View style={look.line}>
      <Text style={look.text}>
        {pointAlias} <Text style={[look.points, { color }]}>{points.data}</Text>
      </Text>
    </View>
  )
}

const useLook = createLook({
  line: { flexDirection: 'row', alignItems: 'center', paddingTop: 28, paddingHorizontal: 32 },
  text: { fontSize: 26, color: '#666' },
  points: { fontSize: 30, fontWeight: 600 },
  arrow: { width: 28, height: 28 },
})
