import { Text, type TextStyle } from 'react-native'

import { Area, type AreaStyle } from '@/components/frames/Area'
import { Columns } from '@/components/lists/Columns'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { Image } from '@/components/pictures/Image'
import type { PageProps } from '@/design/engine/tree'
import { Linked } from '@/design/shared/Linked'
import { trackEntry } from '@/design/shared/trackTaps'
import type { LinkOperator } from '@/links/dispatcher'
import { getImageUrlByGlobal } from '@/store/theme'

interface Category {
  name: string
  picture: string
  operator?: LinkOperator
}

type Layout = 'two' | 'three' | 'list' | 'five'

interface Props extends PageProps {
  title?: string
  layout?: Layout
  entities?: Category[]
  style?: AreaStyle
}

const columns: Record<Layout, number> = { two: 2, three: 3, list: 1, five: 5 }

/** Kinds of things to look for, each with its picture. */
export default function Categories({ title, layout = 'three', entities = [], style, pageType }: Props) {
  const look = useLook()
  if (!entities.length) return null
  return (
    <Area style={style}>
      {title && (
        <Text role="heading" style={look.title}>
          {title}
        </Text>
      )}
      <Columns count={columns[layout]} gap={20}>
        {drawRows(entities, (category, index) => (
          <Linked
            key={index}
            operator={category.operator}
            label={category.name}
            style={[look.item, (layout === 'two' || layout === 'list') && look.inRow]}
            onFollow={() => trackEntry(pageType, '分类', category)}
          >
            <Image source={category.picture} contentFit="contain" style={look[`icon-${layout}`]} />
            <Text numberOfLines={layout === 'list' ? 1 : 2} style={look[`name-${layout}`]}>
              {category.name}
            </Text>
            {layout === 'list' && (
              <Image
                source={getImageUrlByGlobal('icon_right_small%402x.png')}
                contentFit="contain"
                style={look.arrow}
              />
            )}
          </Linked>
        ))}
      </Columns>
    </Area>
  )
}

const name: TextStyle = { color: '#333' }
const below: TextStyle = { ...name, textAlign: 'center' }

const useLook = createLook({
  title: { height: 128, lineHeight: 128, fontSize: 32, fontWeight: 500, color: '#333' },
  item: {
    flexGrow: 1,
    alignItems: 'center',
    padding: 8,
    borderRadius: 16,
    backgroundColor: '#fff',
  },
  inRow: { flexDirection: 'row' },
  'icon-two': { width: 112, height: 112 },
  'icon-three': { width: '100%', aspectRatio: 1 },
  'icon-list': { width: 80, height: 80 },
  'icon-five': { width: '100%', aspectRatio: 1 },
  'name-two': { ...name, maxWidth: 180, marginLeft: 24, fontSize: 28, lineHeight: 44 },
  'name-three': { ...below, maxWidth: 200, marginTop: 24, fontSize: 26, lineHeight: 40 },
  'name-list': { ...name, maxWidth: 500, marginLeft: 24, fontSize: 28, lineHeight: 44 },
  'name-five': { ...below, maxWidth: 100, marginTop: 16, fontSize: 20, lineHeight: 28 },
  arrow: { width: 16, height: 48, marginLeft: 'auto', marginRight: 16 },
})
