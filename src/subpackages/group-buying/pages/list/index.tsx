import { GroupBuyingProductType } from '@/common/enums/product'

import { groupBuyingPage } from '../../groupBuyingPage'

export default groupBuyingPage({
  title: '拼团更优',
  productType: GroupBuyingProductType.GeneralProduct,
})
