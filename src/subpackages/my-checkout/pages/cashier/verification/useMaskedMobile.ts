import { maskMobile } from '@/common/pure/texts'
import { useLoad } from '@/components/hooks/useLoad'
import { initProfile } from '@/session/member/profile'
import { requestErrorHandler } from '@/session/requestErrorHandler'
import { dispatch, useStore } from '@/store/store'

/** Where codes go. It loads the profile where the store has none yet. */
export function useMaskedMobile() {
  const profile = useStore((state) => state.profile.entity)
  useLoad(!profile && (() => dispatch(initProfile())), [], requestErrorHandler)
  return maskMobile(profile?.mobile) ?? ''
}
