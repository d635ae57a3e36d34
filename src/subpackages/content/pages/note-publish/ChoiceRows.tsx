import { Pressable, Text, View } from 'react-native'

import { gps84ToGcj02 } from '@/common/pure/geo'
import { useAction } from '@/components/hooks/useAction'
import { useLoadingIndicator } from '@/components/hooks/useLoadingIndicator'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { getPosition } from '@/platform/device/geolocation'
import { appRouter } from '@/platform/navigation/appRouter'
import { pageUrl } from '@/platform/navigation/url'
import { showToast } from '@/platform/overlays/toast'
import { getImageUrlByGlobal } from '@/store/theme'

import { type LinkedGoods, MOST_GOODS } from './useLinkedGoods'

export function GoodsRows({ goods, remove }: LinkedGoods) {
  const look = useLook()
  const { isSimple } = useThemeTones()

  function open() {
    if (goods.length >= MOST_GOODS) showToast({ title: `最多关联${MOST_GOODS}件商品` })
    else appRouter.navigateTo({ url: '/subpackages/content/pages/note-goods/index' })
  }

  return (
    <>
      <ChoiceRow
        icon={isSimple ? 'content/icon_goods_simplicity.png' : 'content/icon_goods.png'}
        label={goods.length ? `关联商品(${goods.length}/${MOST_GOODS})` : '关联商品'}
        onPress={open}
      />
      {goods.map(({ goodsId, goodsName }) => (
        <View key={goodsId} style={look.goods}>
          <Text numberOfLines={1} style={look.goodsName}>
            {goodsName}
          </Text>
          <Pressable
            role="button"
            aria-label={`删除 ${goodsName ?? ''}`}
            hitSlop={6}
            style={look.remove}
            onPress={() => remove(goodsId)}
          >
            <ImagePlus src={getImageUrlByGlobal('icon_note_goods_delete.png')} style={look.small} />
          </Pressable>
        </View>
      ))}
    </>
  )
}

export function TopicRow({ name }: { name?: string | null }) {
  return (
    <ChoiceRow
      icon="content/icon_topic.png"
      label="参与话题"
      value={name}
      onPress={() => appRouter.navigateTo({ url: '/subpackages/content/pages/note-topic/index' })}
    />
  )
}

/** A member who does not tell where they are can still search for a place. */
async function findCoordinates() {
  const position = await getPosition().catch(() => undefined)
  if (!position) return {}
  const [latitude, longitude] = gps84ToGcj02(position.latitude, position.longitude)
  return { longitude, latitude }
}

export function PlaceRow({ name }: { name?: string | null }) {
  const { isSimple } = useThemeTones()
  const open = useAction(async () => {
    const url = pageUrl('/subpackages/content/pages/note-location/index', await findCoordinates())
    return () => appRouter.navigateTo({ url })
  })
  useLoadingIndicator(open.running, { title: '定位中' })
  return (
    <ChoiceRow
      icon={isSimple ? 'icon_location_simplicity.png' : 'content/icon_location.png'}
      label="添加地点"
      value={name}
      onPress={open.run}
    />
  )
}

interface Props {
  icon: string
  label: string
  /** Stands in the label's place, in the theme's colour. */
  value?: string | null
  onPress: () => void
}

function ChoiceRow({ icon, label, value, onPress }: Props) {
  const look = useLook()
  const { primary } = useThemeTones()
  const color = value ? primary : '#000'
  return (
    <Pressable role="button" style={look.row} onPress={() => onPress()}>
      <ImagePlus src={getImageUrlByGlobal(icon)} tintColor={color} style={look.icon} />
      <Text numberOfLines={1} style={[look.label, { color }]}>
        {value || label}
      </Text>
      <ImagePlus src={getImageUrlByGlobal('content/icon_right.png')} style={look.small} />
    </Pressable>
  )
}

const useLook = createLook({
  row: { minHeight: 104, flexDirection: 'row', alignItems: 'center', gap: 16, paddingHorizontal: 32 },
  icon: { width: 36, height: 36 },
  label: { flex: 1, fontSize: 28 },
  small: { width: 32, height: 32 },
  goods: {
    flexDirection: 'row',
    alignItems: 'center',
    marginLeft: 84,
    marginRight: 32,
    marginBottom: 12,
    paddingLeft: 20,
    borderRadius: 8,
    backgroundColor: '#f6f6f6',
  },
  goodsName: { flex: 1, fontSize: 24, color: '#666' },
  remove: { padding: 16 },
})
