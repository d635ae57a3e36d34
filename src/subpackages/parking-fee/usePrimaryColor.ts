import { useStore } from '@/store/store'
import { getColorByTheme } from '@/store/theme'

export const usePrimaryColor = () => useStore(() => getColorByTheme('primary')) ?? '#007046'
