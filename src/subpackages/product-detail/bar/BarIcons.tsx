import { Pressable, Text } from 'react-native'

import { MerchantType } from '@/common/enums/product'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { Image } from '@/components/pictures/Image'
import { findGroupBuyingOffer } from '@/features/goods/goodsPromotion'
import { appRouter } from '@/platform/navigation/appRouter'
import { pageUrl } from '@/platform/navigation/url'
import type { Id } from '@/services/client'
import { checkLoginByTenant } from '@/session/login/loginPage'
import { useStore } from '@/store/store'
import { getImageUrlByGlobal } from '@/store/theme'

import type { Shown } from '../useProduct'

function openCart() {
  if (checkLoginByTenant()) appRouter.navigateTo({ url: '/subpackages/my-carts-in-sub/index' })
}

/** The mall's own shop has no counter, and what is sold to groups goes into no cart. */
export function BarIcons({ shown: { product, goods }, bizId }: { shown: Shown; bizId?: Id }) {
  const { merchant } = product
  const count = useStore(({ member, carts }) => (member.entity ? carts.count : 0))
  const counter = pageUrl('/subpackages/merchant/index', {
    merchantId: merchant?.id,
    bizId,
    subsiteId: goods.subsiteId,
  })
  return (
    <>
      {merchant && merchant.type !== MerchantType.Self && (
        <Icon label="专柜" picture="icon_store.png" onPress={() => appRouter.navigateTo({ url: counter })} />
      )}
      {!findGroupBuyingOffer(goods, product.groupBuyingInfo) && (
        <Icon label="购物车" picture="icon_cart_v2.png" count={count} onPress={openCart} />
      )}
    </>
  )
}

interface IconProps {
  label: string
  picture: string
  count?: number
  onPress: () => void
}

function Icon({ label, picture, count = 0, onPress }: IconProps) {
  const look = useLook()
  const { primary } = useThemeTones()
  return (
    <Pressable
      role="button"
      aria-label={count > 0 ? `${label} ${count} 件` : label}
      style={look.entry}
      onPress={onPress}
    >
      <Image source={getImageUrlByGlobal(picture)} style={look.picture} />
      <Text style={look.label}>{label}</Text>
      {count > 0 && <Text style={[look.badge, { backgroundColor: primary }]}>{count}</Text>}
    </Pressable>
  )
}

const useLook = createLook({
  entry: { minWidth: 76, alignItems: 'center', gap: 2 },
  picture: { width: 48, height: 48 },
  label: { fontSize: 20, color: '#666' },
  badge: {
    position: 'absolute',
    top: -8,
    right: -4,
    minWidth: 30,
    paddingHorizontal: 8,
    borderRadius: 15,
    overflow: 'hidden',
    fontSize: 20,
    lineHeight: 30,
    textAlign: 'center',
    color: '#fff',
  },
})
