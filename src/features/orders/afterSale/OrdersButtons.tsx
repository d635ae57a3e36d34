import { Pressable, Text, View } from 'react-native'

import { useTouchArea } from '@/components/hooks/useTouchArea'
import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import type { AfterSalesOrderItem, LinkAfterSale } from '@/store/records/afterSale'
import { getImageUrlByGlobal } from '@/store/theme'

interface Props {
  afterSalesOrderItem: AfterSalesOrderItem
  onShowLinkAfterSale: (linkAfterSales: LinkAfterSale[]) => void
  showTip?: boolean
  /** Where the member can apply from here. */
  button?: { label: string; disabled?: boolean; onPress: () => void }
}

/** The strip under a line of an order: how its after-sales stand, and the way to a new one. */
export function OrdersButtons({ afterSalesOrderItem, onShowLinkAfterSale, showTip = true, button }: Props) {
  const look = useLook()
  const touchArea = useTouchArea()
  const linked = (showTip && afterSalesOrderItem.linkAfterSales) || []
  if (!linked.length && !button) return null
  const tip = linked.length === 1 && linked[0]?.statusName
  return (
    <View style={look.strip}>
      {linked.length > 0 && (
        <Pressable role="button" {...touchArea} style={look.tip} onPress={() => onShowLinkAfterSale(linked)}>
          <Text numberOfLines={1} style={look.words}>
            {tip ? `售后${tip}` : `${linked.length}条售后记录`}
          </Text>
          <ImagePlus src={getImageUrlByGlobal('arrow_right.png')} style={look.arrow} />
        </Pressable>
      )}
      {button && (
        <ThemeButton type="text" disabled={button.disabled} style={look.button} onPress={button.onPress}>
          {button.label}
        </ThemeButton>
      )}
    </View>
  )
}

const useLook = createLook({
  strip: { width: '100%', flexDirection: 'row', alignItems: 'center' },
  tip: { maxWidth: 580, minHeight: 60, flexShrink: 1, flexDirection: 'row', alignItems: 'center' },
  words: { flexShrink: 1, fontSize: 24, color: '#999' },
  arrow: { width: 28, height: 28 },
  button: { minWidth: 152, minHeight: 60, marginLeft: 'auto', paddingHorizontal: 16, fontSize: 24 },
})
