import { Text, View } from 'react-native'

import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { Image } from '@/components/pictures/Image'
import { toggleCartSelectAll } from '@/session/checkout/cart'
import type { Cart } from '@/store/records/cart'
import { dispatch } from '@/store/store'
import { getImageUrlByGlobal } from '@/store/theme'

import { MyCartBasket } from './MyCartBasket'
import { SelectControl } from './SelectControl'
import { getAllDisabled, getAllSelected } from './selection'

/** The baskets of one mall. Its name is shown where the cart can hold goods of several. */
export function MyCartItem({ cart, titleVisible }: { cart: Cart; titleVisible: boolean }) {
  const look = useLook()
  const { cartId, baskets } = cart
  const title = cart.subsite?.subsiteName || cart.cartName || ''
  return (
    <View>
      {titleVisible && (
        <View style={look.header}>
          <SelectControl
            label={`选择 ${title}的全部商品`}
            checked={getAllSelected(baskets)}
            disabled={getAllDisabled(baskets)}
            onChange={(selected) => dispatch(toggleCartSelectAll({ cartId, selected }))}
          />
          <Image source={getImageUrlByGlobal('icon_store.png')} style={look.icon} />
          <Text role="heading" numberOfLines={1} style={look.title}>
            {title}
          </Text>
        </View>
      )}
      {drawRows(baskets, (basket) => (
        <MyCartBasket key={basket.id} basket={basket} cartId={cartId} />
      ))}
    </View>
  )
}

const useLook = createLook(
  {
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      minHeight: 100,
      paddingRight: 32,
      borderBottomWidth: 1,
      borderColor: '#ebebeb',
      backgroundColor: '#fff',
    },
    icon: { width: 32, height: 32, marginRight: 12 },
    title: { flex: 1, fontSize: 30, fontWeight: 600, color: '#000' },
  },
  { header: { backgroundColor: 'transparent' } },
)
