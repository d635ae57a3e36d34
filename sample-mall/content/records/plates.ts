import { laterTopics, topicIds } from './topics'

const { coffee, outfits, flowers, family, food, weekend, thin, long } = topicIds
const later = laterTopics.map(({ id }) => id)

/** The sections of the community. The coffee topic is in two of them. */
export const plates = [
  { id: 621, name: '吃喝', sequence: 1, topicIds: [coffee, food, ...later.slice(0, 4)] },
  { id: 622, name: '好物', sequence: 2, topicIds: [outfits, flowers, ...later.slice(4, 8)] },
  { id: 623, name: '玩乐', sequence: 3, topicIds: [coffee, family, weekend, thin, long, ...later.slice(8)] },
]

export const platesOfTopic = (topicId: number) => plates.filter((plate) => plate.topicIds.includes(topicId))
