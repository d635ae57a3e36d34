import { type ReactNode, useState } from 'react'
import { Pressable } from 'react-native'

import { ProductPricingType, RewardTypeEnum } from '@/common/enums/product'
import { useAction } from '@/components/hooks/useAction'
import { createLook } from '@/components/look'
import { Image } from '@/components/pictures/Image'
import { PosterPopup } from '@/components/poster/PosterPopup'
import { showLoadingWhile } from '@/platform/overlays/loading'
import type { Id } from '@/services/client'
import type { ProductGroupBuying } from '@/services/goods/productDetail'
import type { Goods } from '@/store/records/goods'
import { useStore } from '@/store/store'
import { getImageUrlByGlobal } from '@/store/theme'

import type { PromotionRow, GoodsPromotionType } from '../goodsPromotion'
import { listPictures } from '../productPictures'
import { recordDistributorShare, shareProduct } from '../shareProduct'
import { loadPosterMaterial } from './loadPosterMaterial'
import { getPosterPrice } from './posterPrice'
import { type PosterMaterial, ProductPoster } from './ProductPoster'

interface Props {
  /** The product. */
  id: { id: Id }
  goods: Goods
  name?: string | null
  productType?: ProductPricingType | null
  pics?: { url?: string | null }[] | null
  groupBuyingInfo?: ProductGroupBuying | null
  promotionType?: GoodsPromotionType
  promotions?: PromotionRow[] | null
  /** The member's own id, where the member is a distributor. */
  distributionMemberId?: string
  onSensorsTrack?: (action: string) => void
  /** Stands in place of the round button. */
  shareIcon?: ReactNode
  /** In a feed, every opening makes the poster anew. */
  shareType?: 'feed'
}

const isOnPoster = ({ rewardType }: PromotionRow) =>
  !!rewardType && rewardType in RewardTypeEnum && rewardType !== RewardTypeEnum.ChoiceCoupon

/** The share button of a product, and the poster that it opens. */
export function ProductDetailSharePopup(props: Props) {
  const { id, goods, distributionMemberId, shareIcon } = props
  const look = useLook()
  const name = props.name ?? ''
  const scene = {
    productId: id.id,
    goodsId: goods.id,
    subsiteId: goods.subsiteId ?? undefined,
    distributionMemberId,
  }
  const owner = useStore(({ member, subsite }) =>
    JSON.stringify([scene, member.entity?.id, subsite.entity?.id]),
  )
  const [made, setMade] = useState<{ owner: string; material: PosterMaterial; isOpened: boolean }>()
  const poster = made?.owner === owner ? made : undefined

  const open = useAction(async () => {
    const material =
      (!props.shareType && poster?.material) ||
      (await showLoadingWhile({ title: '生成海报图...' }, () =>
        loadPosterMaterial(listPictures(props.pics)[0], scene),
      ))
    return () => setMade({ owner, material, isOpened: true })
  }, '海报生成失败')

  const record = () => recordDistributorShare(id.id, goods.id, distributionMemberId)

  async function share() {
    record()
    const params = { ...scene, productId: goods.productId ?? id.id }
    await shareProduct({ title: name, params, thumbImageUrl: poster?.material.picture })
    props.onSensorsTrack?.('分享')
  }

  return (
    <>
      <Pressable
        role="button"
        aria-label="分享"
        style={!shareIcon && look.button}
        onPress={() => void open.run()}
      >
        {shareIcon ?? <Image source={getImageUrlByGlobal('icon_share%402x.png')} style={look.icon} />}
      </Pressable>
      <PosterPopup
        visible={!!poster?.isOpened}
        posterStyle={look.poster}
        onClose={() => setMade((last) => last && { ...last, isOpened: false })}
        onSave={record}
        onShare={() => void share()}
      >
        {poster && (
          <ProductPoster
            {...poster.material}
            name={props.productType === ProductPricingType.Combine ? `[组合] ${name}` : name}
            price={getPosterPrice(goods, props.promotionType, props.groupBuyingInfo)}
            promotions={props.promotions?.filter(isOnPoster).slice(0, 2) ?? []}
          />
        )}
      </PosterPopup>
    </>
  )
}

const useLook = createLook({
  button: {
    position: 'absolute',
    top: 32,
    right: 32,
    width: 88,
    height: 88,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 44,
    borderWidth: 1,
    borderColor: '#e3e3e3',
    backgroundColor: 'rgba(255, 255, 255, 0.5)',
  },
  icon: { width: 44, height: 44 },
  /** A distributor's line is added below the usual height. */
  poster: { height: 'auto' },
})
