import type { ReactElement } from 'react'
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native'

import { createLook } from '@/components/look'
import { BackgroundImage } from '@/components/pictures/BackgroundImage'
import type { RewardRecord } from '@/services/games/lottery'

import { RewardRecordScrollList } from './RewardRecordScrollList'
import { ROWS_IN_SIGHT, WinnerRow, winnersBox } from './WinnerRow'

interface Props {
  /** Missing while they load. */
  winners?: RewardRecord[]
  /** The address of a picture that fills the block. */
  background?: string
  /** The block is 686 wide and centred. */
  style?: StyleProp<ViewStyle>
  titleStyle?: StyleProp<TextStyle>
  /** In place of the plain one. */
  title?: ReactElement
}

/** Who has won what: a few stand still, more scroll by. */
export function Winners({ winners = [], background, style, titleStyle, title }: Props) {
  const look = useLook()
  return (
    <View style={[look.block, style]}>
      <BackgroundImage src={background} resizeMode="stretch" />
      {title ?? (
        <Text role="heading" style={[look.title, titleStyle]}>
          中奖名单
        </Text>
      )}
      {winners.length > ROWS_IN_SIGHT ? (
        <RewardRecordScrollList data={winners} />
      ) : (
        <View style={look.box}>
          {winners.map((winner, index) => (
            <WinnerRow key={index} winner={winner} isTinted={index === 1} />
          ))}
          {winners.length === 0 && <Text style={look.nobody}>暂无中奖名单</Text>}
        </View>
      )}
    </View>
  )
}

const useLook = createLook({
  block: { width: 686, alignSelf: 'center', paddingVertical: 32 },
  title: { fontSize: 32, lineHeight: 44, fontWeight: 700, textAlign: 'center', color: '#b8372b' },
  box: { ...winnersBox, backgroundColor: '#fff' },
  nobody: { marginVertical: 'auto', fontSize: 26, textAlign: 'center', color: '#999' },
})
