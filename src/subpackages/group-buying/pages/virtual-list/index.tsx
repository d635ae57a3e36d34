import { GroupBuyingProductType } from '@/common/enums/product'

import { groupBuyingPage } from '../../groupBuyingPage'

export default groupBuyingPage({ title: '拼券', productType: GroupBuyingProductType.VirtualGoods })
