interface Specification {
  attributeId?: number | string | null
}

const idOf = (specification?: Specification | null) => Number(specification?.attributeId ?? 0)

/** Compares two specifications of a product for sorting. */
export const sortSpecificationsByAttributeId = (one?: Specification | null, other?: Specification | null) =>
  idOf(one) - idOf(other)
