import { useSelector } from 'react-redux'
import { applyMiddleware, combineReducers, legacy_createStore as createStore } from 'redux'
import { thunk, type ThunkDispatch } from 'redux-thunk'

import { useOptionalPageInstance } from '@/platform/navigation/pageContext'

import { afterSale } from './slices/afterSale'
import { carts } from './slices/carts'
import { checkout } from './slices/checkout'
import { consignee } from './slices/consignee'
import { coupons } from './slices/coupons'
import { creditShop } from './slices/creditShop'
import { distribution } from './slices/distribution'
import { endedSession } from './slices/endedSession'
import { floatingActionButton } from './slices/floatingActionButton'
import { globalData } from './slices/globalData'
import { internalPurchase } from './slices/internalPurchase'
import { keptSubsites } from './slices/keptSubsites'
import { loginHook } from './slices/loginHook'
import { mallActivity } from './slices/mallActivity'
import { member } from './slices/member'
import { memberCard } from './slices/memberCard'
import { merchantProduct } from './slices/merchantProduct'
import { message } from './slices/message'
import { orderTrack } from './slices/orderTrack'
import { pay } from './slices/pay'
import { popAds } from './slices/popAds'
import { privacy } from './slices/privacy'
import { profile } from './slices/profile'
import { protocol } from './slices/protocol'
import { subsite } from './slices/subsite'
import { systemConfig } from './slices/systemConfig'
import { systeminfo } from './slices/systeminfo'
import { tabBar } from './slices/tabBar'
import { tenant } from './slices/tenant'
import { theme } from './slices/theme'
import { video } from './slices/video'

const reduceSlices = combineReducers({
  systeminfo,
  subsite,
  member,
  profile,
  orderTrack,
  tenant,
  carts,
  checkout,
  consignee,
  protocol,
  merchantProduct,
  popAds,
  coupons,
  systemConfig,
  loginHook,
  creditShop,
  afterSale,
  tabBar,
  globalData,
  internalPurchase,
  video,
  theme,
  distribution,
  privacy,
  message,
  floatingActionButton,
  mallActivity,
  memberCard,
  pay,
  endedSession,
  keptSubsites,
})

export type RootState = ReturnType<typeof reduceSlices>

export const SLICES_SAVE = 'store/saveSlices'

/** Puts whole slices in the place of what the store holds. */
interface SlicesSave {
  type: typeof SLICES_SAVE
  payload: Partial<RootState>
}

const rootReducer = (state: RootState | undefined, action: Parameters<typeof reduceSlices>[1] | SlicesSave) =>
  action.type === SLICES_SAVE ? { ...state!, ...action.payload } : reduceSlices(state, action)

/** Everything that a slice answers to, with its payload. */
export type Action = Parameters<typeof rootReducer>[1]
export type Dispatch = ThunkDispatch<RootState, undefined, Action>

/** An action that runs with the store in hand, and may call others. */
export type Deferred<Result = void> = (dispatch: Dispatch, getState: () => RootState) => Result

// Redux recommends its toolkit, of which we would use this line alone: it would weigh 58 kB on the start.
export const store = createStore(rootReducer, applyMiddleware(thunk))

export const dispatch: Dispatch = store.dispatch
export const getState = store.getState
export const initialState = getState()

/**
 * What a component reads of the store; it is drawn again when that changes. The pages of a member whose session the
 * back end has ended still see that member while the login lies above them, and those below a link's page their mall.
 */
export function useStore<Selected>(
  select: (state: RootState) => Selected,
  isEqual?: (one: Selected, other: Selected) => boolean,
) {
  const key = useOptionalPageInstance()?.key ?? ''
  return useSelector((state: RootState) => {
    const { entity: ended } = state.endedSession
    const kept = ended?.pageKeys.includes(key) ? ended.kept : undefined
    const subsite = state.keptSubsites[key]
    return select(kept || subsite ? { ...state, ...kept?.slices, ...(subsite && { subsite }) } : state)
  }, isEqual)
}
