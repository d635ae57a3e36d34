import { Text, View } from 'react-native'

import { createLook } from '@/components/look'
import { PosterPicture } from '@/components/poster/Poster'
import { getColorByTheme, isSimplicityTheme } from '@/store/theme'

import type { PromotionRow } from '../goodsPromotion'
import type { PosterPrice } from './posterPrice'

export interface PosterMaterial {
  picture: string
  code: string
  logo?: string
  distributor?: { name: string; avatar: string }
}

interface Props extends PosterMaterial {
  name: string
  price: PosterPrice
  promotions: PromotionRow[]
}

/** What stands on the poster of a product, from top to bottom. */
export function ProductPoster({ logo, picture, promotions, price, name, code, distributor }: Props) {
  const look = useLook()
  return (
    <>
      {!!logo && <PosterPicture src={logo} resizeMode="contain" style={look.logo} />}
      <View>
        <PosterPicture src={picture} resizeMode="cover" style={look.picture} />
        <PromotionBand promotions={promotions} />
      </View>
      <View style={look.body}>
        <View style={look.words}>
          <Price {...price} />
          <Text numberOfLines={2} style={look.name}>
            {name}
          </Text>
        </View>
        <View role="img" aria-label="小程序码" style={look.codeArea}>
          <PosterPicture src={code} style={look.code} />
          <Text style={look.caption}>长按识别查看</Text>
        </View>
      </View>
      {distributor && (
        <View style={look.distributor}>
          <PosterPicture src={distributor.avatar} style={look.avatar} />
          <Text style={look.greeting}>[{shorten(distributor.name)}]为您挑选了一件好物</Text>
        </View>
      )}
    </>
  )
}

const shorten = (name: string) => ([...name].length > 5 ? `${[...name].slice(0, 5).join('')}...` : name)

function PromotionBand({ promotions }: { promotions: PromotionRow[] }) {
  const look = useLook()
  const color = isSimplicityTheme() ? getColorByTheme('primary') : '#ff3b30'
  return (
    <View style={[look.band, promotions.length > 0 && look.filledBand, { backgroundColor: color }]}>
      {promotions.map(({ tag, text }, index) => (
        <View key={index} style={look.promotion}>
          <Text style={[look.tag, { color }]}>{tag}</Text>
          <Text numberOfLines={1} style={look.promotionText}>
            {text}
          </Text>
        </View>
      ))}
    </View>
  )
}

function Price({ integer, fraction, struck, label }: PosterPrice) {
  const look = useLook()
  const color = getColorByTheme(isSimplicityTheme() ? 'primary' : 'secondary')
  return (
    <>
      <View style={look.prices}>
        <Text style={[look.price, { color }]}>
          ￥<Text style={look.integer}>{integer}</Text>.{fraction}
        </Text>
        {!!struck && <Text style={look.struck}>¥{struck}</Text>}
      </View>
      <View style={look.hints}>
        {!!label && (
          <Text style={[look.label, { backgroundColor: getColorByTheme('primary') }]}>{label}</Text>
        )}
        <Text style={look.hint}>价格具有时效性</Text>
      </View>
    </>
  )
}

const useLook = createLook({
  logo: { width: 240, height: 72, marginVertical: 4, alignSelf: 'center' },
  picture: { width: 560, height: 560 },
  band: { position: 'absolute', left: 0, right: 0, bottom: 0, minHeight: 8, paddingHorizontal: 32, gap: 8 },
  filledBand: { paddingVertical: 16 },
  promotion: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  tag: {
    paddingHorizontal: 4,
    borderRadius: 4,
    overflow: 'hidden',
    fontSize: 18,
    lineHeight: 28,
    backgroundColor: '#fff',
  },
  promotionText: { flex: 1, fontSize: 20, lineHeight: 28, color: '#fff' },
  body: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingVertical: 24,
    paddingLeft: 32,
    paddingRight: 24,
  },
  words: { flex: 1, gap: 8 },
  prices: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 12 },
  price: { fontSize: 24 },
  integer: { fontSize: 40, fontWeight: 700 },
  struck: { fontSize: 24, color: '#666', textDecorationLine: 'line-through' },
  hints: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 14 },
  label: {
    paddingHorizontal: 14,
    borderRadius: 8,
    overflow: 'hidden',
    fontSize: 22,
    lineHeight: 32,
    color: '#fff',
  },
  hint: { fontSize: 24, lineHeight: 32, color: '#999' },
  name: { fontSize: 28, lineHeight: 40, fontWeight: 700, color: '#000' },
  codeArea: { alignItems: 'center', gap: 4 },
  code: { width: 136, height: 136 },
  caption: { fontSize: 20, color: '#999' },
  distributor: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginHorizontal: 36,
    paddingVertical: 19,
    borderTopWidth: 1,
    borderColor: '#e3e3e3',
  },
  avatar: { width: 40, height: 40, borderRadius: 20 },
  greeting: { flex: 1, fontSize: 28, color: '#000' },
})
