import { merchantsOf } from '../../../merchants/records/merchants'

/** The first merchants of a mall as the brand wall lists them. */
export const brandsOf = (subsiteId: number) =>
  merchantsOf(subsiteId)
    .slice(0, 12)
    .map(({ id, name, brand }, index) => ({
      id: `${subsiteId},${id}`,
      merchantId: id,
      subsiteId,
      merchantName: name,
      logoUrl: brand.logo,
      isCheck: index % 5 === 1,
    }))

/** How the pages show them. */
export const brandWallLook = {
  tagContent: '新店',
  tagStyle: { color: '#ffffff', backgroundColor: '#ab8e66' },
  cardStyle: { borderRadius: 16, backgroundColor: '#ffffff' },
  cardTitleStyle: { fontSize: 30, color: '#333333' },
  cardContentStyle: { fontSize: 24, color: '#999999' },
}
