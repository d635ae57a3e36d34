export function describeDistance(kilometres: number) {
  return kilometres > 1 ? `距您${kilometres.toFixed(2)}公里` : `距您${Math.round(kilometres * 1000)}米`
}
