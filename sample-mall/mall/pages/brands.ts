import { pictureOf } from '../../pictures/addresses'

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

/** How the pages show them. */
export const brandWallLook = {
  tagContent: '新店',
  tagStyle: { color: '#ffffff', backgroundColor: '#ab8e66' },
  cardStyle: { borderRadius: 16, backgroundColor: '#ffffff' },
  cardTitleStyle: { fontSize: 30, color: '#333333' },
  cardContentStyle: { fontSize: 24, color: '#999999' },
}
