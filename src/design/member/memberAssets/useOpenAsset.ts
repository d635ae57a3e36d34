import { useAction } from '@/components/hooks/useAction'
import { useThrottled } from '@/components/hooks/useThrottled'
import { checkLoginByTenant } from '@/session/login/loginPage'

import { assets, type MemberAssetsEntityId } from './assets'

interface Tapped {
  id: MemberAssetsEntityId
  name: string
}

/** Opens the page of an asset, or the login. A second tap opens no second page, also one on another asset. */
export function useOpenAsset(onOpened?: (name: string) => void) {
  const open = useAction(async ({ id, name }: Tapped, value?: number | null) => {
    onOpened?.(name)
    return checkLoginByTenant() && assets[id].open(name, value)
  })
  return useThrottled(open.run, 1000)
}
