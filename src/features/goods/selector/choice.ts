import { sortSpecificationsByAttributeId } from '@/common/pure/specifications'
import type { Id } from '@/services/client'
import type { AttributeOption, Goods, ProductSpecification } from '@/store/records/goods'

export interface Choice {
  /** The chosen option of each attribute, by its position. */
  options: (AttributeOption | undefined)[]
  /** The goods of the last complete choice; none when no goods has those options. */
  goodsId?: Id
  quantity: number
}

export const minimumOf = (goods?: Goods) => goods?.minimumOrderQuantity || 1

export const findGoods = (product: ProductSpecification | null | undefined, goodsId?: Id | null) =>
  product?.specificationGoods?.find(({ id }) => String(id) === String(goodsId))

export const isSameOption = (one: AttributeOption | undefined, other: AttributeOption) =>
  !!one && String(one.optionId) === String(other.optionId)

export const isComplete = ({ options }: Choice) => options.every(Boolean)

const optionsOf = (goods?: Goods): AttributeOption[] =>
  [...(goods?.specifications ?? [])]
    .sort(sortSpecificationsByAttributeId)
    .map(({ optionId, value }) => ({ optionId, optionValue: value ?? '' }))

export function startChoice(product: ProductSpecification | null | undefined, goodsId?: Id | null): Choice {
  const goods = findGoods(product, goodsId)
  return { options: optionsOf(goods), goodsId: goods?.id, quantity: minimumOf(goods) }
}

/** Whether any goods has this option together with the other chosen ones. Texts count, and stock does not. */
export function isAvailable(
  product: ProductSpecification,
  choice: Choice,
  position: number,
  option: AttributeOption,
) {
  const texts = [...choice.options.filter((_, other) => other !== position), option]
    .map((chosen) => chosen?.optionValue)
    .filter(Boolean)
  return !!product.specificationGoods?.some(({ specifications }) =>
    texts.every((text) => specifications?.some(({ value }) => value === text)),
  )
}

/** Chooses an option. The chosen one is taken back. */
export function toggleOption(
  product: ProductSpecification,
  choice: Choice,
  position: number,
  option: AttributeOption,
): Choice {
  const options = (product.specifications ?? []).map((_, other) => choice.options[other])
  options[position] = isSameOption(options[position], option) ? undefined : option
  if (!options.every(Boolean)) return { ...choice, options }

  const goods = product.specificationGoods?.find((candidate) => {
    const own = optionsOf(candidate)
    return own.length > 0 && own.every((entry, place) => isSameOption(options[place], entry))
  })
  return { options, goodsId: goods?.id, quantity: Math.max(choice.quantity, minimumOf(goods)) }
}
