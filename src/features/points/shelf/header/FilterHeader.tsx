/*
 * Stacks the order tabs, the tags and the point ranges in one block that can stick to the top,
 * with a gap below that does not stick. The operator's settings decide on the tabs and the ranges,
 * whereas the tags appear whenever there are some.
 */
import { View } from 'react-native'

import { StickyScrollViewItem } from '@/components/lists/StickyScrollViewItem'
import { createLook } from '@/components/look'

import { CreditProductTag, type CreditProductTagProps } from './CreditProductTag'
import { CreditShopFilterTabs, type CreditShopFilterTabsProps } from './CreditShopFilterTabs'
import { type PointRange, PointRangeStrip, type PointRangeStripProps } from './PointRangeStrip'

export interface CreditHeader {
  /** The order tabs. */
  isShow?: boolean | null
  /** 1 stays at the top. */
  position?: number | null
  isPointsScreening?: boolean | null
  /**
   * An empty list draws no strip, even with `isPointsScreening` on.
   */
  pointsScreening?: PointRange[] | null
  isShowUnit?: boolean | null
}

/**
 * The choices and callbacks of all three rows in one flat set, which is spread into each of them,
 * so their names must not clash.
 */
export interface FilterHeaderProps
  extends
    CreditShopFilterTabsProps,
    CreditProductTagProps,
    Pick<PointRangeStripProps, 'pointParam' | 'onChangePointId'> {
  /**
   * Without it only the tags can appear, and they do not stick.
   */
  creditHeader?: CreditHeader | null
}

/** The filters of the points shop. It draws the choices that it is given, and reports taps. */
export function FilterHeader({ creditHeader, ...filters }: FilterHeaderProps) {
  const look = useLook()
  return (
    <>
      <StickyScrollViewItem stickyEnabled={creditHeader?.position === 1}>
        <View style={look.header}>
          {!!creditHeader?.isShow && <CreditShopFilterTabs {...filters} />}
          <CreditProductTag {...filters} />
          {!!creditHeader?.isPointsScreening && (
            <PointRangeStrip
              {...filters}
              creditProductPoints={creditHeader.pointsScreening}
              isShowUnit={creditHeader.isShowUnit}
            />
          )}
        </View>
      </StickyScrollViewItem>
      <View style={look.spacer} />
    </>
  )
}

const useLook = createLook({
  header: { overflow: 'hidden', backgroundColor: '#fff' },
  spacer: { height: 16 },
})
