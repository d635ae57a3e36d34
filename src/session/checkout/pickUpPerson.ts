import { getLatestDeliveryInfo, selectedOf } from '@/services/checkout/checkout'
import type { Checkout, CheckoutConsignee, DeliveryMode } from '@/store/records/checkout'

import { SELF_DELIVERY_ID } from './checkoutChanges'

/** Among the consignees of a checkout, this one is no address. */
export const PICK_UP_PERSON_ID = 0

export const getPickUpPerson = ({ consignees }: Checkout) =>
  consignees?.find(({ id }) => id === PICK_UP_PERSON_ID)

/** One whom the member has typed is selected; one who was only taken from the last pick-up is not. */
export function getTypedPickUpPerson(record: Checkout) {
  const person = getPickUpPerson(record)
  return person?.selected ? person : undefined
}

export function withPickUpPerson(record: Checkout, person: CheckoutConsignee | undefined): Checkout {
  if (!person) return record
  const addresses = record.consignees?.filter(({ id }) => id !== PICK_UP_PERSON_ID) ?? []
  return { ...record, consignees: [...addresses, person] }
}

/** Who collects a basket that goes by these modes: nobody, unless it is picked up. */
export async function findPickUpPerson(record: Checkout, deliveryModes: DeliveryMode[]) {
  if (selectedOf(deliveryModes)?.id !== SELF_DELIVERY_ID) return undefined
  const typed = getTypedPickUpPerson(record)
  if (typed) return typed
  // The back end takes the delivery mode where its query says "merchant".
  const { data } = await getLatestDeliveryInfo(SELF_DELIVERY_ID)
  return { id: PICK_UP_PERSON_ID, name: data?.receiverName ?? '', mobile: data?.mobile ?? '' }
}
