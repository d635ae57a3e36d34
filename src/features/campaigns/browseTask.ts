import { BrowseTargetPageType } from '@/common/enums/campaign'
import { OperatorType } from '@/links/dispatcher'
import { navigateToNamed } from '@/links/navigateToNamed'
import { getBrowseActivityTargetPageInfo } from '@/services/campaigns/browseActivity'
import type { Id } from '@/services/client'
import { captureException } from '@/services/errorReporter'

/** The member's way to the pages that earn points for being looked at. */
export const browseTaskManager = {
  async startTask(activityId: Id) {
    try {
      const { data: page } = await getBrowseActivityTargetPageInfo(activityId)
      await navigateToNamed(
        OperatorType.Navigate,
        page.targetPageType === BrowseTargetPageType.GoodsDetailPages
          ? { target: 'productDetail', goodsId: page.goodsId }
          : { target: 'merchant', id: page.merchantId },
      )
    } catch (error) {
      captureException(error)
    }
  },
}
