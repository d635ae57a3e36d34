import { type AxiosAdapter, AxiosError } from 'axios'

import { getCurrentInstance } from '@/platform/navigation/router'
import { client } from '@/services/client'
import * as index from '@/services/index'
import { getInitRequestOptions, initRequest } from '@/services/request/initRequest'
import { tenantRecord } from '@/store/settings'
import { MEMBER_SAVE } from '@/store/slices/member'
import { SUBSITE_SAVE } from '@/store/slices/subsite'
import { TENANT_SAVE } from '@/store/slices/tenant'
import { dispatch } from '@/store/store'

import { createMall } from './createMall'
import { members, openSession, smsCode } from './member/members'

jest.mock('@/platform/overlays/dialog')
jest.mock('@/platform/overlays/loading')
jest.mock('@/platform/navigation/router')
jest.mock('@/platform/overlays/toast')

const exported: Record<string, unknown> = { ...index }

/** These shape or report something and ask nothing of the back end. */
const helpers =
  /Interceptor$|^(transform|orderTransform|checkout|process|is[A-Z]|selectedOf|with[A-Z]|getTagBy|createCaught|errorReport|captureException)/

const calls = Object.keys(exported).filter(
  (name) => typeof exported[name] === 'function' && !helpers.test(name),
)

/** What the sample mall leaves out on purpose: stored-value cards, printed codes, and what no page asks for. */
const leftOut = `
  deletePraiseByCommentId getAnnualWelfare getAnnualWelfareDetail
  getBargainActivitys getBargainBarrages getBargainRecordsItemslatest
  getBargainSuccessRecord getBusinessMallConfig getCodeVerify getCouponRules getCreditProducts
  getEventMarketPageconfigs getFrontAmapGeocodeRegeo getFrontMemberAccountRules getFrontPaymentUrl
  getFrontPointRulesDesc getFrontValidatorsGoods getGroupBuyingProucutsSubsites
  getInternalPurchaseCartsCount getInviteJhCode getLiveReplay getMapping
  getMemberCardTemplatesAlipayActivateUrl getMemberMobileLogin getMerchantFloorByTag getMerchantGuides
  getMerchantsBySids getMineBargainRecords
  getMiniprogramCodeDetails getOfflineOrders getOpenBoxActivityJhCode getPosReceiptsInvoicableStatus getQrCodeDetails getRegions getRegistrable getSceneByUuid
  getShoppingGuideInfo getStoreValueCard getStoreValueCardPaymentQRCode getStructuresArticle
  getSubsiteCategories getSubsiteExperienceRule getSubsiteMoor getWechatJhcodeUUID passportsLoginMobile
  passportsLoginWechat passportsPreRegisterMobile passportsRegister postAmountAccountsBinding
  postCouponSendCardPackages postInternalPurchaseOrder
  postMemberWechatInfoByLoginCode postMobileLogin postPhotoCrediting postPraiseByCommentId
  putInternalPurchaseCheckout putPhotoCrediting putQrRecord putStatistics receiveBalance
`

const member = { ...members[0]! }
const ids =
  'activity basket card cart goods invoice item member merchant note order product record rule saleRule topic'

/** What calls may ask for: the names in their paths, and whatever else a 1 will not do for. */
const fields: Record<string, unknown> = {
  ...Object.fromEntries(ids.split(' ').map((thing) => [`${thing}Id`, 1])),
  id: 1,
  ids: '1,2',
  page: 1,
  subsiteId: 1,
  type: index.PageType.Home,
  messageType: index.MessageType.Voice,
  keyword: '咖啡',
  mobile: member.mobile,
  number: member.mobile,
  code: smsCode,
  smsVerifyCode: smsCode,
  password: '135790',
  comment_id: 1,
  goods: { goods_id: 1, quantity: 1 },
  orderParams: [{ orderTypeEnum: 'ORDER', orderStatus: [] }],
  carts: [],
  buyer: {},
  invoice: {},
}

/**
 * Every call gets this for each of its arguments: it does for a list, and for a record with all fields. The mark tells it
 * apart also where axios has made a copy.
 */
const anything = { ...fields, length: 1, join: () => '1', isAnything: true }

/** What is sent: `{ mobile: anything }` becomes the mobile number, and under a name without a field stands a 1. */
const settled = (sent: unknown) =>
  sent &&
  JSON.parse(
    JSON.stringify(sent, (name, value) => (name && value?.isAnything ? (fields[name] ?? '1') : value)),
  )

const mall = createMall()

const askMall: AxiosAdapter = async (config) => {
  const answer = await mall.request(client.getUri(config), {
    method: config.method?.toUpperCase(),
    headers: config.headers.toJSON() as Record<string, string>,
    body: config.data,
  })
  const { status, statusText } = answer
  const data = await answer.text()
  const response = { status, statusText, headers: {}, config, data }
  if (answer.ok) return response
  throw new AxiosError(`Status ${status}`, undefined, config, undefined, {
    ...response,
    data: JSON.parse(data),
  })
}

/** Some calls end the session or the membership, so each finds both afresh. */
async function outcomeOf(name: string) {
  const userSession = openSession(Object.assign(members[0]!, member))
  dispatch({ type: MEMBER_SAVE, payload: { id: member.id, userSession } })
  const call = exported[name] as (...args: unknown[]) => Promise<unknown>
  try {
    await call(...Array(call.length).fill(anything))
    return 'answered'
  } catch (error) {
    const { response, stack } = error as AxiosError<{ message: string }>
    if (!response) return `${name} failed in the app: ${stack}`
    const { status, data } = response
    if (data.message?.startsWith('The sample mall has no')) return 'missing'
    return status < 500 && data.message ? 'refused' : `${name} failed in the mall: ${data.message}`
  }
}

test('every call that the app can make is answered by the sample mall, or refused by name', async () => {
  jest.spyOn(console, 'warn').mockImplementation()
  jest.mocked(getCurrentInstance).mockReturnValue({ router: { path: '/pages/home/index' } } as never)
  client.interceptors.request.use((config) =>
    Object.assign(config, { params: settled(config.params), data: settled(config.data) }),
  )
  initRequest({ ...getInitRequestOptions(), adapter: askMall, logoutMember: () => {} })
  dispatch({ type: TENANT_SAVE, payload: { ...tenantRecord, domain: 'http://mall.example' } })
  dispatch({ type: SUBSITE_SAVE, payload: { id: 1, subsiteName: '' } })

  const outcomes = new Map<string, string>()
  for (const name of calls) outcomes.set(name, await outcomeOf(name))

  // Only mini programs log in this way, and the app says so at once.
  outcomes.delete('postV2MembersLogin')
  const missing = calls.filter((name) => outcomes.get(name) === 'missing')
  expect(missing.toSorted()).toEqual(leftOut.trim().split(/\s+/))
  const faults = [...outcomes.values()].filter((outcome) => !/^(answered|refused|missing)$/.test(outcome))
  expect(faults).toEqual([])
  expect(outcomes.get('getProfile')).toBe('answered')
})
