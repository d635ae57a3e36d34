import { Pressable, ScrollView, Text, View } from 'react-native'

import { hexToRgba } from '@/common/pure/colors'
import { useAction } from '@/components/hooks/useAction'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { Cover } from '@/components/pictures/Cover'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { openProduct } from '@/features/goods/openProduct'
import { openMerchant } from '@/features/merchants/openMerchant'
import { openShopOnMap } from '@/features/merchants/openShopOnMap'
import { openLocation } from '@/platform/device/map'
import { showLoadingWhile } from '@/platform/overlays/loading'
import { showToast } from '@/platform/overlays/toast'
import { getMerchantsSimpleInfo } from '@/services/merchants/merchant'
import { requestErrorHandler } from '@/session/requestErrorHandler'
import { getImageUrlByGlobal } from '@/store/theme'

import type { Counter } from './brand'

interface Props {
  merchant: Counter
}

/** One counter of a brand: where it is, and what sells best there. */
export function SearchResultMerchantsItem({ merchant }: Props) {
  const look = useLook()
  const open = useAction(() => openMerchant(merchant.id, merchant.subsiteId))
  const link = { accessible: false, role: 'link', onPress: () => open.run() } as const
  return (
    <View style={look.card}>
      <Pressable {...link} style={look.header}>
        <Whereabouts merchant={merchant} />
      </Pressable>
      <Pressable {...link} style={look.info}>
        {!!merchant.storePic && <ImagePlus src={merchant.storePic} style={look.logo} />}
        <Details merchant={merchant} />
      </Pressable>
      {merchant.productsMessage.length > 0 && <Products merchant={merchant} />}
    </View>
  )
}

function Whereabouts({ merchant }: Props) {
  const look = useLook()
  const { primary: color } = useThemeTones()
  const { id, subsiteId, storeCity, storeAddress, distance, isClosest } = merchant
  const showInMall = useAction(async () => {
    const { data } = await showLoadingWhile({ title: '加载中' }, () => getMerchantsSimpleInfo(subsiteId, id))
    return () => {
      if (!openShopOnMap(data?.sid, Number(subsiteId))) showToast({ title: '暂无该专柜的商场地图' })
    }
  })
  return (
    <>
      <View style={[look.dot, { backgroundColor: color }]} />
      <View style={look.column}>
        <Text style={look.place}>{[storeCity, storeAddress].filter(Boolean).join(' · ')}</Text>
        {distance !== undefined && (
          <View style={look.line}>
            {isClosest && (
              <Text style={[look.tag, { color, backgroundColor: hexToRgba(color, 0.1) }]}>距离最近</Text>
            )}
            <Text style={look.grey}>{`距您 ${distance}Km`}</Text>
          </View>
        )}
      </View>
      <Pressable role="button" hitSlop={14} style={look.line} onPress={() => showInMall.run()}>
        <ImagePlus src={getImageUrlByGlobal('theme/navigation.png')} tintColor={color} style={look.icon} />
        <Text style={[look.action, { color }]}>商场导航</Text>
      </Pressable>
    </>
  )
}

async function onMapNavigation({ latitude, longitude, brandName, storeLocation }: Counter) {
  if (!latitude || !longitude) return
  await openLocation({
    latitude: Number(latitude),
    longitude: Number(longitude),
    name: brandName ?? '',
    address: storeLocation ?? '',
  }).catch(requestErrorHandler)
}

function Details({ merchant }: Props) {
  const look = useLook()
  const { primary: color } = useThemeTones()
  const { brandName, fansNum, goodsNum, serviceTag, storeLocation } = merchant
  return (
    <View style={look.column}>
      <Text numberOfLines={1} style={look.name}>
        {brandName}
      </Text>
      <View style={look.line}>
        <Text style={look.grey}>{fansNum}粉丝</Text>
        <Text style={look.grey}>{goodsNum}在售</Text>
      </View>
      {serviceTag.length > 0 && (
        <View style={[look.line, look.wrapping]}>
          {drawRows(serviceTag, ({ id, name }) => (
            <Text key={id} style={[look.tag, look.outlined, { color, borderColor: color }]}>
              {name}
            </Text>
          ))}
        </View>
      )}
      <View style={look.line}>
        <ImagePlus src={getImageUrlByGlobal('icon_positioning@2x.png')} style={look.icon} />
        <Text numberOfLines={1} style={[look.grey, look.address]}>
          {storeLocation}
        </Text>
        <Pressable role="button" hitSlop={14} onPress={() => onMapNavigation(merchant)}>
          <Text style={[look.action, { color }]}>地图导航</Text>
        </Pressable>
      </View>
    </View>
  )
}

function Products({ merchant }: Props) {
  const look = useLook()
  const { secondary } = useThemeTones()
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={look.products}>
      {drawRows(merchant.productsMessage, ({ productId, goodsId, image, price }) => (
        <Pressable key={goodsId} role="link" onPress={() => openProduct(productId, goodsId)}>
          <Cover src={image} style={look.product} />
          {price != null && <Text style={[look.price, { color: secondary }]}>￥{price}</Text>}
        </Pressable>
      ))}
    </ScrollView>
  )
}

const useLook = createLook(
  {
    card: { marginTop: 20, paddingLeft: 32, paddingRight: 32, backgroundColor: '#fff' },
    header: {
      flexDirection: 'row',
      alignItems: 'flex-start',
      gap: 12,
      paddingTop: 24,
      paddingBottom: 24,
      borderBottomWidth: 1,
      borderBottomColor: '#eee',
    },
    dot: { width: 12, height: 12, marginTop: 14, borderRadius: 6 },
    column: { flex: 1, gap: 8 },
    line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
    wrapping: { flexWrap: 'wrap' },
    place: { fontSize: 26, lineHeight: 40, fontWeight: 500, color: '#262626' },
    grey: { fontSize: 22, color: '#999' },
    address: { flex: 1 },
    action: { fontSize: 24, lineHeight: 40 },
    icon: { width: 26, height: 26 },
    tag: {
      paddingLeft: 8,
      paddingRight: 8,
      borderRadius: 6,
      overflow: 'hidden',
      fontSize: 20,
      lineHeight: 32,
    },
    outlined: { borderWidth: 1 },
    info: { flexDirection: 'row', gap: 20, paddingTop: 24, paddingBottom: 24 },
    logo: { width: 120, height: 120, borderRadius: 12 },
    name: { fontSize: 30, fontWeight: 600, color: '#262626' },
    products: { gap: 14, paddingBottom: 24 },
    product: { width: 160, height: 160, borderRadius: 12, backgroundColor: '#fafafa' },
    price: { marginTop: 8, fontSize: 24, fontWeight: 500, textAlign: 'center' },
  },
  { card: { marginTop: 0, borderTopWidth: 2, borderTopColor: '#000' } },
)
