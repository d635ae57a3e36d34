import {
  Children,
  isValidElement,
  type ReactElement,
  type ReactNode,
  useEffect,
  useRef,
  useState,
} from 'react'
import { View } from 'react-native'

import { createLook } from '../look'

interface Props {
  /** With their keys. */
  children?: ReactNode
}

/** What is drawn gets a moment to find its height. */
const MOMENT = 200

/** Two columns of about the same height. What stands in one stays there when more is added. */
export function WaterFall({ children }: Props) {
  const look = useLook()
  const [heights, setHeights] = useState<Record<string, number>>({})
  const measured = useRef<Record<string, number>>({})
  const items = Children.toArray(children).filter(isValidElement)
  const keys = items.map(({ key }) => String(key))
  const unknown = items.filter((_, index) => heights[keys[index]!] === undefined)

  const waiting = unknown.map(({ key }) => key).join()
  useEffect(() => {
    if (!waiting) return
    const timer = setInterval(() => setHeights({ ...measured.current }), MOMENT)
    return () => clearInterval(timer)
  }, [waiting])

  const columns: [ReactElement[], ReactElement[]] = [[], []]
  const sums: [number, number] = [0, 0]
  items.forEach((item, index) => {
    const height = heights[keys[index]!]
    if (height === undefined) return
    const column = sums[0] <= sums[1] ? 0 : 1
    columns[column].push(item)
    sums[column] += height
  })

  return (
    <View style={look.root}>
      {columns.map((column, index) => (
        <View key={index} style={look.column}>
          {column}
        </View>
      ))}
      {unknown.length > 0 && (
        <View style={look.calc} aria-hidden>
          <View style={look.column}>
            {unknown.map((item) => (
              <View
                key={item.key}
                onLayout={({ nativeEvent }) => {
                  measured.current[String(item.key)] = nativeEvent.layout.height
                }}
              >
                {item}
              </View>
            ))}
          </View>
          <View style={look.column} />
        </View>
      )}
    </View>
  )
}

const useLook = createLook({
  root: { flexDirection: 'row', alignItems: 'flex-start', gap: 16 },
  column: { flex: 1, gap: 24 },
  // As wide as the columns, and unseen by its opacity: on phones, what stands in a box of height 0 measures 0.
  calc: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: '100%',
    flexDirection: 'row',
    gap: 16,
    opacity: 0,
    pointerEvents: 'none',
  },
})
