import { useStore } from '@/store/store'

/** Whether the operator lets members see the status of activities, and the places that are left. */
export function useActivitySwitches() {
  const settings = useStore((state) => state.systemConfig.commonSetting)
  return {
    showStatus: !!settings?.displayMallActivityStatus,
    showStock: !!settings?.displayMallActivityStock,
  }
}
