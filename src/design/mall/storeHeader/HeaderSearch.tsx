import { type HotWord, openSearch } from '@/design/goods/search/openSearch'
import { SearchBox } from '@/design/goods/search/SearchBox'
import { scaled, useWindow } from '@/platform/window'

export enum BorderStyle {
  Round,
  Square,
}

export enum TextAlign {
  Left = 'left',
  Center = 'center',
}

interface SearchLook {
  textAlign?: TextAlign
  backgroundColor?: string
  color?: string
  borderColor?: string
}

/** The look stands in `style` or, in older designs, beside it. */
export interface SearchSettings extends SearchLook {
  tends?: HotWord[]
  borderStyle?: BorderStyle
  style?: SearchLook
}

interface Props extends SearchSettings {
  first: number
  onChange: (index: number) => void
}

/** The search box in the header. It shows every hot word, whatever its time is. */
export function HeaderSearch({ tends, borderStyle, style, first, onChange, ...plain }: Props) {
  const { width } = useWindow()
  const textAlign = style?.textAlign || plain.textAlign
  return (
    <SearchBox
      hotWords={tends ?? []}
      placeholder="搜索商品/专柜"
      color={style?.color || plain.color || '#999999'}
      style={{
        justifyContent: textAlign === TextAlign.Center ? 'center' : 'flex-start',
        borderRadius: borderStyle === BorderStyle.Square ? 0 : scaled(36, width),
        backgroundColor: style?.backgroundColor || plain.backgroundColor || '#FFFFFF',
        borderColor: style?.borderColor || plain.borderColor || '#000000',
      }}
      first={first}
      onChange={onChange}
      onPress={(index) => openSearch({ hotWords: tends, index })}
    />
  )
}
