import { useEffect, useRef } from 'react'
import { type NativeScrollEvent, type NativeSyntheticEvent, type ScrollView, View } from 'react-native'

import { getPx } from '@/common/pure/layout'
import { createLook } from '@/components/look'
import { useIsPageShown } from '@/platform/navigation/PageHost'
import { ScrollArea } from '@/platform/scrolling/ScrollArea'
import { ScrollWatcherContext } from '@/platform/scrolling/scrollWatcher'
import type { RewardRecord } from '@/services/games/lottery'

import { ROW_HEIGHT, ROWS_IN_SIGHT, WinnerRow, winnersBox } from './WinnerRow'

const STEP = 2000

/** Winners that pass by without end: they stand twice, so that the jump back to the first is not seen. */
export function RewardRecordScrollList({ data }: { data: RewardRecord[] }) {
  const look = useLook()
  const list = useRef<ScrollView>(null)
  const position = useRef(0)
  const isShown = useIsPageShown()
  const count = data.length

  useEffect(() => {
    if (!isShown || count < ROWS_IN_SIGHT) return undefined
    const timer = setInterval(() => {
      if (position.current >= count) {
        position.current -= count
        scrollToRow(list.current, position.current, false)
      }
      scrollToRow(list.current, ++position.current, true)
    }, STEP)
    return () => clearInterval(timer)
  }, [isShown, count])

  function settle({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    position.current = Math.max(0, Math.ceil(nativeEvent.contentOffset.y / getPx(ROW_HEIGHT)))
    scrollToRow(list.current, position.current, true)
  }

  if (count < ROWS_IN_SIGHT) return null
  return (
    <View style={look.box}>
      {/* The page's frame must not take this for the page's own scrolling. */}
      <ScrollWatcherContext value={undefined}>
        <ScrollArea
          ref={list}
          nestedScrollEnabled
          showsVerticalScrollIndicator={false}
          onScrollEndDrag={settle}
        >
          {[...data, ...data].map((winner, index) => (
            <WinnerRow key={index} winner={winner} isTinted={index % 2 === 1} isCopy={index >= count} />
          ))}
        </ScrollArea>
      </ScrollWatcherContext>
    </View>
  )
}

const scrollToRow = (list: ScrollView | null, row: number, animated: boolean) =>
  list?.scrollTo({ y: row * getPx(ROW_HEIGHT), animated })

const useLook = createLook({ box: { ...winnersBox, backgroundColor: '#fff' } })
