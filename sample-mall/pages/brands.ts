import { pictureOf } from '../pictures/addresses'

export const brandNames = [
  '澜屿咖啡',
  'NOVA',
  '花间集',
  'LINEA',
  '小野家',
  'MUSE',
  '云起书店',
  '木色',
  'Sole & Co',
  '北纬三十',
  '青禾',
  'ATELIER',
]

/** The merchants of a mall as the brand wall lists them. */
export const brandsOf = (subsiteId: number) =>
  brandNames.map((name, index) => {
    const merchantId = subsiteId * 100 + index + 1
    return {
      id: `${subsiteId},${merchantId}`,
      merchantId,
      subsiteId,
      merchantName: name,
      logoUrl: pictureOf('logo', { name }),
      isCheck: index % 5 === 1,
    }
  })
