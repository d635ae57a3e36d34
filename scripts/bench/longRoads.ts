import { routeOf } from '../pages/example'
import type { Visit } from './visits'

/** Why a page needs more than two round trips in a row. */
const reasons: Record<string, string> = {}

const tellTrip = (calls: string[]) => calls.map((call) => call.replace(/[?{].*/s, '').trim()).join(', ')

/** Of each route, the visit that took the most round trips, where they were more than two. */
export function findLongRoads(visits: Visit[]) {
  const longestLast = visits
    .filter(({ trips }) => trips.length > 2)
    .toSorted((a, b) => a.trips.length - b.trips.length)
  const longest = new Map(longestLast.map((visit) => [routeOf(visit.address), visit]))
  const explained: string[] = []
  const unexplained: string[] = []
  for (const [route, { address, trips }] of longest) {
    const reason = reasons[route]
    if (reason) explained.push(`${route}, ${trips.length} trips: ${reason}`)
    else unexplained.push([address, ...trips.map(tellTrip)].join('\n              '))
  }
  return { explained, unexplained }
}
