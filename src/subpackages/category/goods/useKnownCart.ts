import { useEffect } from 'react'

import { getCarts } from '@/session/checkout/cart'
import { dispatch, getState, useStore } from '@/store/store'

/** Fetches the member's cart, unless the app has it already. */
export function useKnownCart() {
  const memberId = useStore((state) => state.member.entity?.id)
  const subsiteId = useStore((state) => state.subsite.entity?.id)
  useEffect(() => {
    if (memberId && !getState().carts.entity) void dispatch(getCarts())
  }, [memberId, subsiteId])
}
