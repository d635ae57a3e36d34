import { useLoad } from '@/components/hooks/useLoad'
import { saveDistribution } from '@/features/distribution/saveDistribution'
import { getIsSupportChinaums } from '@/services/distribution/distribution'
import { useStore } from '@/store/store'

async function askForChannel(signal: AbortSignal) {
  const { data } = await getIsSupportChinaums()
  if (!signal.aborted) await saveDistribution(Boolean(data))
}

/** Whether the card acquirer pays out; `undefined` until the mall has answered. After a failure, what it said last. */
export function usePayoutChannel() {
  const { loading } = useLoad(askForChannel, [], '请求失败')
  const isSupportChinaums = useStore((state) => state.distribution.isSupportChinaums)
  return loading ? undefined : isSupportChinaums
}
