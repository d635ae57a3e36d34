import { createLook } from '@/components/look'

/** How the pages look on which the member proves or changes something. */
export const useFormLook = createLook(
  {
    scroll: { flex: 1, backgroundColor: '#fff' },
    page: { paddingTop: 64, paddingBottom: 64, paddingLeft: 60, paddingRight: 60 },
    title: { fontSize: 48, lineHeight: 68, fontWeight: 'bold', color: '#000' },
    hint: { marginTop: 16, marginBottom: 40, fontSize: 28, lineHeight: 40, color: '#999' },
    number: { color: '#333' },
    button: { height: 96, marginTop: 80, borderRadius: 48 },
    label: { fontSize: 32 },
  },
  { scroll: { backgroundColor: 'transparent' } },
)
