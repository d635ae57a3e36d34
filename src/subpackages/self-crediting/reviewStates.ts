import { SelfCreditingReviewStatus as Status } from '@/common/enums/receipt'

interface ReviewState {
  title: string
  icon: string
  isDecided?: boolean
}

const underReview = { title: '审核中', icon: 'self-crediting/photo-under-review.png' }

const reviewStates: Partial<Record<Status, ReviewState>> = {
  [Status.Pending]: underReview,
  [Status.Fulfilled]: underReview,
  [Status.Exception]: underReview,
  [Status.Approved]: { title: '积分成功', icon: 'self-crediting/photo-credited.png', isDecided: true },
  [Status.Rejected]: { title: '审核失败', icon: 'self-crediting/photo-rejected.png', isDecided: true },
}

export const reviewStateOf = (status: Status | null): ReviewState =>
  (status && reviewStates[status]) ?? { ...underReview, title: '' }
