import { Pressable, ScrollView, Text } from 'react-native'

import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { OverlayPopup } from '@/components/overlays/OverlayPopup'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import type { LinkAfterSale } from '@/store/records/afterSale'
import { getImageUrlByGlobal } from '@/store/theme'

import { toAfterSaleDetail } from '../orderPages'

interface Props {
  isLinkAfterSalePopupOpened: boolean
  linkAfterSales: LinkAfterSale[]
  onCloseLinkAfterSalePopupOpened: () => void
}

/** The applications that concern one line of an order. */
export function OrdersLinkAfterSalesPopup({
  isLinkAfterSalePopupOpened,
  linkAfterSales,
  onCloseLinkAfterSalePopupOpened: close,
}: Props) {
  const look = useLook()
  return (
    <OverlayPopup
      isOpened={isLinkAfterSalePopupOpened}
      overlayStyle="action-sheet"
      actionSheetTitle="售后记录"
      enableThemeBackground
      onClose={close}
      onOverlayClick={close}
    >
      <ScrollView style={look.list}>
        {drawRows(linkAfterSales, ({ id, afterSaleNo, statusName }) => (
          <Pressable
            key={id}
            role="link"
            style={look.row}
            onPress={() => {
              close()
              toAfterSaleDetail(id)
            }}
          >
            <Text style={look.number}>售后单号：{afterSaleNo}</Text>
            <Text style={look.status}>{statusName || '查看详情'}</Text>
            <ImagePlus src={getImageUrlByGlobal('arrow_right.png')} style={look.arrow} />
          </Pressable>
        ))}
      </ScrollView>
    </OverlayPopup>
  )
}

const useLook = createLook({
  list: { minHeight: 240, maxHeight: 700, paddingHorizontal: 32 },
  row: {
    minHeight: 96,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderColor: '#eee',
  },
  number: { width: '70%', fontSize: 26, color: '#999' },
  status: { flex: 1, fontSize: 26, color: '#000', textAlign: 'right' },
  arrow: { width: 28, height: 28 },
})
