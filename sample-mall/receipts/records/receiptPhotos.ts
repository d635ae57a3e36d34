import { ago, days, type Moment } from '../../clock'
import { pictureOf } from '../../pictures/addresses'
import { credit, type Owner } from '../../points/records/ledger'

/** The photo of a till receipt, sent in for its points. */
export interface ReceiptPhoto extends Owner {
  id: number
  status: 'PROCESSING' | 'SUCCESS' | 'EXCEPTION' | 'APPROVED' | 'FAIL'
  sentAt: Moment
  picture?: string
  points?: number
  reason?: string
  /** When the staff get to it. The seeded ones wait for ever. */
  reviewedAt?: Moment
}

const POINTS_OF_A_PHOTO = 88

const seeds: Pick<ReceiptPhoto, 'status' | 'points' | 'reason' | 'picture'>[] = [
  { status: 'PROCESSING' },
  { status: 'APPROVED', points: 128 },
  { status: 'FAIL', reason: '小票照片不清晰，无法辨认消费金额与交易时间，请在光线充足处重新拍摄完整的小票' },
  { status: 'SUCCESS' },
  { status: 'EXCEPTION', picture: undefined },
  ...Array.from({ length: 18 }, (_, index) => ({ status: 'APPROVED' as const, points: 36 + index * 17 })),
]

/** The latest first. */
export const receiptPhotos = seeds.map((seed, index): ReceiptPhoto => ({
  id: seeds.length - index,
  memberId: 1,
  subsiteId: 1,
  sentAt: ago(days(0.3 + index * 5.1)),
  picture: pictureOf('tillReceipt', { amount: String(seed.points ?? 76) }),
  ...seed,
}))

export function reviewReceiptPhotos() {
  for (const photo of receiptPhotos) {
    if (photo.status !== 'PROCESSING' || Date.now() < (photo.reviewedAt ?? Infinity)) continue
    Object.assign(photo, { status: 'APPROVED', points: POINTS_OF_A_PHOTO })
    credit({ memberId: photo.memberId, subsiteId: photo.subsiteId }, 'points', POINTS_OF_A_PHOTO, '拍照积分')
  }
}
