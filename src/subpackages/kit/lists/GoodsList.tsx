/*
 * Shows a paged list of goods with a running record of the pages it requested.
 */
import { useState } from 'react'
import { Text } from 'react-native'

import { usePagedList } from '@/components/hooks/usePagedList'
import { PagedList } from '@/components/lists/PagedList'
import { createLook } from '@/components/look'

import { GoodsRow } from './GoodsRow'
import { loadGoods } from './samples'

/** Three pages, and above them which were asked for. */
export function GoodsList() {
  const look = useLook()
  // Added to through an updater, so requests that follow each other closely don't overwrite one
  // another's entry.
  const [asked, setAsked] = useState<number[]>([])
  // The page is noted before loading starts, so one asked for twice appears twice.
  const list = usePagedList((page) => {
    setAsked((pages) => [...pages, page])
    return loadGoods(page)
  })
  return (
    <>
      <Text style={look.asked}>已请求的页：{asked.join('、')}</Text>
      <PagedList
        list={list}
        keyOf={({ id }) => id}
        renderRow={(goods) => <GoodsRow goods={goods} />}
        empty={null}
      />
    </>
  )
}

const useLook = createLook({ asked: { padding: 24, fontSize: 24, color: '#888' } })
