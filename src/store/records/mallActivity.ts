import type {
  MallActivityStatus,
  MallActivityTicketPurchaseTimeLimitTimeType,
  MallActivityTicketPurchaseTimeLimitTimeUnit,
  MallActivityTicketType,
  MallActivityType,
  RegistrationStatus,
} from '@/common/enums/mallActivity'

type Id = number | string

/** An event in the mall, for which members register or buy tickets. */
export interface MallActivityDetail {
  id: Id
  basicInfo?: MallActivityBasicInfo | null
  pageInfo?: {
    picture?: { url?: string | null } | null
    sharePosterPicture?: { url?: string | null } | null
    /** Markup: the introduction. */
    info?: string | null
  } | null
  ticketPurchaseCondition?: TicketPurchaseCondition | null

  // These come from calls of their own. Lists join only the first.
  ticketPurchaseInfo?: TicketPurchaseInfo | null
  shoppingGuide?: { id: Id; wechatCardPicture?: string | null } | null
  /** Of some who take part. */
  wechatAvatars?: string[] | null
  shoppingRewardTag?: ShoppingRewardTag[] | null
}

/** A service that comes with taking part, or the points that it earns. */
export interface ShoppingRewardTag {
  id: Id
  name: string | null
  description?: string | null
  isPoints?: boolean | null
}

export interface MallActivityTag {
  id: Id
  name: string | null
}

export interface MallActivityTime {
  /** The first and the last day: texts that begin with "YYYY-mm-dd". */
  startTime?: string | null
  endTime?: string | null
  /** Texts that begin with "HH:MM". */
  dailyStartTime?: string | null
  dailyEndTime?: string | null
}

export interface MallActivityBasicInfo {
  name?: string | null
  type?: MallActivityType | null
  ticketType?: MallActivityTicketType | null
  status?: MallActivityStatus | null
  activityTags?: MallActivityTag[] | null
  canShare?: boolean | null
  addressName?: string | null
  address?: string | null
  servicePhone?: string | null
  /** The member of the community whose idea it was. */
  initiator?: {
    memberId: Id
    nickname?: string | null
    avatar?: string | null
    follow?: boolean | null
  } | null
  mallActivityTime?: MallActivityTime | null
  /** When registration or sale opens. */
  earliestSaleTime?: string | null
  /** Markup: the terms of taking part. */
  participationClause?: string | null
}

/** Who may take part, until when, and what the registration asks. */
export interface TicketPurchaseCondition {
  basicCondition?: {
    /** "mm-dd" */
    birthdayStartDate?: string | null
    birthdayEndDate?: string | null
    gender?: 'MAN' | 'WOMAN' | 'UNKNOWN' | null
    memberCardLevels?: { name: string | null }[] | null
  } | null
  /** Registration closes at `endTime`, or so many days or hours from the start or the end. */
  ticketPurchaseTimeLimit?: {
    endTimeType?: MallActivityTicketPurchaseTimeLimitTimeType | null
    endTime?: string | null
    endTimeValue?: number | null
    endTimeUnit?: MallActivityTicketPurchaseTimeLimitTimeUnit | null
  } | null
  showName?: boolean | null
  showMobile?: boolean | null
  /** JSON text: the fields of the activity's own form. */
  customExtensionCondition?: string | null
  /** How many rounds a member may take part in, a day and in all. */
  roundDailyLimit?: number | null
  roundTotalLimit?: number | null
}

/** How far a member can take part in an activity. */
export interface TicketPurchaseInfo {
  /** The activity. */
  id: Id
  participationStatus?: RegistrationStatus | null
  availableStock?: number | null
  unstartedSalesRoundQuantity?: number | null
  /** When the sale of the next round begins. */
  earliestUnstartedRoundSalesTime?: string | null
  memberPurchasable?: boolean | null
  cheapestPointPrice?: number | null
  cheapestSalesPrice?: number | null
  allTicketsFree?: boolean | null
  hasMultipleNonFreeTickets?: boolean | null
}
