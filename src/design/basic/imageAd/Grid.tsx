import { Columns } from '@/components/lists/Columns'
import { drawRows } from '@/components/lists/drawRows'

import { Advert } from './Advert'
import type { ArrangementProps } from './arrangement'

const GAP = 26

/** Adverts side by side, or one under the other without a gap. */
export function Grid({ adverts, width, radius, onFollow, columns }: ArrangementProps & { columns: 1 | 2 }) {
  const gap = columns > 1 ? GAP : 0
  return (
    <Columns count={columns} gap={gap}>
      {drawRows(adverts, (advert, index) => (
        <Advert
          key={index}
          advert={advert}
          width={(width - (columns - 1) * gap) / columns}
          radius={radius}
          captionWidth="80%"
          onFollow={onFollow}
        />
      ))}
    </Columns>
  )
}
