import { BeginAt } from '@/page-shell/BeginAt'

/**
 * In place of a page for a payment password that was opened by its address alone. Which passwords there are, and what
 * they are called, is loaded where the member chooses one.
 */
export const ChoosePassword = () => <BeginAt url="/subpackages/my-profile/pages/password-setting/index" />
