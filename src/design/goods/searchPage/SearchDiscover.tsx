import { Pressable, Text, View } from 'react-native'

import { SearchSource } from '@/common/enums/search'
import { useLoad } from '@/components/hooks/useLoad'
import { createLook } from '@/components/look'
import type { Id } from '@/services/client'
import { getHotProduct, getRecentActivity } from '@/services/goods/search'
import { requestErrorHandler } from '@/session/requestErrorHandler'

import { SearchBlock } from './SearchBlock'

interface Props {
  getSubsiteId: () => Promise<Id | undefined>
  onSearch: (word: string, source: SearchSource) => void
}

const tellFailure = (error: unknown) => requestErrorHandler(error, '接口错误')

/** What is new in the mall, and what sells best. */
export function SearchDiscover({ getSubsiteId, onSearch }: Props) {
  const look = useLook()
  const ask = (load: typeof getHotProduct) => async () =>
    (await load({ subsiteId: await getSubsiteId() })).data
  const { data: recentActivity = [] } = useLoad(ask(getRecentActivity), [], tellFailure)
  const { data: hotGoods = [] } = useLoad(ask(getHotProduct), [], tellFailure)

  const rows = [
    ...recentActivity.map(({ name }) => ({ name, kind: '活动' })),
    ...hotGoods.map(({ name }) => ({ name, kind: '热销' })),
  ]
  if (!rows.length) return null
  return (
    <SearchBlock title="搜索发现">
      <View style={look.rows}>
        {rows.map(({ name, kind }, index) => (
          <Pressable
            key={index}
            role="button"
            aria-label={name}
            style={look.row}
            onPress={() => onSearch(name, SearchSource.HotSearch)}
          >
            <Text numberOfLines={1} style={look.name}>
              {name}
            </Text>
            <Text style={look.kind}>{kind}</Text>
          </Pressable>
        ))}
      </View>
    </SearchBlock>
  )
}

const useLook = createLook({
  rows: { paddingLeft: 32, paddingRight: 32 },
  row: {
    height: 122,
    marginBottom: 8,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderBottomColor: '#e3e3e3',
  },
  name: { width: 542, fontSize: 28, color: '#000' },
  kind: { flex: 1, fontSize: 28, textAlign: 'right', color: '#666666' },
})
