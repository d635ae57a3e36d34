export interface Merchant {
  /** Begins with the id of the merchant's mall, before a comma. */
  id: string
  merchantId: number
  subSiteId?: number
  subsiteId?: number
  merchantName?: string
  logoUrl?: string
  /** Carries the wall's tag. */
  isCheck?: boolean
}

export interface Card {
  title: string
  content?: string
  /** The words beside the title that open the QR code. */
  qrDescribe?: string
  /** The QR code. */
  picture?: string
  entities?: Merchant[]
}

/** The cards with the merchants whose names contain the words. */
export function findBrands(cards: Card[], words: string) {
  const wanted = words.trim().toLowerCase()
  if (!wanted) return cards
  return cards
    .map((card) => ({
      ...card,
      entities: card.entities?.filter(({ merchantName }) => merchantName?.toLowerCase().includes(wanted)),
    }))
    .filter(({ entities }) => entities?.length)
}

/** The mall to which a merchant belongs. */
export const subsiteOf = ({ subSiteId, subsiteId, id }: Merchant) =>
  subSiteId || subsiteId || String(id).split(',')[0]
