import type { ComponentProps } from 'react'

import { getImageUrlByGlobal } from '@/store/theme'

import { ImagePlus } from './ImagePlus'

interface Props extends Omit<ComponentProps<typeof ImagePlus>, 'src'> {
  src?: string | null
  /** Where a page has a placeholder of its own. */
  placeholder?: string
}

/** The picture of goods, a shop, a facility or a reward. Where the mall has none, a placeholder shows. */
export const Cover = ({ src, placeholder = 'default-product-cover.jpg', ...picture }: Props) => (
  <ImagePlus {...picture} src={src || getImageUrlByGlobal(placeholder)} />
)
