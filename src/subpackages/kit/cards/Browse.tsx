import { useAction } from '@/components/hooks/useAction'
import { Button } from '@/components/inputs/Button'
import { BroweCountDownFixedButton } from '@/features/campaigns/BroweCountDownFixedButton'
import { browseTaskManager } from '@/features/campaigns/browseTask'

import { Section } from '../Section'

/** A task of the sample mall, and the merchant that it leads to. This page stands in for that merchant's too. */
const TASK = 801
const MERCHANT = 101

export function Browse() {
  const start = useAction(() => browseTaskManager.startTask(TASK))
  return (
    <>
      <Section title="浏览任务">
        <Button onClick={start.run}>开始浏览</Button>
      </Section>
      <BroweCountDownFixedButton merchantId={MERCHANT} />
    </>
  )
}
