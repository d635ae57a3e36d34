import { OperatorType } from './dispatcher'
import { navigateToNamed } from './navigateToNamed'
import type { Query } from './pageQueries'

interface OldTarget {
  type?: OperatorType
  /** What the target is called today. */
  target: string
  /** The link leads nowhere without at least one of these. */
  needs?: string[]
  /** Makes today's parameters of the old ones. */
  toParams?: (params: Query) => Query
}

/** The page takes an `id` for that of a navigation entry; here it is the category's. */
const toCategory = ({ id, c, vc, ...params }: Query): Query => {
  const isVirtual = params.type === 'virtualCategory'
  const category = { categoryId: c, virtualCategoryIds: vc, ...params }
  if (id === undefined) return category
  return isVirtual ? { ...category, virtualCategoryIds: id } : { ...category, categoryId: id }
}

const product: OldTarget = {
  target: 'productDetail',
  needs: ['id', 'productId'],
  toParams: (params) => ({ productId: params.id, ...params }),
}

/** Notifications, adverts and coupons still name their links in this way. */
const oldTargets: Record<string, OldTarget> = {
  popupPicture: { type: OperatorType.Popup, target: 'popupPicture', needs: ['url'] },
  category: {
    target: 'searchResult',
    needs: ['id', 'c', 'vc', 'categoryId', 'virtualCategoryIds'],
    toParams: toCategory,
  },
  categoryNav: {
    target: 'category',
    toParams: (params) => ({ categoryId: params.id, ...params }),
  },
  categoryNavProduct: { target: 'searchResult' },
  checkinIndex: {
    target: 'checkIn',
    toParams: (params) => ({ ...params, linkType: 'minirogramCode' }),
  },
  creditEshopDetails: {
    target: 'credit.creditShopDetail',
    needs: ['id'],
    toParams: (params) => ({ ...params, saleRuleId: params.id, linkType: 'credit.creditShopDetail' }),
  },
  good: {
    target: 'productDetail',
    needs: ['id'],
    toParams: (params) => ({ ...params, goodsId: params.id }),
  },
  product,
  couponProduct: product,
  couponProductInfoGroupBuying: { target: 'storePage', toParams: () => ({}) },
  liveInfo: {
    target: 'livePlayerRoom',
    needs: ['roomid'],
    toParams: ({ roomid, name }) => ({ id: roomid, name }),
  },
  subsite: { type: OperatorType.StoreChange, target: 'storePage', needs: ['id'] },
  miniprogram: { type: OperatorType.OpenApp, target: 'weapp', needs: ['appId'] },
}

const isGiven = (value: unknown) => value !== undefined && value !== null && value !== ''

/** Follows an old link. True when it leads nowhere. */
export function oldSassNavigateTo(linkType?: string | null, given?: Query | null, isRetainPage = true) {
  if (!linkType || linkType === 'none') return true
  const linkParams = given ?? {}
  // What is not in the table is called today as it was then.
  const old: OldTarget = Object.hasOwn(oldTargets, linkType) ? oldTargets[linkType]! : { target: linkType }
  if (old.needs && !old.needs.some((name) => isGiven(linkParams[name]))) return true
  const params = old.toParams?.(linkParams) ?? linkParams
  void navigateToNamed(old.type ?? OperatorType.Navigate, { ...params, target: old.target }, isRetainPage)
  return false
}

/** The parameters as the back end sends them. A broken text counts as none. */
function readParams(text: string): Query {
  try {
    return Object(JSON.parse(text))
  } catch {
    return {}
  }
}

/** Follows the link of a notification, which any app on the phone can fake. */
export const followNotification = (targetType: string, targetUrl: string) =>
  oldSassNavigateTo(targetType, { ...readParams(targetUrl), isFromOutside: true })

/** Follows the link of a message in the message centre. */
export const pushAndSiteMailSceneTypeNavigateTo = (targetType: string, targetUrl?: string) =>
  oldSassNavigateTo(targetType, readParams(targetUrl || '{}'))
