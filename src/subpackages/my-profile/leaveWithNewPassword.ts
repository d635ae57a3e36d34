import { navigateBack } from '@/platform/navigation/router'
import { showToast } from '@/platform/overlays/toast'

/** Goes back to where the member came from, and tells them there. */
export const leaveWithNewPassword = () =>
  navigateBack({ success: () => showToast({ title: '密码设置成功', duration: 2000 }) })
