import { dateFormat } from '@/common/pure/dates'

export const feedbackTime = (time?: string | null) => dateFormat('YYYY-mm-dd HH:MM', time)
