import { ActivityEventType } from '@/common/enums/campaign'
import { useAction } from '@/components/hooks/useAction'
import { usePageHandlers } from '@/page-shell/pageHandlers'
import { usePageInstance } from '@/platform/navigation/PageHost'
import { pageUrl } from '@/platform/navigation/url'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import { postFontShareRecord } from '@/services/distribution/shareRecord'
import { captureException } from '@/services/errorReporter'
import type { ScratchCardActivity } from '@/services/games/drawGame'
import { shareWeapp } from '@/session/wechatBridge'
import { getCurrentSubsite } from '@/store/selectors'

/** Answers the page's share event, and gives the page's own way to share. Either may earn a chance. */
export function useScratchShare(
  activity: ScratchCardActivity | undefined,
  reloadChances: () => Promise<void>,
) {
  const { path } = usePageInstance()
  const query = usePageQuery()
  const recordShare = () =>
    postFontShareRecord({ objectId: query.id ?? '', type: ActivityEventType.ScratchCard }).then(
      reloadChances,
      captureException,
    )

  usePageHandlers({
    onShareAppMessage() {
      void recordShare()
      return {
        title: activity?.shareConfig?.shareContent || activity?.shareContent || '',
        path: pageUrl(path, query),
        imageUrl: activity?.shareConfig?.sharePicture?.url || activity?.sharePicture?.url || '',
      }
    },
  })

  return useAction(async () => {
    const isShared = await shareWeapp({
      path,
      params: { ...query, subsiteId: getCurrentSubsite()?.id },
      title: activity?.shareContent ?? '',
      thumbImageUrl: activity?.sharePicture?.url ?? undefined,
    })
    if (isShared) await recordShare()
  }).run
}
