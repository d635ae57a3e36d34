import { useEffect, useRef } from 'react'

import { useAction } from '@/components/hooks/useAction'
import { useIsLoggedIn } from '@/components/hooks/useIsLoggedIn'
import { useLoadOnShow } from '@/components/hooks/useLoadOnShow'
import { usePageEvents } from '@/platform/navigation/PageHost'
import { showLoadingWhile } from '@/platform/overlays/loading'
import type { Id } from '@/services/client'
import { deleteFavorites, getFavorites, postFavorites } from '@/services/goods/favorite'
import { navigateToLoginByTenant } from '@/session/login/loginPage'
import { checkLogin } from '@/store/selectors'

/** Only for members. */
export async function isFavorite(productStyleId: Id) {
  const { data } = await getFavorites({ productStyleId })
  return !!data?.result?.length
}

/**
 * Whether the member keeps goods, as soon as it is known, and the tap that changes it. Favourites are read by the
 * specification and written by the goods. A visitor's tap is carried out once they have logged in, so call this above
 * what a login takes away.
 */
export function useFavorite(goodsId?: Id, productStyleId?: Id | null) {
  const isLoggedIn = useIsLoggedIn()
  const status = useLoadOnShow(
    isLoggedIn && !!goodsId && (async () => !!productStyleId && isFavorite(productStyleId)),
    [goodsId, productStyleId],
  )
  const collected = isLoggedIn ? status.data : false
  const willBeAddFavorite = useRef(false)

  const { run: toggle } = useAction(async () => {
    if (!goodsId) return
    if (!isLoggedIn) {
      willBeAddFavorite.current = true
      return navigateToLoginByTenant()
    }
    await showLoadingWhile({ title: '提交中' }, () =>
      collected ? deleteFavorites({ id: goodsId }) : postFavorites({ goods_id: goodsId }),
    )
    await status.change(async () => !collected)
  })

  const { run: keep } = useAction(async (id: Id) => {
    await postFavorites({ goods_id: id })
    await status.change(async () => true)
  })

  usePageEvents({
    show() {
      if (!checkLogin()) willBeAddFavorite.current = false
    },
  })
  useEffect(() => {
    if (!willBeAddFavorite.current || status.data === undefined || !goodsId) return
    willBeAddFavorite.current = false
    if (!status.data) void keep(goodsId)
  }, [status.data, goodsId, keep])

  return { collected, toggle }
}
