import { useState } from 'react'
import { Pressable, Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { Image } from '@/components/pictures/Image'
import type { LevelUpgrade } from '@/services/member/memberCardLevel'
import { getMemberCenterPointsNames } from '@/store/tenant'
import { getImageUrlByGlobal } from '@/store/theme'

import { getNeededValue, getOwnValue } from './levelProgress'

interface Props {
  upgrade?: LevelUpgrade
  /** The values are yuan, and the member can hide the own one. */
  isAmount: boolean
  currentLabel?: string
  nextLabel?: string
  /** The member has shown or hidden the amount. */
  onSwitch?: () => void
}

/** What the member has, beside what the next level needs. */
export function LevelColumns({ upgrade, isAmount, currentLabel, nextLabel, onSwitch }: Props) {
  const look = useLook()
  const [show, setShow] = useState(true)
  const name = getMemberCenterPointsNames()

  function toggleShow() {
    setShow(!show)
    onSwitch?.()
  }

  return (
    <View style={look.columns}>
      <View style={look.column}>
        <View style={look.row}>
          <Text style={look.value}>
            {isAmount && show && '￥'}
            {show ? getOwnValue(upgrade) : '****'}
          </Text>
          {isAmount && (
            <Pressable
              role="button"
              aria-label={show ? '隐藏金额' : '显示金额'}
              hitSlop={12}
              onPress={toggleShow}
            >
              <Image
                source={getImageUrlByGlobal(`member-center/eye-${show ? 'no' : 'yes'}.png`)}
                style={look.eye}
              />
            </Pressable>
          )}
        </View>
        <Text style={look.label}>{currentLabel || `当前${name}`}</Text>
      </View>
      <View style={look.divider} />
      <View style={look.column}>
        <Text style={look.value}>
          {isAmount && '￥'}
          {upgrade?.nextLevelInfo?.gainAnyExperienceUpgrade ? (
            <Text style={look.any}>任意</Text>
          ) : (
            getNeededValue(upgrade)
          )}
        </Text>
        <Text style={look.label}>{nextLabel || `晋升待获得${name}`}</Text>
      </View>
    </View>
  )
}

const useLook = createLook({
  columns: { flexDirection: 'row', alignItems: 'center', paddingVertical: 24 },
  column: { flex: 1, alignItems: 'center', gap: 4 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  divider: { width: 1, height: 56, backgroundColor: '#e3e3e3' },
  value: { fontSize: 36, lineHeight: 50, fontWeight: '500', color: '#333' },
  any: { fontSize: 28 },
  eye: { width: 32, height: 32 },
  label: { fontSize: 24, lineHeight: 34, color: '#999' },
})
