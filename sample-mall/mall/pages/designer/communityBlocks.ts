import type { Area } from './blocks'
import type { Operator } from './document'

interface Rotation {
  /** 0 moves on by itself, every `interval` seconds. */
  rotationMethod?: 0 | 1
  interval?: number
}

interface Tab<Entry> {
  tag: { name: string }
  list: (Entry & { timer?: [start: number, end: number] })[]
}

type MixedEntry =
  | { type: 'content'; id: number }
  | { type: 'products'; id: number; productInfo: { productId: number; goodsId: number } }
  | { type: 'image'; id: number; title: string; picture: string; imageAdInfo: { operator?: Operator } }

/** What the blocks about merchants, notes and broadcasts are configured with. */
export interface CommunityBlocks {
  merchantInfo: {
    /** 0 under a picture, 1 row by row. */
    mode: 0 | 1
    controller: ('guide' | 'telephone' | 'consult' | 'description' | 'jointhebrand')[]
    /** True shows the address. */
    locationHide?: boolean
    agreementContent?: { invitationCopy: string; privacyAgreement: string; agreementDescription: string }
  }
  merchantGuide: { style?: Area }
  /** Type 0 bars, 1 pills, 2 dots; position 1 stays at the top. */
  merchantNotes: { label: { type: 0 | 1 | 2; position: 0 | 1 }; style?: Area }
  merchantList: {
    entities: { merchantId: number }[]
    /** 0 one in a row, 1 two. */
    cardLayout: 0 | 1
    card?: { style: { borderRadius?: number; border?: string } }
    style?: Area
  }
  contentCard: {
    welcome?: string
    /** 0 leads to the member's own page, 1 to the choice of malls. */
    mode: 0 | 1
    controller: ('publish' | 'message' | 'setting')[]
    style?: Area & { color?: string }
  }
  carouselNotes: Rotation & {
    entities: Tab<{ id: number }>[]
    /** Type 0 marks the tab with a bar, 1 with a dot. A radius of 160 makes an arch. */
    card: { type: 0 | 1; style: { borderRadius: number }; title?: { style: object } }
    componentsTitle?: string
    style?: Area
  }
  categorizeCarousel: Rotation & {
    categorizeInfo: { type: 0 | 1; entities: Tab<MixedEntry>[] }
    borderRadiusImage: number
    style?: Area
  }
  recommendedNotesList: {
    /** 0 recommended, 1 followed, 2 brands. */
    entities: { label: string; value: 0 | 1 | 2; enabled: boolean }[]
    /** 0 goes on page after page, 1 shows `quantity` notes. */
    mode: 0 | 1
    quantity?: number
    label: { type: 0 | 1 | 2 | 3; position: 0 | 1; style: object }
    style?: Area
  }
  livePlayerRoom: {
    /** 0 to swipe, 1 a list, 2 a grid. */
    mode: 0 | 1 | 2
    title?: { enabled: boolean; content: string }
    all?: { enabled: boolean; operator: Operator }
    controller: ('product' | 'merchant')[]
    style?: Area
  }
}
