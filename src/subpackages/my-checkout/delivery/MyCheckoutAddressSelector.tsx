import { useThrottled } from '@/components/hooks/useThrottled'
import type { CheckoutConsignee } from '@/store/records/checkout'

import { openAddressBook } from './openAddressBook'
import { RecipientRow } from './RecipientRow'

const describePlace = ({ regions, address }: CheckoutConsignee) =>
  [...(regions ?? []).map(({ name }) => name), address].filter(Boolean).join(' ')

export function MyCheckoutAddressSelector({ consignee }: { consignee?: CheckoutConsignee }) {
  const open = useThrottled(openAddressBook)
  return (
    <RecipientRow
      icon="icon_location.png"
      title={consignee && describePlace(consignee)}
      text={consignee && [consignee.name, consignee.mobile].join(' ')}
      placeholder="请添加收货地址"
      onPress={() => open()}
    />
  )
}
