import { sleep } from '@/common/pure/promises'
import { showLoadingWhile } from '@/platform/overlays/loading'

const SHORTEST = 800
const STEP = 300

/** Shows the loading indicator during the work, and long enough to be read when the answer comes at once. */
export function loadVisibly<Result>(work: () => Promise<Result>) {
  const start = performance.now()
  return showLoadingWhile({ title: '加载中', mask: true }, () =>
    work().finally(async () => {
      while (performance.now() - start < SHORTEST) await sleep(STEP)
    }),
  )
}
