/*
 * Shows the picture widgets in one scrolling page: carousels first, then fitting modes, avatars
 * and backgrounds. The pictures come from the shared adverts, avatars and goods, so the page loads
 * no data of its own. Only the first carousel keeps state, which links it to its dots.
 */
import { useState } from 'react'
import { Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { AspectRatioBackgroundImage } from '@/components/pictures/AspectRatioBackgroundImage'
import { Avatar } from '@/components/pictures/Avatar'
import { BackgroundImage } from '@/components/pictures/BackgroundImage'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { Dots } from '@/components/swiper/Dots'
import { Swiper } from '@/components/swiper/Swiper'
import { showToast } from '@/platform/overlays/toast'
import { ScrollArea } from '@/platform/scrolling/ScrollArea'

import { Sample, Section } from '../Section'
import { adverts, avatars, goodsFrom } from './samples'

/**
 * The three fitting modes use the same picture in the same box, so what differs is due to the mode
 * alone. The last avatar has no `src` and gives its size as a number instead of a name.
 * `BackgroundImage` is given the form `url(...)`, while `AspectRatioBackgroundImage` is given the
 * bare address. Each background stands before its words because later siblings are drawn on top.
 */
export function Pictures() {
  const look = useLook()
  return (
    <ScrollArea contentContainerStyle={look.page}>
      <Carousels />
      <Section title="图片">
        <Sample title="定宽、定高，按图片自身比例">
          <ImagePlus src={adverts[0]!.picture} mode="widthFix" style={look.fixedWidth} />
          <ImagePlus src={adverts[1]!.picture} mode="heightFix" style={look.fixedHeight} />
        </Sample>
        <Sample title="裁切、完整、拉伸">
          <ImagePlus src={adverts[2]!.picture} mode="aspectFill" style={look.box} />
          <ImagePlus src={adverts[2]!.picture} mode="aspectFit" style={look.box} />
          <ImagePlus src={adverts[2]!.picture} mode="scaleToFill" style={look.box} />
        </Sample>
        <Sample title="头像">
          <Avatar size="mini" src={avatars[0]} />
          <Avatar size="small" src={avatars[1]} />
          <Avatar size="middle" src={avatars[2]} />
          <Avatar size="large" src={avatars[3]} />
          <Avatar size={80} />
        </Sample>
        <View style={look.card}>
          <BackgroundImage src={`url(${adverts[0]!.picture})`} />
          <Text style={look.words}>背景铺满</Text>
        </View>
        <View style={look.card}>
          <AspectRatioBackgroundImage src={adverts[1]!.picture} />
          <Text style={look.words}>背景保持比例</Text>
        </View>
      </Section>
    </ScrollArea>
  )
}

/**
 * Three uses of the same `Swiper`: one advert at a time, three goods at a time, and a line of text
 * that moves upwards or downwards. The adverts are keyed by title, so titles must differ.
 */
function Carousels() {
  const look = useLook()
  // Flows one way, from the swiper's `onChange` to the dots. The swiper isn't steered by it, so
  // setting it elsewhere would move the dots but not the pictures. The dots lie outside the
  // `Swiper`, in the `View` around it, and so stay put while the pictures slide.
  const [index, setIndex] = useState(0)
  return (
    <Section title="轮播">
      <View>
        <Swiper
          autoplay
          circular
          interval={4000}
          style={look.swiper}
          onChange={({ detail }) => setIndex(detail.current)}
        >
          {adverts.map(({ title, picture }) => (
            <ImagePlus
              key={title}
              src={picture}
              alt={title}
              style={look.advert}
              onClick={() => showToast({ title })}
            />
          ))}
        </Swiper>
        <Dots
          count={adverts.length}
          current={index}
          style={look.dots}
          dot={look.dot}
          currentDot={look.currentDot}
        />
      </View>
      <Sample title="每页三个">
        <Swiper displayMultipleItems={3} style={look.goods}>
          {goodsFrom(0, 7).map(({ id, name, picture }) => (
            <ImagePlus
              key={id}
              src={picture}
              alt={name}
              style={look.thing}
              onClick={() => showToast({ title: `已选${name}` })}
            />
          ))}
        </Swiper>
      </Sample>
      <Sample title="上下滚动">
        <Swiper vertical circular autoplay interval={3000} style={look.ticker}>
          {goodsFrom(0, 3).map(({ id, name }) => (
            <Text key={id}>大家都在搜：{name}</Text>
          ))}
        </Swiper>
      </Sample>
    </Section>
  )
}

/**
 * The adverts are requested at 686 by 320, and at a width of 638 that shape is 297.6 high, hence
 * 298. `swiper` and `advert` must keep the same size, or a picture no longer fills its frame. With
 * three goods in 638 each gets about 212, so a picture of 196 leaves some 16 between them. The
 * radius of `dot` and of `ticker` is half the height, which makes the ends round. `currentDot` has
 * no height of its own and relies on `dot` for it.
 */
const useLook = createLook({
  page: { padding: 24, gap: 24 },
  swiper: { width: 638, height: 298 },
  advert: { width: 638, height: 298, borderRadius: 16 },
  dots: { position: 'absolute', bottom: 16, width: '100%', gap: 8 },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: 'rgba(0, 0, 0, 0.2)' },
  currentDot: { width: 24, backgroundColor: 'rgba(0, 0, 0, 0.6)' },
  goods: { width: 638, height: 200 },
  thing: { width: 196, height: 196, borderRadius: 12 },
  ticker: { width: 638, height: 64, borderRadius: 32, backgroundColor: '#f4f4f4' },
  fixedWidth: { width: 400, borderRadius: 12 },
  fixedHeight: { height: 90, borderRadius: 12 },
  box: { width: 196, height: 196, borderRadius: 12, backgroundColor: '#f4f4f4' },
  card: { height: 300, padding: 32, borderRadius: 16, overflow: 'hidden', justifyContent: 'flex-end' },
  words: { fontSize: 26, color: '#333' },
})
