import { StyleSheet, View } from 'react-native'

import { scaled, useWindow } from '@/platform/window'

import { Advert } from './Advert'
import type { ArrangementProps } from './arrangement'

const GAP = 26

/** Adverts side by side, or one under the other without a gap. */
export function Grid({ adverts, width, radius, onFollow, columns }: ArrangementProps & { columns: 1 | 2 }) {
  const screen = useWindow().width
  const column = (width - (columns - 1) * GAP) / columns
  return (
    <View style={[styles.grid, columns > 1 && { gap: scaled(GAP, screen) }]}>
      {adverts.map((advert, index) => (
        <Advert
          key={index}
          advert={advert}
          width={column}
          radius={radius}
          captionWidth="80%"
          onFollow={onFollow}
        />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({ grid: { flexDirection: 'row', flexWrap: 'wrap' } })
