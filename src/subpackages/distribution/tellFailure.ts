import { reportAndTell } from '@/session/reportAndTell'

export const tellFailure = (error: unknown, fallback = '请求失败') => reportAndTell(error, fallback)
