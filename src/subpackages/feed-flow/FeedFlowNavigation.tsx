import { Pressable, View } from 'react-native'

import { getNavBarHeight } from '@/common/pure/layout'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { ProductDetailSharePopup } from '@/features/goods/poster/ProductDetailSharePopup'
import { OperatorType } from '@/links/dispatcher'
import { navigateToNamed } from '@/links/navigateToNamed'
import { appRouter, navigateBackIncludeHome } from '@/platform/navigation/appRouter'
import { usePageQuery } from '@/platform/navigation/usePageQuery'
import { useWindow } from '@/platform/window'
import { getImageUrlByGlobal } from '@/store/theme'

import type { FeedFlowProductState } from './feedProduct'

const onGotoCart = () => appRouter.navigateTo({ url: '/subpackages/my-carts-in-sub/index' })

export function FeedFlowNavigation({ product }: { product?: FeedFlowProductState }) {
  const look = useLook()
  const { insets } = useWindow()
  const { pageType } = usePageQuery<'/subpackages/feed-flow/index'>()
  const onGotoSearch = () => void navigateToNamed(OperatorType.Navigate, { target: 'search', pageType })

  return (
    <View style={[look.bar, { height: getNavBarHeight(), paddingTop: insets.top }]}>
      <View style={look.back}>
        <IconButton
          label="返回"
          picture="icon_right_small%402x.png"
          onPress={() => navigateBackIncludeHome()}
        />
      </View>
      <IconButton label="搜索" picture="feeds/icon_search.png" onPress={onGotoSearch} />
      {product && (
        <ProductDetailSharePopup
          id={{ id: product.detail.id }}
          goods={product.detail.good}
          name={product.detail.name}
          productType={product.detail.type}
          pics={product.detail.pictures}
          promotions={product.promotions}
          promotionType={product.promotionType}
          groupBuyingInfo={product.groupBuyingInfo}
          shareIcon={<Icon picture="feeds/icon_share.png" />}
          shareType="feed"
        />
      )}
      <IconButton label="购物车" picture="feeds/icon_cart.png" onPress={onGotoCart} />
    </View>
  )
}

function Icon({ picture }: { picture: string }) {
  return <ImagePlus src={getImageUrlByGlobal(picture)} tintColor="#fff" style={useLook().icon} />
}

function IconButton({ label, picture, onPress }: { label: string; picture: string; onPress: () => void }) {
  const look = useLook()
  return (
    <Pressable
      role="button"
      aria-label={label}
      hitSlop={10}
      style={({ pressed }) => pressed && look.pressed}
      onPress={onPress}
    >
      <Icon picture={picture} />
    </Pressable>
  )
}

const useLook = createLook({
  bar: {
    position: 'absolute',
    top: 0,
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 32,
    paddingHorizontal: 32,
  },
  back: { marginRight: 'auto', transform: [{ rotate: '180deg' }] },
  icon: { width: 48, height: 48 },
  pressed: { opacity: 0.8 },
})
