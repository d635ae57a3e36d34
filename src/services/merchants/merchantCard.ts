import { changeEntries, type Id, type PagedResult, type ServiceResponse } from '../client'

/** A merchant as a search finds it. */
export interface MerchantHit {
  id: Id
  name: string
  subsiteId: Id
  subsiteName?: string | null
  fanCount?: number | null
  /** Its shop assistants. */
  users?: { memberId: Id; avatarUrl?: string | null; cornerIconUrl?: string | null }[] | null
  logoPic?: string
  logoMiniPic?: string
  tagInfos?: { id: Id; name: string }[]
  floors?: { sid: string; name: string; address: string; sequence: number }[]
}

/** One place of a merchant, as shelves and lists draw it. */
export interface MerchantCard {
  merchantId: Id
  merchantName: string
  subsiteId: string
  logoUrl?: string
  logoMiniPicUrl?: string
  tags?: { id: Id; name: string }[]
  sid: string
  floorId: string
  floorName: string
  floorAddress: string
  sequence: number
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
