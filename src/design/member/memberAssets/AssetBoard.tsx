import { Pressable, Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { Image } from '@/components/pictures/Image'
import { scaled, useWindow } from '@/platform/window'
import { getImageUrlByGlobal } from '@/store/theme'

import { assets, type MemberAssetsEntityId } from './assets'
import { type Amount, describeAmount, type MemberAssetsMode } from './assetTexts'
import { useAsset } from './useAsset'

export interface Board {
  id: MemberAssetsEntityId
  name: string
  remark?: string
}

interface Props {
  board: Board
  /** How many there are, which decides how much room each has. */
  count: number
  mode?: MemberAssetsMode
  onPress: (board: Board, value?: number | null) => void
}

const nothing: Amount = { primary: '', secondary: '' }
const unknown: Amount = { primary: '-', secondary: '' }

/** One kind of asset with what the member has of it; the only board of a block is a row of its own. */
export function AssetBoard({ board, count, mode, onPress }: Props) {
  const look = useLook()
  const { width } = useWindow()
  const { id, name, remark } = board
  const value = useAsset(id)
  const { primary, secondary, fontSize } =
    value == null ? (value === null ? nothing : unknown) : describeAmount(value, assets[id], count, mode)

  // With large fonts it would be cut, and read as another amount.
  const amount = (
    <Text
      numberOfLines={1}
      allowFontScaling={false}
      style={[look.primary, fontSize !== undefined && { fontSize: scaled(fontSize, width) }]}
    >
      {primary}
      {!!secondary && <Text style={look.secondary}>{secondary}</Text>}
    </Text>
  )
  const caption = (
    <Text numberOfLines={1} style={look.name}>
      {name}
    </Text>
  )
  const isAlone = count === 1
  return (
    <Pressable
      role="link"
      aria-label={`${name} ${primary}${secondary}`}
      style={isAlone ? look.row : look.column}
      onPress={() => onPress(board, value)}
    >
      {isAlone ? (
        <>
          <View style={look.words}>
            {caption}
            {!!remark && (
              <Text numberOfLines={1} style={look.remark}>
                {remark}
              </Text>
            )}
          </View>
          {amount}
          <Image source={getImageUrlByGlobal('icon-right.png')} style={look.arrow} />
        </>
      ) : (
        <>
          {amount}
          {caption}
        </>
      )}
    </Pressable>
  )
}

const useLook = createLook({
  column: { alignItems: 'center', gap: 4, paddingVertical: 24 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 28, paddingHorizontal: 24 },
  words: { flex: 1, gap: 4 },
  primary: { fontSize: 36, lineHeight: 50, fontWeight: '700', color: '#333' },
  secondary: { fontSize: 22, lineHeight: 24, fontWeight: '500' },
  name: { fontSize: 24, lineHeight: 34, color: '#666' },
  remark: { fontSize: 22, lineHeight: 32, color: '#999' },
  arrow: { width: 28, height: 28 },
})
