import type { ImageSource } from 'expo-image'

import { MenuContentOrderType } from '@/common/enums/order'
import { OrderMergeTabSequencesItemType } from '@/common/enums/setting'
import type { AreaStyle } from '@/components/frames/Area'
import type { PageProps } from '@/design/engine/tree'
import { type LinkOperator, OperatorType } from '@/links/dispatcher'

export enum OrderManagementMode {
  One = 1,
  /** The panel has no colour of its own. */
  Two,
}

/** Orders in one state. */
export interface MenuEntry {
  type: MenuContentOrderType
  name: string
  picture: string | number | ImageSource
  /** Only then there is a shortcut to them. */
  checked?: boolean
  /** The shortcut tells how many there are. */
  showBoard?: boolean
}

/** Orders of one kind. */
export interface MenuGroup {
  type: OrderMergeTabSequencesItemType
  children?: MenuEntry[]
}

export interface OrderManagementSettings extends PageProps {
  show?: boolean
  orderInfo?: { show?: boolean; title?: string }
  orderRecord?: { show?: boolean; title?: string; operator?: LinkOperator }
  showTraceInfo?: boolean
  menuContent?: { show?: boolean; content: MenuGroup[] }
  commodityShow?: boolean
  shopShow?: boolean
  style?: AreaStyle & { customStyles?: AreaStyle }
  mode?: OrderManagementMode
}

const { Create, Payment, Stockout, Receive, SendOrder, WaitPay, AuditApproved } = MenuContentOrderType

/** The states that are counted: those in which something waits for the member. Other kinds leave it to the designer. */
const showBoard: Partial<Record<OrderMergeTabSequencesItemType, MenuContentOrderType[]>> = {
  [OrderMergeTabSequencesItemType.Order]: [Create, Payment, Stockout, Receive, SendOrder],
  [OrderMergeTabSequencesItemType.StoredValueCard]: [Create, Stockout, Receive],
  [OrderMergeTabSequencesItemType.SaleCoupon]: [Create, Payment],
  [OrderMergeTabSequencesItemType.CreditEshop]: [Create],
  [OrderMergeTabSequencesItemType.MallActivityNew]: [WaitPay, AuditApproved],
  [OrderMergeTabSequencesItemType.ServiceReservedActivity]: [Create, Payment, Receive],
}

const defaultMenuContentList: MenuGroup[] = [
  {
    type: OrderMergeTabSequencesItemType.Order,
    children: [
      { type: Create, name: '待付款', picture: require('../../../../assets/member-center/unpaid.png') },
      { type: Payment, name: '待发货', picture: require('../../../../assets/member-center/unsent.png') },
      { type: Stockout, name: '待收货', picture: require('../../../../assets/member-center/unreceived.png') },
      { type: Receive, name: '待评价', picture: require('../../../../assets/member-center/unreviewed.png') },
      {
        type: SendOrder,
        name: '退换/售后',
        picture: require('../../../../assets/member-center/after-sale.png'),
      },
    ].map((entry) => ({ ...entry, checked: true })),
  },
]

const markCounted = (group: MenuGroup): MenuGroup => {
  const counted = showBoard[group.type]
  if (!counted) return group
  return {
    ...group,
    children: group.children?.map((entry) => ({ ...entry, showBoard: counted.includes(entry.type) })),
  }
}

/** The settings as the component works with them. What the designer left out shows as the block does. */
export function initProps(settings: OrderManagementSettings) {
  const { show = true, orderInfo, orderRecord, showTraceInfo, menuContent } = settings
  const parts = [orderInfo?.show, orderRecord?.show, showTraceInfo, menuContent?.show]
  return {
    show: orderInfo ? parts.includes(true) : show,
    orderInfo: orderInfo ?? { show, title: '我的订单' },
    orderRecord: orderRecord ?? {
      show,
      title: '查看全部订单',
      operator: { type: OperatorType.Navigate, params: { target: 'service.ordinaryProductOrders' } },
    },
    showTraceInfo: showTraceInfo ?? show,
    menuShows: menuContent ? !!menuContent.show : show,
    menu: (menuContent?.content ?? defaultMenuContentList).map(markCounted),
  }
}
