/*
 * Stacks the card samples in one scroll of equal gaps on a grey ground and exports them as a page
 * through `withBasicPage`.
 */
import { View } from 'react-native'

import { createLook } from '@/components/look'
import { withBasicPage } from '@/page-shell/withBasicPage'

import { Browse } from './Browse'
import { Coupons } from './Coupons'
import { Notes, People } from './People'
import { Products } from './Products'

/**
 * `Products` returns an array, so the plain `View` around it makes the shelves one child of the
 * page. Without it the gap of 24 would fall between the shelves too.
 */
function Cards() {
  const look = useLook()
  return (
    <View style={look.page}>
      <Coupons />
      <View>
        <Products />
      </View>
      <Notes />
      <People />
      <Browse />
    </View>
  )
}

const useLook = createLook({ page: { paddingVertical: 24, gap: 24, backgroundColor: '#f5f5f5' } })

export default withBasicPage()(Cards)
