import { useState } from 'react'
import { Pressable, Text, View } from 'react-native'

import { SearchSource } from '@/common/enums/search'
import { createLook } from '@/components/look'
import { Image } from '@/components/pictures/Image'
import { showDialog } from '@/platform/overlays/dialog'
import { scaled, useWindow } from '@/platform/window'
import { getImageUrlByGlobal } from '@/store/theme'

import { Chip, Chips } from './Chips'
import { SearchBlock } from './SearchBlock'

interface Props {
  searchHistory: string[]
  onSearch: (word: string, source: SearchSource) => void
  onClear: () => void
}

const TWO_ROWS = 160

/** What the member has searched for, folded to two rows. */
export function HistorySearchKeyword({ searchHistory, onSearch, onClear }: Props) {
  const look = useLook()
  const { width } = useWindow()
  const [isOpen, setOpen] = useState(false)
  const [height, setHeight] = useState(0)
  if (!searchHistory.length) return null

  const folded = scaled(TWO_ROWS, width)
  const hasMore = height > folded + 1

  async function askToClear() {
    if ((await showDialog({ content: '确定清空搜索历史吗？' })).confirm) onClear()
  }

  return (
    <SearchBlock
      title="搜索历史"
      hasLine
      action={
        <Pressable role="button" aria-label="清空搜索历史" hitSlop={12} onPress={() => void askToClear()}>
          <Text style={look.clear}>清空</Text>
        </Pressable>
      }
    >
      <View style={look.content}>
        <View style={[look.left, !isOpen && { maxHeight: folded }]}>
          <View onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
            <Chips>
              {searchHistory.map((word) => (
                <Chip key={word} label={word} onPress={() => onSearch(word, SearchSource.RecentSearch)} />
              ))}
            </Chips>
          </View>
        </View>
        {hasMore && (
          <Pressable
            role="button"
            aria-label={isOpen ? '收起' : '展开'}
            aria-expanded={isOpen}
            style={look.more}
            onPress={() => setOpen(!isOpen)}
          >
            <Image
              source={getImageUrlByGlobal('icon_arrow_down.png')}
              style={[look.arrow, isOpen && look.turned]}
            />
          </Pressable>
        )}
      </View>
    </SearchBlock>
  )
}

const useLook = createLook({
  clear: { fontSize: 28, color: '#007046' },
  content: { flexDirection: 'row' },
  left: { flex: 1, overflow: 'hidden' },
  more: {
    width: 64,
    height: 64,
    marginRight: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 32,
    backgroundColor: '#f6f6f6',
  },
  arrow: { width: 32, height: 32 },
  turned: { transform: 'rotate(180deg)' },
})
