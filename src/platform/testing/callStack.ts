/**
 * The files of the calls under way, for Jest's preset. It stands in for `stacktrace-js`, which drops the brackets of a
 * folder such as `mall-app (1)`.
 */
export function getSync() {
  const places = new Error().stack!.matchAll(/^ +at (?:[^/\\]* \()?(.+):\d+:\d+\)?$/gm)
  return Array.from(places, ([, fileName]) => ({ fileName }))
}
