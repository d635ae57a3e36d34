import { Text, View } from 'react-native'

import { ActivityTagCode } from '@/common/enums/product'
import { createLook } from '@/components/look'
import type { ProductCard } from '@/services/goods/productCard'
import { getColorByTheme, isSimplicityTheme } from '@/store/theme'

import { getShownTags } from './getEstimateInfo'

/** The activities that goods take part in. */
export function ResultTags({ goods }: { goods: ProductCard }) {
  const look = useLook()
  const tags = getShownTags(goods.goodsMvo)
  const color = isSimplicityTheme() ? getColorByTheme('primary') : '#ff3b30'
  if (tags.length === 0) return null
  return (
    <View style={look.tags}>
      {tags.map(({ code, description }, index) => (
        <Text
          key={index}
          numberOfLines={1}
          style={[
            look.tag,
            { color, borderColor: color },
            code === ActivityTagCode.TimeLimit && { color: '#fff', backgroundColor: color },
          ]}
        >
          {description}
        </Text>
      ))}
    </View>
  )
}

const useLook = createLook({
  tags: { marginTop: 10, flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  tag: {
    maxWidth: '100%',
    paddingLeft: 8,
    paddingRight: 8,
    borderWidth: 1,
    borderRadius: 6,
    overflow: 'hidden',
    fontSize: 20,
    lineHeight: 30,
  },
})
