import { Pressable, type StyleProp, Text, View, type ViewStyle } from 'react-native'

import { PagedList } from '@/components/lists/PagedList'
import { createLook } from '@/components/look'
import { Image } from '@/components/pictures/Image'
import { Empty } from '@/components/states/Empty'
import { getImageUrlByGlobal } from '@/store/theme'

import { ListItem } from './ListItem'
import { goReceiptInvoices } from './receiptPages'
import type { useReceipts } from './useReceipts'

interface Props extends ReturnType<typeof useReceipts> {
  rowStyle?: StyleProp<ViewStyle>
}

/** The member's till receipts, with the way to their invoices floating at the edge. */
export function ReceiptList({ list, refreshItem, rowStyle }: Props) {
  const look = useLook()
  return (
    <View style={look.receipts}>
      <PagedList
        list={list}
        keyOf={({ id }) => id}
        renderRow={(receipt) => (
          <ListItem key={receipt.id} detail={receipt} style={rowStyle} refreshItem={refreshItem} />
        )}
        placeholder={null}
        noMoreText="没有更多了"
        empty={<Empty picture={getImageUrlByGlobal('empty_ invoice.png')} label="暂无数据" />}
      />
      <View role="toolbar" style={look.place}>
        <Pressable role="link" style={look.entry} onPress={goReceiptInvoices}>
          <Text style={look.label}>我的发票</Text>
          <Image
            source={getImageUrlByGlobal('icon-invoice-fixed.png')}
            accessibilityLabel=""
            style={look.icon}
          />
        </Pressable>
      </View>
    </View>
  )
}

const useLook = createLook({
  receipts: { flex: 1 },
  place: { position: 'absolute', top: '35%', right: 0 },
  entry: {
    width: 60,
    paddingTop: 28,
    paddingBottom: 20,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: '#e3e3e3',
    borderTopLeftRadius: 16,
    borderBottomLeftRadius: 16,
    backgroundColor: 'rgba(255, 255, 255, 0.9)',
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.08)',
  },
  label: { fontSize: 24, textAlign: 'center', color: '#333' },
  icon: { position: 'absolute', top: -14, left: -14, width: 36, height: 36 },
})
