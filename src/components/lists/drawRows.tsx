import type { ReactElement } from 'react'

import { ErrorBoundary } from '@/platform/ErrorBoundary'
import { captureException } from '@/services/errorReporter'

type Drawn = ReactElement | false | null | undefined

/** Throws the error inside the boundary of one row, so that only that row is missing. */
function Failed({ error }: { error: unknown }): never {
  throw error
}

const reportRow = (error: Error) => captureException({ leftOut: 'a row', error })

/** A row that cannot be drawn is left out and reported. Another row that gets its views is tried anew. */
export function drawRow(row: unknown, draw: () => Drawn, key?: number) {
  let element: Drawn
  try {
    element = draw()
  } catch (error) {
    element = <Failed error={error} />
  }
  return (
    element && (
      <ErrorBoundary key={element.key ?? key} subject={row} onError={reportRow}>
        {element}
      </ErrorBoundary>
    )
  )
}

/**
 * The rows of a list or shelf, each by itself: one that cannot be drawn is left out and reported, and the others stand.
 * A list that the server has left out is an empty one. `LongList` and `PagedList` have this built in.
 *
 *     <WaterFall>{drawRows(notes, (note) => <NoteCard key={note.id} note={note} />)}</WaterFall>
 */
export const drawRows = <Row,>(
  rows: readonly Row[] | null | undefined,
  draw: (row: Row, index: number) => Drawn,
) => (rows ?? []).map((row, index) => drawRow(row, () => draw(row, index), index))
