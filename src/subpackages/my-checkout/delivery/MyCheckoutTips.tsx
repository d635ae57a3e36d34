import { useState } from 'react'

import { updatePickUpPerson } from '@/session/checkout/checkout'
import type { CheckoutConsignee } from '@/store/records/checkout'
import { dispatch } from '@/store/store'

import { MyCheckoutSelfInfoPopup } from './MyCheckoutSelfInfoPopup'
import { RecipientRow } from './RecipientRow'

/** Shows who picks the order up, or asks for that. */
export function MyCheckoutTips({ consignee }: { consignee?: CheckoutConsignee }) {
  const [isOpened, setOpened] = useState(false)
  const name = consignee?.name ?? ''
  const mobile = consignee?.mobile ?? ''
  return (
    <>
      <RecipientRow
        icon="theme/consignee.png"
        title={name && mobile && `${name} ${mobile}`}
        placeholder="请添加您的提货人信息"
        onPress={() => setOpened(true)}
      />
      <MyCheckoutSelfInfoPopup
        isOpened={isOpened}
        person={{ name, mobile }}
        onChange={(person) => dispatch(updatePickUpPerson(person.name, person.mobile))}
        onClose={() => setOpened(false)}
      />
    </>
  )
}
