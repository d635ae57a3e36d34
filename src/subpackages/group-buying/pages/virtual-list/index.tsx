import { GroupBuyingProductType } from '@/common/enums/product'

import { groupBuyingPage } from '../../groupBuyingPage'

export default groupBuyingPage(GroupBuyingProductType.VirtualGoods)
