import type { Id } from '@/services/client'
import type { NoteListItem } from '@/services/content/noteListItem'
import { Sensors } from '@/session/tracking/analytics'
import { type MerchantPageClickType, SensorsEvent } from '@/session/tracking/analyticsVocabulary'
import { track } from '@/session/tracking/tracker'
import { EC_FAV_MERCHANT_CHANGE } from '@/session/tracking/trackerEvents'

/** What tracking tells of a merchant. All of it is missing until the merchant has been loaded. */
export interface TrackedMerchant {
  id?: Id
  subsiteId?: Id
  name?: string | null
}

export const trackFollowChange = ({ id, subsiteId, name }: TrackedMerchant, action: 'add' | 'del') =>
  track({
    name: EC_FAV_MERCHANT_CHANGE,
    trigger: 'onClickLeft',
    data: { subsiteId: subsiteId ?? '', merchantId: id ?? '', merchantName: name ?? '', action },
  })

/** A tap on a merchant's page. */
export const trackBrandpageClick = (
  merchant: TrackedMerchant | undefined,
  clickType: MerchantPageClickType,
  note?: NoteListItem & { label: string },
) =>
  Sensors.track(SensorsEvent.BrandpageClick, {
    brandpage_name: merchant?.name ?? '',
    brandpage_clicktype: clickType,
    author_name: note?.authorMemberInfo?.nickName ?? '',
    author_id: note?.authorMemberId ?? '',
    note_id: note?.noteId ?? '',
    note_name: note?.title ?? '',
    note_label: note?.label ?? '',
    goods_code: '',
    goods_name: '',
  })
