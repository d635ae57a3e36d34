import { visitorOf } from '../member/members'
import type { Domain } from '../wire'

export const browseActivity: Domain = (mall) => {
  // The shops that these tasks lead to are not in the app yet: every member is done with them for today.
  mall.get('/AFFILIATE-MARKETING/front/browse_activities', (context) => {
    const ids = (context.req.query('activityIds') ?? '').split(',').map(Number)
    const times = visitorOf(context) ? 1 : 0
    return context.json(
      ids.map((id) => ({
        id,
        daily_reward_limit: 1,
        today_reward_count: times,
        today_total_reward_point: 5 * times,
      })),
    )
  })
}
