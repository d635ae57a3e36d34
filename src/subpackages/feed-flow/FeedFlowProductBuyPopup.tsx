import { useLoad } from '@/components/hooks/useLoad'
import { useLoadingIndicator } from '@/components/hooks/useLoadingIndicator'
import { loadSpecification } from '@/features/goods/selector/loadSpecification'
import {
  ProductDetailSpecificationPopup,
  type SelectorProps,
} from '@/features/goods/selector/ProductDetailSpecificationPopup'

import type { FeedFlowProductState } from './feedProduct'

interface Props extends Pick<
  SelectorProps,
  'styleSelectorType' | 'onClose' | 'onConfirm' | 'onGroupBuyingConfirm'
> {
  product: FeedFlowProductState
}

/** It exists only while it is open, so that every opening shows the stock of that moment. */
export function FeedFlowProductBuyPopup({ product: { detail, groupBuyingInfo }, ...handlers }: Props) {
  const specification = useLoad(() => loadSpecification(detail.id, detail.good))
  useLoadingIndicator(specification.loading)
  return (
    <ProductDetailSpecificationPopup
      visible
      specification={specification.data}
      failure={
        specification.failed ? { error: specification.error, onRetry: specification.reload } : undefined
      }
      productId={detail.id}
      goodsId={detail.good.id}
      productName={detail.name}
      productType={detail.type}
      groupBuyingInfo={groupBuyingInfo}
      {...handlers}
    />
  )
}
