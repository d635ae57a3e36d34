import { useState } from 'react'
import { Pressable, Text, View } from 'react-native'

import { ProductPricingType } from '@/common/enums/product'
import { Radio } from '@/components/inputs/Radio'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { CombineController } from '@/features/goods/CombineController'
import type { AfterSaleLine, AfterSalesOrderItem } from '@/store/records/afterSale'

import { GoodsRow, SetParts } from '../../shared/GoodsRow'
import { Icon } from '../../shared/Icon'
import { isPartGoods, refundablePartsOf } from './appliedItems'

const FOLDED = 3

export function WholeOrderGoods({ items }: { items: AfterSaleLine[] }) {
  const look = useLook()
  const [moreInfoShow, setMoreInfoShow] = useState(false)
  return (
    <>
      {drawRows(moreInfoShow ? items : items.slice(0, FOLDED), (item, index) => (
        <View key={index} style={look.card}>
          <GoodsRow picture={item.productPic} name={item.productName} styleName={item.styleName} />
        </View>
      ))}
      {items.length > FOLDED && (
        <Pressable
          role="button"
          aria-expanded={moreInfoShow}
          style={look.toggle}
          onPress={() => setMoreInfoShow(!moreInfoShow)}
        >
          <Text style={look.toggleText}>{moreInfoShow ? '收起' : '查看全部'}</Text>
          <View style={moreInfoShow && look.turned}>
            <Icon name="arrow-icon.png" />
          </View>
        </Pressable>
      )}
    </>
  )
}

interface LineProps {
  line: AfterSaleLine
  marked: AfterSalesOrderItem[]
  onMark: (marked: AfterSalesOrderItem[]) => void
}

export function LineGoods({ line, marked, onMark }: LineProps) {
  const look = useLook()
  const [isExpand, setExpand] = useState(false)
  const isCombined = !!line.combineItems?.length
  const parts = refundablePartsOf(line)
  const markable = isCombined ? parts : [line]
  const checked = marked.length > 0 && marked.length === markable.length
  const flip = (part: AfterSalesOrderItem) =>
    onMark(marked.includes(part) ? marked.filter((each) => each !== part) : [...marked, part])

  const mark = (label: string | null, isChecked: boolean, onPress: () => void) =>
    isPartGoods(line) && (
      <Pressable
        role="checkbox"
        aria-label={`选择${label ?? ''}`}
        aria-checked={isChecked}
        style={look.mark}
        onPress={onPress}
      >
        <Radio checked={isChecked} />
      </Pressable>
    )

  return (
    <>
      <View style={look.row}>
        {mark(line.productName, checked, () => onMark(checked ? [] : markable))}
        <GoodsRow
          picture={line.productPic}
          name={line.productName}
          nameLines={1}
          styleName={line.styleName}
          productType={isCombined ? ProductPricingType.Combine : ProductPricingType.Normal}
        >
          {isCombined && <CombineController isExpand={isExpand} onClick={() => setExpand(!isExpand)} />}
        </GoodsRow>
      </View>
      {isExpand && (
        <SetParts>
          {drawRows(parts, (part) => (
            <View key={part.orderItemId} style={look.row}>
              {mark(part.productName, marked.includes(part), () => flip(part))}
              <GoodsRow picture={part.productPic} name={part.productName} styleName={part.styleName} />
            </View>
          ))}
        </SetParts>
      )}
    </>
  )
}

const useLook = createLook(
  {
    card: {},
    row: { flexDirection: 'row' },
    mark: { justifyContent: 'center', paddingRight: 24 },
    toggle: { minHeight: 64, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
    toggleText: { fontSize: 24, color: '#666' },
    turned: { transform: [{ rotate: '180deg' }] },
  },
  { card: { borderBottomWidth: 1, borderBottomColor: '#000000' } },
)
