import type { ComponentType } from 'react'
import { shallowEqual } from 'react-redux'

import { type Dispatch, dispatch, type RootState, useStore } from '@/store/store'

import type { Disabled } from './disabled'
import { withBasicPage } from './withBasicPage'

/** `withBasicPage` for a page that takes values and actions of the store as properties, and not with `useStore`. */
export const withBasicConnect = <Values extends object, Actions extends object>(
  mapStateToProps: ((state: RootState) => Values) | null,
  mapDispatchToProps: ((dispatch: Dispatch) => Actions) | null,
  disabled?: Disabled[],
) =>
  function wrap(Page: ComponentType<Values & Actions>) {
    const BasicPage = withBasicPage(disabled)(Page)
    const actions = mapDispatchToProps?.(dispatch)
    return function ConnectedPage() {
      const values = useStore((state) => mapStateToProps?.(state), shallowEqual)
      return <BasicPage {...({ ...values, ...actions } as Values & Actions)} />
    }
  }
