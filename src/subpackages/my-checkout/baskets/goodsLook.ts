import { createLook } from '@/components/look'

/** What the rows of goods and of presents have in common. */
export const useGoodsLook = createLook({
  row: { paddingVertical: 24, flexDirection: 'row', gap: 24 },
  picture: { width: 200, height: 200, borderRadius: 12, overflow: 'hidden', backgroundColor: '#f6f6f6' },
  content: { flex: 1, gap: 8 },
  titleLine: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  name: { flex: 1, fontSize: 28, lineHeight: 38, color: '#000' },
  note: { fontSize: 24, color: '#999' },
  priceLine: {
    marginTop: 'auto',
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    columnGap: 12,
  },
})
