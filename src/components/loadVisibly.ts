import { sleep } from '@/common/pure/promises'
import { hideLoading, showLoading } from '@/platform/loading'

const SHORTEST = 800
const STEP = 300

/** Shows the loading indicator during the work, and long enough to be read when the answer comes at once. */
export async function loadVisibly<Result>(work: () => Promise<Result>) {
  const start = Date.now()
  showLoading({ title: '加载中', mask: true })
  try {
    return await work()
  } finally {
    while (Date.now() - start < SHORTEST) await sleep(STEP)
    hideLoading()
  }
}
