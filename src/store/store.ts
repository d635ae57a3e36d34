import { combineReducers, configureStore, type ThunkDispatch } from '@reduxjs/toolkit'
import { useSelector } from 'react-redux'

import { afterSale } from './slices/afterSale'
import { carts } from './slices/carts'
import { checkout } from './slices/checkout'
import { consignee } from './slices/consignee'
import { coupons } from './slices/coupons'
import { creditShop } from './slices/creditShop'
import { distribution } from './slices/distribution'
import { floatingActionButton } from './slices/floatingActionButton'
import { globalData } from './slices/globalData'
import { internalPurchase } from './slices/internalPurchase'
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

const rootReducer = combineReducers({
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
})

export type RootState = ReturnType<typeof rootReducer>

/** Everything that a slice answers to, with its payload. */
export type Action = Parameters<typeof rootReducer>[1]
export type Dispatch = ThunkDispatch<RootState, undefined, Action>

/** An action that runs with the store in hand, and may call others. */
export type Deferred<Result = void> = (dispatch: Dispatch, getState: () => RootState) => Result

export const store = configureStore({
  reducer: rootReducer,
  // The store holds live video observers, which neither check would let pass.
  middleware: (getDefaultMiddleware) =>
    getDefaultMiddleware({ immutableCheck: false, serializableCheck: false }),
})

export const dispatch: Dispatch = store.dispatch
export const getState = store.getState

/** What a component reads of the store; it is drawn again when that changes. */
export const useStore = <Selected>(select: (state: RootState) => Selected) => useSelector(select)
