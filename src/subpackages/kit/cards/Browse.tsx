import { Button } from '@/components/inputs/Button'
import { BroweCountDownFixedButton } from '@/features/campaigns/BroweCountDownFixedButton'
import { browseTaskManager } from '@/features/campaigns/browseTask'

import { Section } from '../Section'

/** A task of the sample mall, and the merchant that it leads to. This page stands in for that merchant's too. */
const TASK = 801
const MERCHANT = 101

export function Browse() {
  return (
    <>
      <Section title="浏览任务">
        <Button onClick={() => void browseTaskManager.startTask(TASK)}>开始浏览</Button>
      </Section>
      <BroweCountDownFixedButton merchantId={MERCHANT} />
    </>
  )
}
