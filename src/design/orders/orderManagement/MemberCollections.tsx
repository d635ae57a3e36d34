import { Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { Image } from '@/components/pictures/Image'
import { Linked } from '@/design/shared/Linked'
import { OperatorType } from '@/links/dispatcher'

interface Props {
  /** How many; what is undefined has no entry. */
  merchants?: number | string
  goods?: number | string
  /** No orders follow below. */
  isAlone: boolean
}

/** The merchants that the member follows, and the goods that they keep. */
export function MemberCollections({ merchants, goods, isAlone }: Props) {
  const look = useLook()
  return (
    <View style={[look.bar, isAlone && look.alone]}>
      {merchants !== undefined && (
        <MemberCollectionsItem
          iconUrl={require('../../../../assets/member-center/merchants.png')}
          text="关注店铺"
          num={merchants}
          target="service.merchantCollection"
        />
      )}
      {goods !== undefined && (
        <MemberCollectionsItem
          iconUrl={require('../../../../assets/member-center/goods.png')}
          text="收藏商品"
          num={goods}
          target="service.goodsCollection"
        />
      )}
    </View>
  )
}

interface ItemProps {
  iconUrl: number
  text: string
  num: number | string
  target: string
}

function MemberCollectionsItem({ iconUrl, text, num, target }: ItemProps) {
  const look = useLook()
  return (
    <Linked
      operator={{ type: OperatorType.Navigate, params: { target } }}
      label={`${text} ${num}`}
      style={look.entry}
    >
      <Image source={iconUrl} style={look.icon} />
      <Text style={look.text}>{text}</Text>
      <Text style={look.num}>{num}</Text>
    </Linked>
  )
}

const useLook = createLook({
  bar: {
    flexDirection: 'row',
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: '#fff',
  },
  alone: { borderRadius: 16 },
  entry: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    paddingVertical: 24,
  },
  icon: { width: 40, height: 40 },
  text: { fontSize: 28, lineHeight: 40, fontWeight: '700', color: '#333' },
  num: { fontSize: 26, color: '#999' },
})
