import { readPageConfig } from '@/features/games/readPageConfig'
import type {
  CardCollection,
  CardCollectionMine,
  CardCollectionPictures,
  CollectionPuzzle,
} from '@/services/campaigns/cardCollection'
import type { Id } from '@/services/client'

export interface Piece extends CollectionPuzzle {
  /** The member's cards of it. */
  ids: Id[]
}

export const piecesOf = (detail: CardCollection, mine: CardCollectionMine): Piece[] =>
  (detail.collectionPuzzles ?? []).map((piece) => ({
    ...piece,
    ids: mine.collectionPuzzles?.find(({ sequence }) => sequence === piece.sequence)?.ids ?? [],
  }))

/** A page configuration replaces all but the picture of shared links, and has one picture for all buttons. */
export function picturesOf({ collectionPictures, pageConfig }: CardCollection): CardCollectionPictures {
  const config = readPageConfig<CardCollectionPictures>(pageConfig)
  if (!config) return collectionPictures ?? {}
  const { areaPicture, bigPicture, compositeButtonPicture } = config
  return {
    ...collectionPictures,
    areaPicture,
    bigPicture,
    compositeButtonPicture,
    ruleAreaButtonPicture: compositeButtonPicture,
  }
}

export enum CompositeButtonStatus {
  Uncollected,
  /** Every piece is there. */
  Collected,
  /** The combined set can be exchanged. */
  Convertibility,
}

export function getButtonStatus({ composited }: CardCollection, pieces: Piece[]) {
  if (composited) return CompositeButtonStatus.Convertibility
  const isComplete = pieces.length > 0 && pieces.every(({ ids }) => ids.length > 0)
  return isComplete ? CompositeButtonStatus.Collected : CompositeButtonStatus.Uncollected
}

export const rulesOf = ({ description }: CardCollection) => (description ?? '').split(/\r?\n/).filter(Boolean)
