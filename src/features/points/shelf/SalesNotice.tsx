/*
 * Draws the time of sale beside a reminder button, or nothing at all. The button only reports the
 * tap, so the caller has to arrange the reminder.
 */
import { StyleSheet, Text, View } from 'react-native'

import { useThemeTones } from '@/components/hooks/useThemeTones'
import { ThemeButton } from '@/components/inputs/ThemeButton'

import type { ProductListLayoutEnum } from './creditEnums'
import { isNarrow } from './creditRules'

interface Props {
  showRemind?: boolean | null
  /**
   * Printed as it comes, with "可兑换" added, so it has to be formatted already.
   */
  saleTimeStr?: string | null
  cardLayout: ProductListLayoutEnum
  onWechatSubscribeClick: () => void
}

/** When an offer goes on sale, for cards that have the room. */
export function SalesNotice({ showRemind, saleTimeStr, cardLayout, onWechatSubscribeClick }: Props) {
  const { primary } = useThemeTones()
  // The reminder flag and the time are both needed. Three in a row and the sideways strip are the
  // narrow layouts.
  if (!showRemind || !saleTimeStr || isNarrow(cardLayout)) return null
  return (
    <View style={styles.notice}>
      <Text style={[styles.time, { color: primary }]}>{saleTimeStr}可兑换</Text>
      <ThemeButton style={styles.button} onPress={onWechatSubscribeClick}>
        提醒我
      </ThemeButton>
    </View>
  )
}

const styles = StyleSheet.create({
  notice: { marginTop: 4, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', rowGap: 4 },
  time: { fontSize: 11, fontWeight: 400 },
  button: { marginLeft: 'auto', minWidth: 46, minHeight: 18, fontSize: 10 },
})
