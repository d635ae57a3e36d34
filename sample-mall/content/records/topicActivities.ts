import { onDays, type Period } from '../../clock'
import { type SentId, withId } from '../../ids'
import { refuse } from '../../wire'
import { laterTopics, topicIds } from './topics'

/** A contest for the best note on a topic. */
export interface TopicActivity extends Period {
  id: number
  topicId: number
  subsiteId: number
  /** Who take part and are no members of the sample mall. */
  otherParticipants: number
}

export const topicActivityIds = { running: 651, ended: 652 }

const { coffee, outfits, flowers, family, food, weekend, thin, long } = topicIds

const rows: [topicId: number, otherParticipants: number, period?: Period][] = [
  [flowers, 12_340],
  [outfits, 2860, onDays(-30, -2)],
  [coffee, 5210],
  [food, 968],
  [family, 412],
  [weekend, 235],
  [long, 37],
  [thin, 0],
  ...laterTopics.map(({ id }, index): [number, number] => [id, 310 - index * 21]),
]

export const topicActivities = rows.map(
  ([topicId, otherParticipants, period = onDays(-10, 20)], index): TopicActivity => ({
    id: topicActivityIds.running + index,
    topicId,
    subsiteId: 1,
    otherParticipants,
    ...period,
  }),
)

export const topicActivityById = (id: SentId) => withId(topicActivities, id) ?? refuse(404, '活动不存在', 404)
