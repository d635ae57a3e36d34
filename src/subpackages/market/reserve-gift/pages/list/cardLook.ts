import { createLook } from '@/components/look'

const hairline = 'rgba(120, 120, 128, 0.2)'

/** The frame that the cards of both tabs share. */
export const useCardLook = createLook({
  card: {
    marginHorizontal: 24,
    marginBottom: 24,
    borderWidth: 1,
    borderColor: hairline,
    borderRadius: 16,
    backgroundColor: '#fff',
  },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 28,
    borderBottomWidth: 1,
    borderColor: hairline,
  },
  titles: { flex: 1, gap: 8 },
  title: { fontSize: 32, fontWeight: 700, color: '#111111' },
  note: { fontSize: 24, color: '#888888' },
  link: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  gift: { marginHorizontal: 28, paddingVertical: 24 },
  line: { borderBottomWidth: 1, borderColor: hairline },
})
