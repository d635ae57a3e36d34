import { Text, View } from 'react-native'

import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { PosterPicture } from '@/components/poster/Poster'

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
      <View style={look.sheet}>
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
  const { accent: color } = useThemeTones()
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
  const { primary, secondary, isSimple } = useThemeTones()
  const color = isSimple ? primary : secondary
  return (
    <>
      <View style={look.prices}>
        {!!integer && (
          <Text style={[look.price, { color }]}>
            ￥<Text style={look.integer}>{integer}</Text>.{fraction}
          </Text>
        )}
        {!!struck && <Text style={look.struck}>¥{struck}</Text>}
      </View>
      <View style={look.hints}>
        {!!label && <Text style={[look.label, { backgroundColor: primary }]}>{label}</Text>}
        <Text style={look.hint}>价格具有时效性</Text>
      </View>
    </>
  )
}

/** The poster is laid out 700 wide and 960 high, and fills a box of 560 by 768. */
const fit = (length: number) => length * 0.8

const useLook = createLook({
  sheet: { minHeight: fit(960) },
  logo: { width: fit(240), height: fit(52), marginVertical: fit(4), alignSelf: 'center' },
  picture: { width: fit(700), height: fit(700) },
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    minHeight: fit(8),
    paddingHorizontal: fit(32),
    gap: fit(8),
  },
  filledBand: { paddingVertical: fit(16) },
  promotion: { flexDirection: 'row', alignItems: 'center', gap: fit(8) },
  tag: {
    paddingHorizontal: fit(4),
    borderRadius: fit(4),
    overflow: 'hidden',
    fontSize: fit(18),
    lineHeight: fit(28),
    backgroundColor: '#fff',
  },
  promotionText: { flex: 1, fontSize: fit(20), lineHeight: fit(28), color: '#fff' },
  body: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', gap: fit(40), paddingHorizontal: fit(32) },
  words: { flex: 1, gap: fit(6) },
  prices: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: fit(12) },
  price: { fontSize: fit(24), lineHeight: fit(48) },
  integer: { fontSize: fit(40), fontWeight: 700 },
  struck: { fontSize: fit(24), color: '#666', textDecorationLine: 'line-through' },
  hints: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: fit(14) },
  label: {
    paddingHorizontal: fit(14),
    borderRadius: fit(8),
    overflow: 'hidden',
    fontSize: fit(22),
    lineHeight: fit(32),
    color: '#fff',
  },
  hint: { fontSize: fit(24), lineHeight: fit(32), color: '#999' },
  name: { fontSize: fit(28), lineHeight: fit(40), fontWeight: 700, color: '#000' },
  codeArea: { alignItems: 'center' },
  code: { width: fit(144), height: fit(144) },
  caption: { fontSize: fit(20), lineHeight: fit(28), color: '#999' },
  distributor: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: fit(10),
    marginHorizontal: fit(36),
    paddingVertical: fit(19),
    borderTopWidth: 1,
    borderColor: '#e3e3e3',
  },
  avatar: { width: fit(40), height: fit(40), borderRadius: fit(20) },
  greeting: { flex: 1, fontSize: fit(28), color: '#000' },
})
