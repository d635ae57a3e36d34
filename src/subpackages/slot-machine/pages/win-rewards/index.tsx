import { Text, View } from 'react-native'

import { usePagedList } from '@/components/hooks/usePagedList'
import { PagedList } from '@/components/lists/PagedList'
import { createLook } from '@/components/look'
import { Cover } from '@/components/pictures/Cover'
import { Empty } from '@/components/states/Empty'
import { withBasicPage } from '@/page-shell/withBasicPage'
import type { Id } from '@/services/client'
import { getMachineRewardList } from '@/services/games/slotMachine'
import { getImageUrlByGlobal } from '@/store/theme'

import { useLotteryCoupon } from '../../lotteryCoupon'
import { NoActivity } from '../../NoActivity'

function PageWinRewards() {
  const coupon = useLotteryCoupon()
  return coupon ? <Prizes activityId={coupon.activityId} couponId={coupon.couponId} /> : <NoActivity />
}

function Prizes({ activityId, couponId }: { activityId: Id; couponId: Id }) {
  const look = useLook()
  const list = usePagedList(async () => {
    const { data } = await getMachineRewardList(activityId, couponId)
    return { totalPage: 1, result: data.map((prize, key) => ({ ...prize, key })) }
  })
  return (
    <PagedList
      list={list}
      keyOf={({ key }) => key}
      renderRow={({ pictureUrl, name, quantity }) => (
        <View style={look.row}>
          <Cover src={pictureUrl} mode="aspectFit" style={look.picture} />
          <View style={look.words}>
            <Text numberOfLines={1} style={look.name}>
              {name}
            </Text>
            <Text style={look.quantity}>{`x${quantity ?? 1}`}</Text>
          </View>
        </View>
      )}
      empty={<Empty picture={getImageUrlByGlobal('empty_ invoice.png')} label="暂无中奖记录" />}
    />
  )
}

const useLook = createLook({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 24,
    marginHorizontal: 32,
    paddingVertical: 24,
    borderBottomWidth: 1,
    borderBottomColor: '#EDEEEE',
  },
  picture: { width: 100, height: 100 },
  words: { flex: 1, gap: 8 },
  name: { fontSize: 30, color: '#222' },
  quantity: { fontSize: 26, color: '#888' },
})

export default withBasicPage()(PageWinRewards)
