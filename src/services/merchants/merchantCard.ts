import { changeEntries, type Id, type PagedResult, type ServiceResponse } from '../client'

/** A merchant as a search finds it. */
export interface MerchantHit {
  id: Id
  name: string | null
  subsiteId: Id
  subsiteName?: string | null
  fanCount?: number | null
  /** Its shop assistants. */
  users?: { memberId: Id; avatarUrl?: string | null; cornerIconUrl?: string | null }[] | null
  logoPic?: string | null
  logoMiniPic?: string | null
  tagInfos?: { id: Id; name: string | null }[] | null
  floors?:
    | { sid: string | null; name: string | null; address: string | null; sequence: number | null }[]
    | null
}

/** One place of a merchant, as shelves and lists draw it. */
export interface MerchantCard {
  merchantId: Id
  merchantName: string | null
  subsiteId: string
  logoUrl?: string | null
  logoMiniPicUrl?: string | null
  tags?: { id: Id; name: string | null }[] | null
  sid: string | null
  floorId: string | null
  floorName: string | null
  floorAddress: string | null
  sequence: number | null
  promotion: { awardValue: number; birthdayTimes: number; festivalTimes: number; lowerValue: number }
}

const noFloor = { sid: '', name: '', address: '', sequence: 0 }

const toCards = (merchant: MerchantHit): MerchantCard[] =>
  (merchant.floors?.length ? merchant.floors : [noFloor]).map((floor) => ({
    merchantId: merchant.id,
    merchantName: merchant.name,
    subsiteId: String(merchant.subsiteId),
    logoUrl: merchant.logoPic,
    logoMiniPicUrl: merchant.logoMiniPic,
    tags: merchant.tagInfos,
    sid: floor.sid,
    floorId: floor.sid,
    floorName: floor.name,
    floorAddress: floor.address,
    sequence: floor.sequence,
    promotion: { awardValue: 0, birthdayTimes: 0, festivalTimes: 0, lowerValue: 0 },
  }))

/** A merchant with several floors becomes as many cards. */
export const transformResponseMerchants = (
  response: ServiceResponse<PagedResult<MerchantHit>>,
): ServiceResponse<PagedResult<MerchantCard>> => changeEntries(response, toCards)
