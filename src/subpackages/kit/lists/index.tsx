import { useState } from 'react'
import { Text, View } from 'react-native'

import { getImageUrlByGlobal } from '@/app/store/theme'
import { AspectRatioBackgroundImage } from '@/components/AspectRatioBackgroundImage'
import { Avatar } from '@/components/Avatar'
import { Empty } from '@/components/Empty'
import { ImagePlus } from '@/components/ImagePlus'
import { createLook } from '@/components/look'
import { Skeleton } from '@/components/Skeleton'
import { Swiper } from '@/components/Swiper'
import { ScrollArea } from '@/platform/ScrollArea'

import { adverts, avatarOf, goodsAt } from './samples'

export default function Lists() {
  const look = useLook()
  const [index, setIndex] = useState(0)
  return (
    <ScrollArea>
      <Swiper
        autoplay
        circular
        interval={3000}
        style={look.swiper}
        onChange={(event) => setIndex(event.detail.current)}
      >
        {adverts.map(({ title, picture }) => (
          <ImagePlus
            key={title}
            src={picture}
            alt={title}
            style={look.advert}
            onClick={() => console.log(title)}
          />
        ))}
      </Swiper>
      <Text>{index}</Text>
      <Swiper style={{ height: 120 }} displayMultipleItems={3}>
        {[0, 1, 2, 3, 4, 5, 6].map((id) => (
          <ImagePlus key={id} src={goodsAt(id).picture} style={{ width: 100, height: 100 }} />
        ))}
      </Swiper>
      <Swiper style={{ height: 30 }} vertical circular autoplay interval={2000}>
        <Text>咖啡</Text>
        <Text>草莓</Text>
      </Swiper>
      <View style={{ flexDirection: 'row', gap: 10, alignItems: 'center' }}>
        <Avatar size="mini" src={avatarOf('👩🏻')} />
        <Avatar size="small" src={avatarOf('👨🏻')} />
        <Avatar src={avatarOf('👵🏻')} />
        <Avatar size="large" src={avatarOf('👧🏻')} />
        <Avatar size={80} />
      </View>
      <ImagePlus src={adverts[0]!.picture} mode="widthFix" style={{ width: '50%' }} />
      <ImagePlus
        src={adverts[0]!.picture}
        mode="heightFix"
        style={{ height: 60 }}
        onClick={() => console.log('tap')}
        alt="x"
      />
      <View style={{ height: 200 }}>
        <AspectRatioBackgroundImage src={`url(${adverts[1]!.picture})`} />
        <Text>text</Text>
      </View>
      <View style={{ height: 200 }}>
        <Skeleton loading title row={3} />
      </View>
      <Empty picture={getImageUrlByGlobal('empty-search.png')} label="暂无数据" />
    </ScrollArea>
  )
}

const useLook = createLook({
  swiper: { width: 750, height: 320 },
  advert: { width: 686, height: 320, borderRadius: 16 },
})
