import { showToast } from '@/platform/overlays/toast'

export const tell = (title: string) => showToast({ title, duration: 3000 })
