/*
 * Builds the documents of the electronic bill page, one headed by styled text and one by a drawn
 * picture. `billPage` gives the picture design to subsite 2 and `undefined` to others; it doesn't
 * fall back to `defaultBillPage` itself, so its caller has to deal with `undefined`.
 */
import { pictureOf } from '../../pictures/addresses'
import type { Subsite } from '../subsite'
import { block, pageDocument } from './designer/document'

/** Dark enough for the paper's edges to show. */
const background = '#ececec'

export const defaultBillPage = () =>
  pageDocument({
    background,
    blocks: [
      block('electronicBill', {
        mode: 'text',
        style: { color: '#000000', fontSize: 38, fontWeight: 'bold', textAlign: 'center' },
      }),
    ],
  })

/**
 * Spread twice below, so the picture is drawn at the same size that the block states for it.
 */
const size = { width: 750, height: 240 }

const designedBillPage = () =>
  pageDocument({
    background,
    blocks: [
      block('electronicBill', {
        mode: 'image',
        titleImage: {
          picture: pictureOf('banner', {
            title: '感谢惠顾',
            line: '期待再次见到您',
            things: '🛍️',
            room: 'green',
            ...size,
          }),
          ...size,
        },
        style: { borderRadius: 12 },
      }),
    ],
  })

/** Only the second mall has designed its bills. */
export const billPage = ({ id }: Pick<Subsite, 'id'>) => (id === 2 ? designedBillPage() : undefined)
