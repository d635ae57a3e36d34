import { initialState, type RootState } from './store'

type Names = keyof RootState

/**
 * Whose each slice is. A logout puts those of the member back to their start. Of a slice that holds something of both,
 * a function gives what it leaves.
 */
const owners: { [Name in Names]: 'phone' | 'member' | ((state: RootState[Name]) => RootState[Name]) } = {
  member: 'member',
  profile: 'member',
  memberCard: 'member',
  message: 'member',
  consignee: 'member',
  carts: (state) => ({
    ...state,
    count: 0,
    entity: { carts: [] },
    specification: undefined,
    reward: undefined,
  }),
  checkout: 'member',
  internalPurchase: 'member',
  creditShop: 'member',
  mallActivity: 'member',
  pay: 'member',
  orderTrack: 'member',
  afterSale: 'member',
  coupons: 'member',
  distribution: 'member',

  systeminfo: 'phone',
  subsite: 'phone',
  tenant: 'phone',
  protocol: 'phone',
  merchantProduct: 'phone',
  popAds: 'phone',
  systemConfig: 'phone',
  // It is there to survive a login.
  loginHook: 'phone',
  tabBar: 'phone',
  globalData: 'phone',
  video: 'phone',
  theme: 'phone',
  privacy: 'phone',
  floatingActionButton: 'phone',
  // The member is known by it when they log in again.
  endedSession: 'phone',
  keptSubsites: 'phone',
}

const names = (Object.keys(owners) as Names[]).filter((name) => owners[name] !== 'phone')

const pick = (give: (name: Names) => unknown): Partial<RootState> =>
  Object.fromEntries(names.map((name) => [name, give(name)]))

/** The slices with something of the member in them. */
export const getMemberSlices = (state: RootState) => pick((name) => state[name])

/** The same slices, as a logout leaves them. */
export const emptyMemberSlices = (state: RootState) =>
  pick((name) => {
    const leave = owners[name] as 'member' | ((slice: unknown) => unknown)
    return leave === 'member' ? initialState[name] : leave(state[name])
  })
