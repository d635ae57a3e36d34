import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native'

import { ActivityTagCode } from '@/common/enums/product'

export interface ActivityTagEntry {
  code?: string | null
  description?: string | null
}

interface Props {
  tags: ActivityTagEntry[] | null | undefined
  /** The tag of a bargain is left out, unless this is set. */
  showsBargain?: boolean
  customStyle?: StyleProp<ViewStyle>
}

/** The offers that goods take part in, as far as one row holds them. */
export function ActivityTag({ tags, showsBargain, customStyle }: Props) {
  return (
    <View style={[styles.row, customStyle]}>
      {tags
        ?.filter(({ code, description }) => description && (showsBargain || code !== ActivityTagCode.Bargain))
        .map(({ description }, index) => (
          <View key={index} style={styles.tag}>
            <Text numberOfLines={1} style={styles.text}>
              {description}
            </Text>
          </View>
        ))}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { minHeight: 20, flexDirection: 'row', alignItems: 'flex-start', overflow: 'hidden' },
  tag: {
    marginTop: 4,
    marginRight: 4,
    paddingLeft: 4,
    paddingRight: 2,
    borderWidth: 1,
    borderRadius: 2,
    borderColor: 'rgba(255, 59, 48, 0.5)',
  },
  text: { fontSize: 9, lineHeight: 12, color: '#ff3b30' },
})
