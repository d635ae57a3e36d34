import { View } from 'react-native'

import { TopNavigationBar } from '@/components/bars/TopNavigationBar'
import { createLook } from '@/components/look'
import { withBasicPage } from '@/page-shell/withBasicPage'

import { Gifts } from './Gifts'
import { Queue } from './Queue'
import { Sheets, SortChoice } from './Sheets'

const statuses = ['全部', '待付款', '待发货', '待收货', '待评价', '已完成', '已取消', '售后']
const tabs = statuses.map((title) => ({ status: title, title }))

function Overlays() {
  const look = useLook()
  return (
    <View style={look.page}>
      <TopNavigationBar tabs={tabs} />
      <TopNavigationBar tabs={tabs.slice(0, 4)} />
      <Queue />
      <Sheets />
      <Gifts />
      <SortChoice />
    </View>
  )
}

const useLook = createLook({ page: { padding: 24, gap: 24 } })

export default withBasicPage()(Overlays)
