import type { MiniprogramCodeStatisticsType } from '@/common/enums/message'
import { OrderTypeEnum } from '@/common/enums/order'
import { $Storage, StorageKey } from '@/store/storage'
import { getState } from '@/store/store'

import { type Answer, get, type Id, inQuiet, put } from '../client'

/** What a member did who came through a code. */
export interface CodeStatistics {
  type: MiniprogramCodeStatisticsType
  orderId?: Id
  orderType?: string
}

interface MiniProgramCodeStatistics extends CodeStatistics {
  /** The code. */
  id?: Id
  merchantId?: Id
}

interface QrCodeStatistics extends MiniProgramCodeStatistics {
  memberId?: number
}

export const getMiniprogramCodeDetails = (id: Id): Answer =>
  get('/WEB-API/front/mini_program_codes/{id}', { id })

/** `param` is a query text; its `subsiteId` is the mall in which the code hangs. */
export const getQrCodeDetails = (code: string): Answer<{ param?: string }> =>
  get('/WEB-API/front/qrcode/{code}', { code })

export const putStatistics = (id: Id, statistics: MiniProgramCodeStatistics): Answer =>
  put('/WEB-API/front/mini_program_codes/{id}/statistics', statistics, { id }, inQuiet)

export const putQrRecord = (code: string, statistics: QrCodeStatistics): Answer =>
  put('/WEB-API/front/qrcode/{code}/record', statistics, { code }, inQuiet)

/** Nobody waits for statistics, and the request layer has reported their failure. */
const ignore = () => undefined

/** Counts a registration or an order for the codes through which the app was entered, if there were any. */
export async function tryStatisticsMiniprogramCode(statistics: CodeStatistics) {
  const [id, companionId, qrCode] = await Promise.all([
    $Storage.get<Id | undefined>(StorageKey.MiniprogramCodeId),
    $Storage.get<Id | undefined>(StorageKey.MiniprogramCodeCId),
    $Storage.get<string | undefined>(StorageKey.QrCode),
  ])
  const record: MiniProgramCodeStatistics = { ...statistics }
  if (record.orderId) record.orderType ??= OrderTypeEnum.Ordinary
  if (id) {
    record.id = id
    if (companionId) record.merchantId = companionId
    putStatistics(id, record).catch(ignore)
  }
  if (qrCode) putQrRecord(qrCode, { ...record, memberId: getState().member.entity?.id }).catch(ignore)
}
