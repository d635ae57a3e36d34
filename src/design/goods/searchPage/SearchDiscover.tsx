import { Pressable, Text, View } from 'react-native'

import { useLoad } from '@/components/hooks/useLoad'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { PartFailure } from '@/components/states/PartFailure'
import { onActivityClick } from '@/features/activities/onActivityClick'
import type { Id } from '@/services/client'
import { getHotProduct, getRecentActivity, type Suggestion } from '@/services/goods/search'

import { SearchBlock } from './SearchBlock'

interface Props {
  getSubsiteId: () => Promise<Id | undefined>
  onSearchGoods: (word: string) => void
}

/** What is new in the mall, and what sells best. */
export function SearchDiscover({ getSubsiteId, onSearchGoods }: Props) {
  const look = useLook()
  const ask = (load: typeof getHotProduct) => async () =>
    (await load({ subsiteId: await getSubsiteId() })).data
  const recentActivity = useLoad(ask(getRecentActivity), [], '接口错误')
  const hotGoods = useLoad(ask(getHotProduct), [], '接口错误')

  const lists = [
    { ...recentActivity, kind: '活动', open: onActivityClick },
    { ...hotGoods, kind: '热销', open: ({ name }: Suggestion) => onSearchGoods(name ?? '') },
  ]
  const rows = lists.flatMap(({ data = [], kind, open }) =>
    data.flatMap((found) => (found.name ? { name: found.name, kind, onPress: () => open(found) } : [])),
  )
  const failed = lists.filter((list) => list.failed)
  if (!rows.length && !failed.length) return null
  return (
    <SearchBlock title="搜索发现">
      <View style={look.rows}>
        {drawRows(rows, ({ name, kind, onPress }, index) => (
          <Pressable key={index} role="button" aria-label={name} style={look.row} onPress={onPress}>
            <Text numberOfLines={1} style={look.name}>
              {name}
            </Text>
            <Text style={look.kind}>{kind}</Text>
          </Pressable>
        ))}
        {failed.length > 0 && <PartFailure onRetry={() => failed.forEach(({ reload }) => void reload())} />}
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
