import { Pressable, Text, View } from 'react-native'

import { usePagedList } from '@/components/hooks/usePagedList'
import { PagedList } from '@/components/lists/PagedList'
import { createLook } from '@/components/look'
import { Cover } from '@/components/pictures/Cover'
import { Empty } from '@/components/states/Empty'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { appRouter } from '@/platform/navigation/appRouter'
import { pageUrl } from '@/platform/navigation/url'
import { type BlindBoxActivityRecord, getBlindBoxActivities } from '@/services/games/drawGame'
import { getImageUrlByGlobal } from '@/store/theme'

import { BoxPrice } from '../../BoxPrice'
import { DETAIL_PAGE } from '../../routes'

function BlindBoxListPage() {
  const look = useLook()
  const list = usePagedList(async (page) => (await getBlindBoxActivities({ page, perPage: 12 })).data)
  return (
    <View style={look.page}>
      <PagedList
        list={list}
        columns={2}
        renderRow={(activity) => <BlindBoxListItem {...activity} />}
        empty={<Empty picture={getImageUrlByGlobal('empty_ invoice.png')} label="暂无盲盒活动" />}
      />
    </View>
  )
}

function BlindBoxListItem({ id, name, blindBoxActivity }: BlindBoxActivityRecord) {
  const look = useLook()
  return (
    <Pressable
      role="button"
      style={look.card}
      onPress={() => appRouter.navigateTo({ url: pageUrl(DETAIL_PAGE, { id }) })}
    >
      <Cover src={blindBoxActivity?.pageShow?.showPictureUrl} style={look.picture} />
      <View style={look.texts}>
        <Text numberOfLines={2} style={look.name}>
          {name}
        </Text>
        <BoxPrice price={blindBoxActivity?.price} />
      </View>
    </Pressable>
  )
}

const useLook = createLook({
  page: { flex: 1, paddingHorizontal: 14 },
  card: {
    marginHorizontal: 10,
    marginTop: 20,
    borderRadius: 16,
    overflow: 'hidden',
    backgroundColor: '#fff',
  },
  picture: { width: 341, height: 341, backgroundColor: '#ececec' },
  texts: { padding: 20, gap: 8 },
  name: { minHeight: 80, fontSize: 28, lineHeight: 40, color: '#333' },
})

export default withBasicPage()(BlindBoxListPage)
