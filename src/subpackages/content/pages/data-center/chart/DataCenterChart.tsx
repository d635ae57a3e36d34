import { useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'

import { createLook } from '@/components/look'

import { Chart } from './Chart'
import type { ChartOption } from './chartOptions'

interface Props {
  chartsOption?: ChartOption
  /** In points of the screen. */
  chartsInitOpts: { width: number; height: number }
  isLoading: boolean
}

/** A chart that stays in sight while the next one loads. */
export function DataCenterChart({ chartsOption, chartsInitOpts, isLoading }: Props) {
  const look = useLook()
  const [shown, setShown] = useState(chartsOption)
  if (chartsOption && chartsOption !== shown) setShown(chartsOption)
  return (
    <View style={chartsInitOpts}>
      {shown && <Chart option={shown} {...chartsInitOpts} />}
      {isLoading && (
        <View style={[StyleSheet.absoluteFill, look.overlay]}>
          <Text style={look.text}>加载中...</Text>
        </View>
      )}
    </View>
  )
}

const useLook = createLook({
  overlay: { alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(255,255,255,0.5)' },
  text: { fontSize: 26, color: '#808080' },
})
