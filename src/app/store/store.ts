import { combineReducers, configureStore } from '@reduxjs/toolkit'
import { useSelector } from 'react-redux'

import { member } from './slices/member'
import { subsite } from './slices/subsite'
import { tenant } from './slices/tenant'
import { theme } from './slices/theme'

const rootReducer = combineReducers({ subsite, member, tenant, theme })

export type RootState = ReturnType<typeof rootReducer>

export const store = configureStore({
  reducer: rootReducer,
  // The store holds live video observers, which neither check would let pass.
  middleware: (getDefaultMiddleware) =>
    getDefaultMiddleware({ immutableCheck: false, serializableCheck: false }),
})

export type Dispatch = typeof store.dispatch
export const dispatch = store.dispatch
export const getState = store.getState

/** An action that runs with the store in hand, and may call others. */
export type Deferred<Result = void> = (dispatch: Dispatch, getState: () => RootState) => Result

/** What a component reads of the store; it is drawn again when that changes. */
export const useStore = <Selected>(select: (state: RootState) => Selected) => useSelector(select)
