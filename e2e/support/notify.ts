import type { Phone } from '../../scripts/phone'

/** The banner of a notification appears, with 中奖 to tap. */
export const notify = ({ page }: Phone, targetType: string, params: object) =>
  page.evaluate(
    (extras) =>
      fetch('/push', { method: 'POST', body: JSON.stringify({ title: '中奖', content: '', extras }) }),
    { targetType, targetUrl: JSON.stringify(params) },
  )
