import { Pressable, Text, View, type ViewStyle } from 'react-native'

import { Area, type AreaStyle } from '@/components/frames/Area'
import { useLoad } from '@/components/hooks/useLoad'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { BackgroundImage } from '@/components/pictures/BackgroundImage'
import { Cover } from '@/components/pictures/Cover'
import { PartFailure } from '@/components/states/PartFailure'
import { OperatorType } from '@/links/dispatcher'
import { navigateToNamed } from '@/links/navigateToNamed'
import { scaled, useWindow } from '@/platform/window'
import type { Id } from '@/services/client'
import { captureException } from '@/services/errorReporter'
import { getMerchantsByIds, type Merchant } from '@/services/merchants/merchant'

export enum CardLayoutEnum {
  Card,
  LineOfTwo,
}

interface Props {
  entities?: { merchantId: Id }[]
  cardLayout?: CardLayoutEnum
  card?: {
    style?: { borderRadius?: number; border?: string; boxShadow?: string }
    title?: { style?: ViewStyle }
  }
  style?: AreaStyle
}

const GAP = 18
const usualCard: Props['card'] = { style: { border: '1px solid #e3e3e3' } }

/** Merchants that the operator has picked. */
export default function MerchantList({
  entities = [],
  cardLayout = CardLayoutEnum.Card,
  card = usualCard,
  style = {},
}: Props) {
  const look = useLook()
  const screen = useWindow().width
  const ids = entities.map(({ merchantId }) => String(merchantId))
  const {
    data: found,
    failed,
    reload,
  } = useLoad(
    ids.length > 0 && (async () => (await getMerchantsByIds(ids.join())).data),
    ids,
    captureException,
    { keep: true },
  )
  if (failed) return <PartFailure text="店铺加载失败" onRetry={reload} />
  const merchants = ids.flatMap((id) => found?.find(({ merchantId }) => String(merchantId) === id) ?? [])

  const isWide = cardLayout === CardLayoutEnum.Card
  const room = 750 - 2 * (style.paddingLeft ?? 0)
  const { borderRadius = 0, border, boxShadow } = card?.style ?? {}
  const frame: ViewStyle = {
    // Rounded up, two cards would no longer fit in a row.
    width: Math.floor(scaled(isWide ? room : (room - GAP) / 2, screen)),
    borderRadius: Math.trunc(scaled(borderRadius, screen)),
    borderWidth: border ? 1 : 0,
    boxShadow,
  }
  return (
    <Area style={style}>
      <View style={cardLayout === CardLayoutEnum.LineOfTwo && look.pairs}>
        {drawRows(merchants, (merchant, index) => (
          <MerchantCard
            key={index}
            merchant={merchant}
            isWide={isWide}
            frame={frame}
            titleStyle={card?.title?.style}
          />
        ))}
      </View>
    </Area>
  )
}

interface CardProps {
  merchant: Merchant
  isWide: boolean
  frame: ViewStyle
  titleStyle?: ViewStyle
}

function MerchantCard({ merchant, isWide, frame, titleStyle }: CardProps) {
  const look = useLook()
  const { merchantId, merchantName, subSiteId: subsiteId, subsiteFloor, subsiteFloorAddress } = merchant
  return (
    <Pressable
      role="link"
      style={[look.card, frame]}
      onPress={() =>
        void navigateToNamed(OperatorType.Navigate, { target: 'merchant', merchantId, subsiteId })
      }
    >
      <Cover src={merchant.propagationImageUrl} style={look.picture} />
      <View style={[look.footer, isWide && look.wideFooter]}>
        <View style={[look.texts, titleStyle]}>
          <Text numberOfLines={1} style={[look.name, isWide && look.wideName]}>
            {merchantName}
          </Text>
          <Text numberOfLines={1} style={look.address}>
            {[subsiteFloor, subsiteFloorAddress].filter(Boolean).join('-')}
          </Text>
        </View>
        <View style={[look.logo, isWide && look.wideLogo]}>
          <BackgroundImage src={merchant.logoUrl ?? undefined} />
        </View>
      </View>
    </Pressable>
  )
}

const useLook = createLook({
  pairs: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
  card: { marginBottom: GAP, borderColor: '#e3e3e3', overflow: 'hidden', backgroundColor: '#fff' },
  picture: { width: '100%', aspectRatio: 100 / 53, backgroundColor: '#f2f2f2' },
  footer: { paddingVertical: 24, paddingHorizontal: 16, flexDirection: 'row', alignItems: 'center' },
  wideFooter: { paddingHorizontal: 32 },
  texts: { flex: 1, paddingRight: 10 },
  name: { fontSize: 28, lineHeight: 44, fontWeight: 500, color: '#000' },
  wideName: { fontSize: 32 },
  address: { minHeight: 34, fontSize: 24, lineHeight: 34, color: '#000' },
  logo: { width: 72, height: 72, borderRadius: 44, overflow: 'hidden' },
  wideLogo: { width: 88, height: 88 },
})
