import type { ReactNode } from 'react'
import { View } from 'react-native'

import type { Load } from '@/components/hooks/useLoad'
import { createLook } from '@/components/look'
import { Empty } from '@/components/states/Empty'
import { LoadFailure } from '@/components/states/LoadFailure'
import type { Category } from '@/services/goods/catalog'
import { getImageUrlByGlobal } from '@/store/theme'

import { CategorySearchBar } from '../bars/CategorySearchBar'

export interface TemplateProps {
  /** Called before a page opens from which the member expects to come back to the same view. */
  beforeGoToNext: () => void
}

interface Props {
  load: Load<Category[]>
  /** For a mall that has categories. */
  children: ReactNode
}

/** What every template stands in: the whole page, with the search bar at its top. */
export function TemplateFrame({ load, children }: Props) {
  const look = useLook()
  const isEmpty = load.data?.length === 0
  return (
    <View style={look.template}>
      <CategorySearchBar />
      <View style={look.line} />
      {load.failed && <LoadFailure error={load.error} onRetry={load.reload} />}
      {isEmpty && <Empty picture={getImageUrlByGlobal('empty-search.png')} label="暂无商品分类" />}
      {!load.failed && !isEmpty && children}
    </View>
  )
}

/** The column of categories, and beside it what the chosen one holds. */
export function TemplateBody({
  column,
  isRuled,
  children,
}: {
  column: ReactNode
  isRuled?: boolean
  children: ReactNode
}) {
  const look = useLook()
  return (
    <View style={[look.body, isRuled && look.ruled]}>
      {column}
      <View style={look.secondary}>{children}</View>
    </View>
  )
}

const useLook = createLook(
  {
    template: { flex: 1, backgroundColor: '#fff' },
    line: { height: 0, backgroundColor: '#000000' },
    body: { flex: 1, flexDirection: 'row' },
    ruled: { borderTopWidth: 2, borderColor: '#f0f0f0' },
    secondary: { flex: 1, backgroundColor: '#fff' },
  },
  { template: { backgroundColor: 'transparent' }, line: { height: 1 }, ruled: { borderTopWidth: 0 } },
)
