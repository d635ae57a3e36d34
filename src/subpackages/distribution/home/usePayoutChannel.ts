import { useLoad } from '@/components/hooks/useLoad'
import { saveDistribution } from '@/features/distribution/saveDistribution'
import { getIsSupportChinaums } from '@/services/distribution/distribution'

export async function askForChannel(signal?: AbortSignal) {
  const isSupportChinaums = Boolean((await getIsSupportChinaums()).data)
  if (!signal?.aborted) saveDistribution(isSupportChinaums)
  return isSupportChinaums
}

/**
 * Whether the card acquirer pays out. What a member applies with and where commission goes depend on it, so a failure
 * must not pass for "no".
 */
export const usePayoutChannel = () => useLoad(askForChannel, [], '请求失败')
