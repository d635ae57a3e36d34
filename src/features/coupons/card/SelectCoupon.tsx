import { Pressable, Text, View } from 'react-native'

import { Radio } from '@/components/inputs/Radio'

import { CardBody, CardPanel, type CardProps } from './CardFrame'
import { useCardLook } from './cardStyles'
import { TimeLimit, Title } from './textParts'
import { Rule } from './valueParts'

interface Props extends CardProps {
  selected?: boolean
  /** Is told of a tap on a disabled row too: whether that counts is the owner's to say. */
  onSelectChange?: (selected: boolean) => void
}

/** A coupon that can be chosen for a payment. */
export function SelectCoupon({ selected = false, onSelectChange, ...props }: Props) {
  const card = { ...props, scene: 'select' } as const
  const { coupon, scene, disabled, onClick } = card
  const look = useCardLook(scene)
  return (
    <Pressable
      role="checkbox"
      aria-checked={selected}
      style={({ pressed }) => [
        look.coupon,
        { backgroundColor: coupon.tip ? '#f6f6f6' : '#fff' },
        pressed && { opacity: 0.7 },
      ]}
      onPress={() => {
        onClick?.()
        onSelectChange?.(!selected)
      }}
    >
      <CardBody {...card}>
        <CardPanel {...card} />
        <View style={look.content}>
          <Title name={coupon.couponRule?.name} scene={scene} />
          {!!coupon.pictureUrl && <Rule {...card} />}
          <TimeLimit {...card} />
        </View>
        {!disabled && (
          <View style={look.select}>
            <Radio checked={selected} />
          </View>
        )}
      </CardBody>
      {!!coupon.tip && (
        <View style={look.tip}>
          <Text style={look.tipText}>{coupon.tip}</Text>
        </View>
      )}
    </Pressable>
  )
}
