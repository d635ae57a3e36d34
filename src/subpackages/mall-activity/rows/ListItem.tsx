import { memo } from 'react'

import { useThemeTones } from '@/components/hooks/useThemeTones'

import { ClassicRow } from './ClassicRow'
import type { RowProps } from './rowProps'
import { SimplicityRow } from './SimplicityRow'

/** An activity in a list, in the look of the theme. */
export const ListItem = memo(function ListItem(props: RowProps) {
  const { isSimple } = useThemeTones()
  return isSimple ? <SimplicityRow {...props} /> : <ClassicRow {...props} />
})
