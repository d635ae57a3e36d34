import { sortSpecificationsByAttributeId } from '@/common/pure/specifications'

import type { Id, ServiceResponse } from '../client'

interface Specified {
  specifications?: { attributeId?: Id | null }[] | null
}

/** Pages list a product's specifications in the order of their attributes. */
export const transformProductWithSpecificationsSort = <Product extends Specified>(
  response: ServiceResponse<Product>,
): ServiceResponse<Product> => {
  const specifications = response.data?.specifications
  if (!specifications) return response
  const sorted = [...specifications].sort(sortSpecificationsByAttributeId)
  return { ...response, data: { ...response.data, specifications: sorted } }
}

export const transformProductSpecificationWithSpecificationsSort = transformProductWithSpecificationsSort
