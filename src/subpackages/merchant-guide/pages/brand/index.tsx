/*
 * Shows a column of tags beside the shops of the chosen tag. The tags load first; the chosen one
 * makes the query for `useShops`, whose list goes to the pane next to the loading state of the
 * tags. The header's tab change leaves for the main guide page by a redirect.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { MerchantFloorType, MerchantGuideTabType } from '@/common/enums/merchant'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { BackgroundImage } from '@/components/pictures/BackgroundImage'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { withBasicTheme } from '@/page-shell/withBasicTheme'
import { redirectTo } from '@/platform/navigation/router'
import { getImageUrlByGlobal } from '@/store/theme'

import { openShopSearch, shopsBy, useShops, useTags } from '../../guideLoads'
import { MerchantGuideHeader } from '../../MerchantGuideHeader'
import { MerchantBrandItem } from '../../rows/shopRows'
import { ShopPane } from '../../ShopPane'
import { TagColumn } from '../../TagColumn'

/** The other tab of the classic store guide: the shops by tag. */
function MerchantGuideBrand() {
  const { isSimple } = useThemeTones()
  const tags = useTags()
  // Only the id is kept, and the tag is looked up on each render, so a reloaded list can't leave
  // an outdated tag object behind.
  const [chosenId, choose] = useState<number>()
  const list = tags.data ?? []
  // With tags 5 and 8, nothing chosen gives 5, choosing 8 gives 8, and 8 missing after a reload
  // gives 5 again. An empty list gives undefined.
  const tag = list.find(({ id }) => id === chosenId) ?? list[0]
  // Until there is a tag the query is `false`, which keeps the list from asking for shops.
  const shops = useShops(!!tag && shopsBy(MerchantFloorType.QueryByTarId, tag.id))
  return (
    <>
      <MerchantGuideHeader
        type={MerchantGuideTabType.CategoryType}
        onChange={() => void redirectTo({ url: '/subpackages/merchant-guide/index' })}
        onNavigateToSearch={openShopSearch}
      />
      <View style={styles.panes}>
        {isSimple && <BackgroundImage src={getImageUrlByGlobal('merchant-guide/brand-background.png')} />}
        <TagColumn isBrand list={list} activeId={tag?.id} onChange={choose} />
        <ShopPane choices={tags} list={shops} renderRow={(shop) => <MerchantBrandItem shop={shop} />} />
      </View>
    </>
  )
}

const styles = StyleSheet.create({ panes: { flex: 1, flexDirection: 'row' } })

export default withBasicPage()(
  withBasicTheme({
    navigatorBar: { customOptions: { navigationBarBackgroundColor: 'transparent' } },
    page: { enableBackgroundImage: true },
  })(MerchantGuideBrand),
)
