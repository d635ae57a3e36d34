import { Empty } from '@/components/states/Empty'
import { getImageUrlByGlobal } from '@/store/theme'

export const NoMessages = () => <Empty picture={getImageUrlByGlobal('empty_ invoice.png')} label="暂无消息" />
