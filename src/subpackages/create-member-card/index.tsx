import { withBasicTheme } from '@/page-shell/withBasicTheme'

import { OpenCardPro } from './OpenCardPro'

/** Where a new member gives what a card needs. */
const CreateMemberCardPage = withBasicTheme({
  navigatorBar: { customOptions: { navigationBarBackgroundColor: 'transparent' } },
  page: { enableBackgroundImage: true },
})(OpenCardPro)

export default CreateMemberCardPage
