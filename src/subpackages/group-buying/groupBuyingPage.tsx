import { View } from 'react-native'

import type { GroupBuyingProductType } from '@/common/enums/product'
import { usePagedList } from '@/components/hooks/usePagedList'
import { PagedList } from '@/components/lists/PagedList'
import { createLook } from '@/components/look'
import { Empty } from '@/components/states/Empty'
import { Disabled } from '@/page-shell/disabled'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { withBasicTheme } from '@/page-shell/withBasicTheme'
import { getGroupBuyingProducts } from '@/services/promotions/groupBuying'
import { getImageUrlByGlobal } from '@/store/theme'

import { GroupBuyingListItem } from './GroupBuyingListItem'
import { LoadingRing } from './LoadingRing'

/** A page of what the current mall sells to groups. */
export function groupBuyingPage(productType: GroupBuyingProductType) {
  function GroupBuyingList() {
    const look = useLook()
    const offers = usePagedList(
      async (page) => (await getGroupBuyingProducts({ productType, page, perPage: 10 })).data,
      [],
      '接口错误',
    )
    return (
      <PagedList
        list={offers}
        keyOf={({ id }) => id}
        style={look.list}
        renderRow={(offer) => <GroupBuyingListItem {...offer} />}
        placeholder={
          <View style={look.loading}>
            <LoadingRing />
          </View>
        }
        empty={<Empty picture={getImageUrlByGlobal('empty_search.png')} label="未找到拼团商品" />}
      />
    )
  }

  return withBasicPage([Disabled.Share, Disabled.ShareTimeline])(
    withBasicTheme({
      navigatorBar: { customOptions: { navigationBarBackgroundColor: 'transparent' } },
      page: { enableBackgroundImage: true },
    })(GroupBuyingList),
  )
}

const useLook = createLook(
  {
    list: { backgroundColor: '#f6f6f6' },
    loading: { height: 300, alignItems: 'center', justifyContent: 'center' },
  },
  { list: { backgroundColor: 'transparent' } },
)
