import { Empty } from '@/components/states/Empty'
import { getImageUrlByGlobal } from '@/store/theme'

export const NoActivity = () => (
  <Empty picture={getImageUrlByGlobal('empty_ invoice.png')} label="抽奖活动不存在" />
)
