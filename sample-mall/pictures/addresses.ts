import type { shopPictures } from './shop'

type Kinds = typeof shopPictures

/** The address of a picture that the store draws when it is asked for, for any record of the mall. */
export const pictureOf = <Kind extends keyof Kinds>(kind: Kind, details: Parameters<Kinds[Kind]>[0]) =>
  `/pictures/mall/${kind}?${new URLSearchParams(
    Object.entries(details).flatMap(([name, value]) => (value === undefined ? [] : [[name, String(value)]])),
  )}`
