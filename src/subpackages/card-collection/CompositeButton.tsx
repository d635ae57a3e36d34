import { CompositeButtonStatus, getButtonStatus } from './collection'
import { PictureButton } from './PictureButton'
import type { Collection } from './useCardCollection'

interface Props {
  collection: Collection
  onCombine: () => unknown
  onExchange: () => unknown
}

export function CompositeButton({ collection: { detail, pieces, pictures }, onCombine, onExchange }: Props) {
  const status = getButtonStatus(detail, pieces)
  const hasPrize = !!detail.rewardId
  function press() {
    if (status === CompositeButtonStatus.Collected) onCombine()
    if (status === CompositeButtonStatus.Convertibility && !hasPrize) onExchange()
  }
  return (
    <PictureButton
      large
      label={status === CompositeButtonStatus.Convertibility ? '兑换奖品' : '立即合成'}
      picture={pictures.compositeButtonPicture?.path}
      dimmed={status === CompositeButtonStatus.Uncollected || hasPrize}
      onPress={press}
    />
  )
}
