import { type DisclosureItem, DisclosureList, linkCell } from '../../disclosure/DisclosureList'
import { settingsPage } from '../../settingsPage'

const items: DisclosureItem[] = [
  {
    title: '订单信息',
    purpose: '完成交易，提供售后服务',
    scenario: '下单、支付时',
    collected: '每笔订单1条',
    content: linkCell('查看我的订单', '/subpackages/order-manage/index'),
  },
  {
    title: '收货地址',
    purpose: '配送商品',
    scenario: '添加地址或下单时',
    collected: '每个地址1条',
    content: linkCell('查看收货地址', '/subpackages/my-address-book/index'),
  },
  {
    title: '浏览与点击记录',
    purpose: '改进商品与服务',
    scenario: '使用APP时',
    collected: '“使用情况分析”开启期间收集',
    content: linkCell('管理隐私开关', '/subpackages/my-profile/pages/privacy-manager/index'),
  },
]

/** What comes about while the member uses the app. */
const UserProcessInfo = () => <DisclosureList items={items} />

export default settingsPage(UserProcessInfo)
