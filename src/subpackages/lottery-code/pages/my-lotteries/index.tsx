import { StyleSheet, View } from 'react-native'

import { usePagedList } from '@/components/hooks/usePagedList'
import { PagedList } from '@/components/lists/PagedList'
import { Empty } from '@/components/states/Empty'
import { useLoginNeeded } from '@/page-shell/useLoginNeeded'
import { VorlinSupport } from '@/page-shell/VorlinSupport'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { useLookAgain } from '@/platform/navigation/useLookAgain'
import { getMyLotteries } from '@/services/campaigns/lotteryCode'
import { getImageUrlByGlobal } from '@/store/theme'

import { MyLotteryCard } from './MyLotteryCard'

const loadPage = async (page: number) => (await getMyLotteries({ page, perPage: 10 })).data

function MyLotteries() {
  const lotteries = usePagedList(useLoginNeeded() && loadPage, [], '接口错误')
  // The activities, to which the rows lead, give further codes.
  useLookAgain(lotteries.readAgain)
  return (
    <View style={styles.page}>
      <PagedList
        list={lotteries}
        keyOf={({ id }) => id}
        renderRow={(lottery) => <MyLotteryCard lottery={lottery} />}
        empty={<Empty picture={getImageUrlByGlobal('empty_ invoice.png')} label="还没有参与过抽奖哦" />}
        bottom={<VorlinSupport />}
      />
    </View>
  )
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: '#f6f6f6' } })

export default withBasicPage()(MyLotteries)
