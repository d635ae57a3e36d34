import { useEffect } from 'react'

import { useLoad } from '@/components/hooks/useLoad'
import { useLoadingIndicator } from '@/components/hooks/useLoadingIndicator'
import { useCampaignQuery } from '@/features/campaigns/useCampaignQuery'
import { type PagePictures, readPageConfig } from '@/features/games/readPageConfig'
import { useGameStart } from '@/features/games/useGameStart'
import { showToast } from '@/platform/overlays/toast'
import { getOpenBoxActivityById, type OpenBoxActivity } from '@/services/games/drawGame'

type Picture =
  | 'activityPicture'
  | 'rulePictureIcon'
  | 'rulePicture'
  | 'audioOpenPicture'
  | 'audioClosePicture'
  | 'buttonBackgroundPicture'
  | 'giftBoxPicture'
  | 'giftBoxCartoonPicture'
  | 'sharePicture'

export interface OpenBoxPageConfig extends PagePictures<Picture> {
  audioUrl?: { url?: string | null } | null
  /** "NONE" for a plain button. */
  buttonBackgroundStyle?: string | null
  buttonColor?: string | null
  buttonBackgroundColor?: string | null
  /** Where points can be earned. */
  linkType?: { linkPath?: string | null; linkParams?: Record<string, string | number> | null } | null
}

export interface OpenBoxGame extends OpenBoxActivity {
  config: OpenBoxPageConfig
}

async function loadDetail(id: string): Promise<OpenBoxGame> {
  const { data } = await getOpenBoxActivityById(id)
  return { ...data, config: readPageConfig<OpenBoxPageConfig>(data.pageConfig) ?? {} }
}

/** The activity that the page's address or mini-program code names. */
export function useOpenBoxActivity() {
  const id = useCampaignQuery().id || undefined
  useEffect(() => {
    if (!id) showToast({ title: '无效的活动id' })
  }, [id])
  const activity = useLoad(!!id && (() => loadDetail(id)), [id])
  useGameStart(activity)
  useLoadingIndicator(activity.loading && !activity.data)
  return { id, activity }
}
