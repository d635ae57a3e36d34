import type { Domain } from './mall'

export const browseActivity: Domain = (mall) => {
  // The shops that these tasks lead to are not in the app yet: for everybody, they are done for today.
  mall.get('/AFFILIATE-MARKETING/front/browse_activities', (context) => {
    const ids = (context.req.query('activityIds') ?? '').split(',').map(Number)
    return context.json(
      ids.map((id) => ({
        id,
        daily_reward_limit: 1,
        today_reward_count: 1,
        today_total_reward_point: 5,
      })),
    )
  })
}
