import { useState } from 'react'

import { OrderTypeEnum } from '@/common/enums/order'
import { useAction } from '@/components/hooks/useAction'
import { usePageHandlers } from '@/page-shell/pageHandlers'
import { sharePage } from '@/page-shell/sharing'
import { MemberError } from '@/platform/MemberError'
import { appRouter } from '@/platform/navigation/appRouter'
import { pageUrl } from '@/platform/navigation/url'
import { showLoadingWhile } from '@/platform/overlays/loading'
import { showToast } from '@/platform/overlays/toast'
import { askQuietly, type Id } from '@/services/client'
import { getBargainActivityJhCode } from '@/services/mall/miniProgramCode'
import { postBargainRecords, postBargainRecordsItem, type ShelfBargain } from '@/services/promotions/bargain'
import { checkLoginByTenant } from '@/session/login/loginPage'
import { getCurrentSubsite } from '@/store/selectors'
import { getCheckoutPathByTenant } from '@/store/tenant'

import type { Step } from './choices'

const ownPage = '/subpackages/market/bargain/pages/detail/index'

interface Shown {
  id?: string
  activity?: ShelfBargain
  /** The bargaining that friends can help with. */
  openId?: Id
  readAgain: () => Promise<unknown>
}

/** What the page's buttons do. */
export function useSteps({ id = '', activity, openId = '', readAgain }: Shown) {
  const [hasHelped, setHelped] = useState(false)
  const [code, setCode] = useState<{ image: string; isShown: boolean }>()

  usePageHandlers({
    onShareAppMessage: () => ({
      path: pageUrl(ownPage, { id, bid: openId || undefined }),
      imageUrl: activity?.bargainGoods?.pictureUrl ?? '',
      title: `${openId ? '帮我砍价！' : ''}${activity?.bargainGoods?.productName ?? activity?.name ?? ''}`,
    }),
  })

  const steps: Record<Step, () => unknown> = {
    async start() {
      await showLoadingWhile({ title: '加载中' }, () => postBargainRecords(id).then(readAgain))
    },
    async help() {
      await showLoadingWhile({ title: '加载中' }, () => postBargainRecordsItem(openId))
      setHelped(true)
      showToast({ title: '助力成功' })
      await askQuietly(readAgain)
    },
    async invite() {
      if (await sharePage()) showToast({ title: '分享成功' })
    },
    async showCode() {
      const scene = { id, bid: openId, subsiteId: getCurrentSubsite()?.id }
      const { image } = (await showLoadingWhile({ title: '加载中' }, () => getBargainActivityJhCode(scene)))
        .data
      if (!image) throw new MemberError('生成二维码失败')
      setCode({ image: `data:image/png;base64,${image}`, isShown: true })
    },
    bargainToo: () => () => appRouter.navigateTo({ url: pageUrl(ownPage, { id }) }),
    buy: () => () =>
      appRouter.navigateTo({
        url: pageUrl(getCheckoutPathByTenant(), { orderType: OrderTypeEnum.Bargain, activityId: id }),
      }),
    seeOrders: () => () =>
      appRouter.navigateTo({ url: pageUrl('/subpackages/my-orders/index', { type: 0 }) }),
  }

  const take = useAction(
    (step: Step) => (step === 'bargainToo' || checkLoginByTenant() ? steps[step]() : undefined),
    '请稍后重试',
  )
  const hideCode = () => setCode((last) => last && { ...last, isShown: false })
  return { take: take.run, hasHelped, code, hideCode }
}
