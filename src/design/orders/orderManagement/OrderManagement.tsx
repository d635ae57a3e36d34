import { View } from 'react-native'

import { MenuContentOrderType } from '@/common/enums/order'
import { OrderMergeTabSequencesItemType } from '@/common/enums/setting'
import { Area } from '@/components/frames/Area'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { MemberCenterTitle } from '@/design/member/memberService/MemberCenterTitle'
import { trackMemberFunction } from '@/design/shared/trackTaps'
import { navigateToNamed } from '@/links/navigateToNamed'
import { appRouter } from '@/platform/navigation/appRouter'
import { pageUrl } from '@/platform/navigation/url'
import { checkLoginByTenant } from '@/session/login/loginPage'
import { useStore } from '@/store/store'

import { MemberCollections } from './MemberCollections'
import { OrderManagementItem } from './OrderManagementItem'
import { ProfileLogistics } from './ProfileLogistics'
import {
  initProps,
  type MenuEntry,
  type MenuGroup,
  OrderManagementMode,
  type OrderManagementSettings,
} from './settings'
import { useOrderCounts } from './useOrderCounts'

function openOrders(kind: OrderMergeTabSequencesItemType, { type: state, name }: MenuEntry) {
  if (checkLoginByTenant()) {
    const isAfterSale =
      kind === OrderMergeTabSequencesItemType.Order && state === MenuContentOrderType.SendOrder
    const url = isAfterSale
      ? '/subpackages/after-sale/pages/orders/index'
      : pageUrl('/subpackages/order-manage/index', { tab: kind, type: state })
    appRouter.navigateTo({ url })
  }
  trackMemberFunction(name)
}

/** Another block of the member centre's tree says whether the favourites show. */
function useCollectionSwitch() {
  const tree = useStore((state) => state.protocol.entity['/pages/member-center/index'])
  const block = tree?.props?.children?.find(({ type }) => type === 'MemberCollection')
  return block?.props?.show !== false
}

/** The member's orders by their states, the latest delivery, and the favourites. */
export default function OrderManagement(settings: OrderManagementSettings) {
  const look = useLook()
  const { commodityShow = true, shopShow = true, style, mode, pageType } = settings
  const { show, orderInfo, orderRecord, showTraceInfo, menuShows, menu } = initProps(settings)
  const { merchants, goods, countOrders } = useOrderCounts(menu, pageType)
  const orderTrack = useStore((state) => state.orderTrack.entity)
  const showMemberCollection = useCollectionSwitch()
  const hasFavourites = showMemberCollection && (commodityShow || shopShow)

  function openAllOrders() {
    const { operator } = orderRecord
    if (checkLoginByTenant() && operator) void navigateToNamed(operator.type, operator.params)
  }

  const draw = ({ type, children }: MenuGroup) =>
    drawRows(
      children?.filter(({ checked }) => checked),
      (entry) => (
        <OrderManagementItem
          key={`${type}-${entry.type}`}
          entry={entry}
          count={entry.showBoard ? countOrders(type, entry.type) : 0}
          onPress={() => openOrders(type, entry)}
        />
      ),
    )
  const { customStyles, ...frame } = style ?? {}
  return (
    <Area style={{ ...frame, ...customStyles }}>
      {hasFavourites && (
        <MemberCollections
          merchants={shopShow ? merchants : undefined}
          goods={commodityShow ? goods : undefined}
          isAlone={!show}
        />
      )}
      {show && (
        <View
          style={[
            look.panel,
            mode === OrderManagementMode.Two && look.plainPanel,
            !hasFavourites && look.alone,
          ]}
        >
          <MemberCenterTitle
            showTitle={orderInfo.show}
            title={orderInfo.title}
            showSecondaryTitle={orderRecord.show}
            secondaryTitle={orderRecord.title}
            onClick={openAllOrders}
          />
          {menuShows && <View style={look.menu}>{menu.map(draw)}</View>}
          {showTraceInfo && orderTrack && <ProfileLogistics orderDelivery={orderTrack} />}
        </View>
      )}
    </Area>
  )
}

const useLook = createLook({
  panel: { borderBottomLeftRadius: 16, borderBottomRightRadius: 16, backgroundColor: '#fff' },
  plainPanel: { backgroundColor: 'transparent' },
  alone: { borderRadius: 16 },
  menu: { flexDirection: 'row', flexWrap: 'wrap' },
})
