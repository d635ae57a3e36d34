/*
 * Shows a small tag with the purchase limit and, on a tap, a sheet that spells the same limit out
 * in a sentence. Tag and sheet are siblings in one fragment, linked by a local flag that the tag
 * sets and the sheet's close callback clears.
 */
import { useState } from 'react'
import { Pressable, Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { Image } from '@/components/pictures/Image'
import { getImageUrlByGlobal } from '@/store/theme'

import { BlockSheet } from '../rows/BlockSheet'
import { SoftTag } from '../rows/SoftTag'

export const describeLimit = (limit: number) => `活动期间内每个用户限购${limit}件`

/** The purchase limit, with the sheet that explains it. */
export function LimitTag({ limit }: { limit?: number | null }) {
  const look = useLook()
  const [isOpenedLimitation, onChangeLimitation] = useState(false)
  // Null, undefined and 0 fail the first test and negatives the second: 3 gives 限购3件, while 0 or
  // -1 gives nothing. The return stays below the hooks because React needs the same hooks in the
  // same order on each render.
  if (!limit || limit < 0) return null
  return (
    <>
      <Pressable role="button" hitSlop={14} onPress={() => onChangeLimitation(true)}>
        <SoftTag text={`限购${limit}件`} />
      </Pressable>
      <BlockSheet title="活动说明" visible={isOpenedLimitation} onClose={() => onChangeLimitation(false)}>
        <View style={look.note}>
          <Image
            source={getImageUrlByGlobal('icon／explain@2x.png')}
            accessibilityLabel=""
            style={look.icon}
          />
          <Text style={look.text}>{describeLimit(limit)}</Text>
        </View>
      </BlockSheet>
    </>
  )
}

const useLook = createLook({
  note: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 32, paddingBottom: 200 },
  icon: { width: 32, height: 32 },
  text: { flex: 1, fontSize: 28, color: '#333' },
})
