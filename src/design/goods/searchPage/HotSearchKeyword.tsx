import { SearchSource } from '@/common/enums/search'
import { drawRows } from '@/components/lists/drawRows'
import { useStore } from '@/store/store'
import { isClassicTheme } from '@/store/theme'

import { Chip, Chips } from './Chips'
import { SearchBlock } from './SearchBlock'

interface Props {
  title?: string
  hotSearches: string[]
  onSearch: (word: string, source: SearchSource) => void
}

/** What others search for, as the operator sees it. */
export function HotSearchKeyword({ title, hotSearches, onSearch }: Props) {
  const isClassic = useStore(isClassicTheme)
  if (!hotSearches.length) return null
  return (
    <SearchBlock title={title || '大家都在搜'} hasLine={isClassic}>
      <Chips>
        {drawRows(hotSearches, (word, index) => (
          <Chip key={index} label={word} onPress={() => onSearch(word, SearchSource.HotSearch)} />
        ))}
      </Chips>
    </SearchBlock>
  )
}
