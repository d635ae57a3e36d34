import { createLook } from '@/components/look'

/** What the price blocks of goods and of coupons have in common. */
export const usePanelLook = createLook(
  {
    panel: { gap: 16, paddingVertical: 24, paddingHorizontal: 32, backgroundColor: '#fff' },
    withHeart: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 24 },
    remark: { fontSize: 26, lineHeight: 38, color: '#666' },
  },
  { panel: { backgroundColor: 'transparent' } },
)
