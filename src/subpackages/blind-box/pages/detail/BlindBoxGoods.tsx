import { useEffect, useState } from 'react'
import { Animated, Easing, Platform, Pressable, StyleSheet, Text, View } from 'react-native'

import { getPx } from '@/common/pure/layout'
import { SafeAreaFooter } from '@/components/bars/SafeAreaFooter'
import { usePagedList } from '@/components/hooks/usePagedList'
import { PagedList } from '@/components/lists/PagedList'
import { createLook } from '@/components/look'
import { Cover } from '@/components/pictures/Cover'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { Skeleton } from '@/components/states/Skeleton'
import { appRouter } from '@/platform/navigation/appRouter'
import { pageUrl } from '@/platform/navigation/url'
import type { Id } from '@/services/client'
import { type BlindBoxGoodsInfo, getBlindBoxActivityGoods } from '@/services/games/drawGame'
import { getImageUrlByGlobal } from '@/store/theme'

import { BoxPrice } from '../../BoxPrice'

/** The drawer with what a box may hold. It asks for its goods when it is first opened. */
export function BlindBoxGoods({ id }: { id: Id }) {
  const look = useLook()
  const [visible, setVisible] = useState(false)
  const [wasOpened, setWasOpened] = useState(false)
  const [position] = useState(() => new Animated.Value(0))
  const goods = usePagedList(wasOpened && (async (page) => (await getBlindBoxActivityGoods(id, page)).data), [
    id,
  ])
  const height = getPx(goods.rows.length > 2 ? 924 : 528)
  const translateY = position.interpolate({ inputRange: [0, 1], outputRange: [height, 0] })

  useEffect(() => {
    const slide = Animated.timing(position, {
      toValue: Number(visible),
      duration: 200,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver: Platform.OS !== 'web',
    })
    slide.start()
    return () => slide.stop()
  }, [position, visible])

  function onToggleShow() {
    if (!visible && wasOpened && !goods.loading && !goods.rows.length) void goods.onRefresh()
    setWasOpened(true)
    setVisible(!visible)
  }

  return (
    <>
      {visible && (
        <Pressable
          role="button"
          aria-label="收起商品"
          style={StyleSheet.absoluteFill}
          onPress={onToggleShow}
        />
      )}
      <Animated.View style={[look.drawer, { transform: [{ translateY }] }]}>
        <SafeAreaFooter>
          <Pressable role="button" aria-expanded={visible} style={look.header} onPress={onToggleShow}>
            <ImagePlus
              src={getImageUrlByGlobal('arrow-down-outline.png')}
              style={[look.arrow, !visible && look.up]}
            />
            <Text style={look.title}>{visible ? '返回抽盒' : '点击查看商品'}</Text>
          </Pressable>
          <Animated.View
            aria-hidden={!visible}
            style={[{ height, opacity: position }, !visible && look.shut]}
          >
            {wasOpened && (
              <PagedList
                list={goods}
                onRefresh={undefined}
                renderRow={(row) => <BlindBoxGoodsItem {...row} />}
                placeholder={<Skeleton loading row={6} />}
                empty={<Text style={look.empty}>暂无商品</Text>}
                bottom={null}
              />
            )}
          </Animated.View>
        </SafeAreaFooter>
      </Animated.View>
    </>
  )
}

function BlindBoxGoodsItem({ id, productId, pictureUrl, productName, price }: BlindBoxGoodsInfo) {
  const look = useLook()
  const url = pageUrl('/subpackages/product-detail/index', { productId, goodsId: id })
  return (
    <Pressable role="button" style={look.row} onPress={() => appRouter.navigateTo({ url })}>
      <Cover src={pictureUrl} style={look.picture} />
      <View style={look.texts}>
        <Text numberOfLines={2} style={look.title}>
          {productName}
        </Text>
        <BoxPrice price={price} />
      </View>
    </Pressable>
  )
}

const useLook = createLook({
  drawer: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    borderTopLeftRadius: 32,
    borderTopRightRadius: 32,
    overflow: 'hidden',
    backgroundColor: '#fff',
  },
  /** The top of the list lies in the safe area then. */
  shut: { pointerEvents: 'none' },
  header: { height: 104, gap: 12, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  arrow: { width: 28, height: 28 },
  up: { transform: [{ rotate: '180deg' }] },
  title: { fontSize: 28, lineHeight: 40, color: '#333' },
  empty: { marginTop: 200, fontSize: 28, textAlign: 'center', color: '#767676' },
  row: { paddingHorizontal: 32, paddingVertical: 16, gap: 24, flexDirection: 'row' },
  picture: { width: 180, height: 180, borderRadius: 16 },
  texts: { flex: 1, justifyContent: 'space-between' },
})
