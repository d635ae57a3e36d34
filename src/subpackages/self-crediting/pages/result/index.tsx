import { Submitted } from '@/features/receipts/Submitted'
import { appRouter } from '@/platform/navigation/appRouter'

import { selfCreditingPages } from '../../selfCreditingPages'
import { withCreditingFrame } from '../../withCreditingFrame'

const SelfCreditingResultPage = () => (
  <Submitted
    title="小票提交成功"
    hint="客服人员正在审核，建议留存小票至积分成功哦~"
    review={{
      label: '查看审核记录',
      onPress: () => appRouter.redirectTo({ url: selfCreditingPages.record }),
    }}
    onward={{ label: '再拍一张', onPress: () => appRouter.redirectTo({ url: selfCreditingPages.main }) }}
  />
)

export default withCreditingFrame(SelfCreditingResultPage, { hasClearBar: true })
