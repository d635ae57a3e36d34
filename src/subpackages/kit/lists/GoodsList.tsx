import { useState } from 'react'
import { Text } from 'react-native'

import { usePagedList } from '@/components/hooks/usePagedList'
import { RefreshAndLoadMore } from '@/components/lists/RefreshAndLoadMore'
import { createLook } from '@/components/look'

import { GoodsRow } from './GoodsRow'
import { loadGoods } from './samples'

/** Three pages, and above them which were asked for. */
export function GoodsList() {
  const look = useLook()
  const [asked, setAsked] = useState<number[]>([])
  const { rows, ...paging } = usePagedList((page) => {
    setAsked((pages) => [...pages, page])
    return loadGoods(page)
  })
  return (
    <>
      <Text style={look.asked}>已请求的页：{asked.join('、')}</Text>
      <RefreshAndLoadMore {...paging}>
        {rows.map((goods) => (
          <GoodsRow key={goods.id} goods={goods} />
        ))}
      </RefreshAndLoadMore>
    </>
  )
}

const useLook = createLook({ asked: { padding: 24, fontSize: 24, color: '#888' } })
