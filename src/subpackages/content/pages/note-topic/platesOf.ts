import type { Id } from '@/services/client'
import type { Topic } from '@/services/content/topic'

/** The plates that any of the topics belong to, each once, in the operator's order. */
export const platesOf = (topics: Topic[]) =>
  topics
    .flatMap(({ plates }) => plates ?? [])
    .filter((plate, index, all) => all.findIndex(({ id }) => id === plate.id) === index)
    .sort((one, other) => one.sequence - other.sequence)

export const isInPlate = (topic: Topic, plateId: Id) => !!topic.plates?.some(({ id }) => id === plateId)
