import { createLook } from '@/components/look'

/** What the rows and sheets of the checkout have in common. */
export const useRowLook = createLook({
  row: {
    minHeight: 100,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
  },
  side: { flexDirection: 'row', alignItems: 'center', gap: 12, flexShrink: 1 },
  tappedSide: {
    flex: 1,
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 8,
  },
  ruled: { borderBottomWidth: 1, borderColor: '#ececec' },
  label: { fontSize: 28, color: '#000' },
  value: { flexShrink: 1, fontSize: 28, color: '#000', textAlign: 'right' },
  muted: { color: '#999' },
  hint: { fontSize: 24, color: '#666' },
  icon: { width: 36, height: 36 },
  arrow: { width: 28, height: 28 },
  sheetFoot: { paddingHorizontal: 32, paddingVertical: 20 },
  sheetButton: { minHeight: 84, borderRadius: 42 },
})
