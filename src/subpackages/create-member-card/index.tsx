import { withBasicTheme } from '@/page-shell/withBasicTheme'

import { OpenCardPro } from './OpenCardPro'

/** Where a new member gives what a card needs. */
const CreateMemberCardPage = withBasicTheme({
  navigatorBar: { title: '新会员开卡', customOptions: { navigationBarBackgroundColor: 'transparent' } },
  page: { enableBackgroundImage: true, disableScroll: true },
})(OpenCardPro)

export default CreateMemberCardPage
