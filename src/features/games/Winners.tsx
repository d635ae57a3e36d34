import type { ReactElement } from 'react'
import { type StyleProp, Text, View, type ViewStyle } from 'react-native'

import type { Load } from '@/components/hooks/useLoad'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { BackgroundImage } from '@/components/pictures/BackgroundImage'
import { PartFailure } from '@/components/states/PartFailure'
import type { RewardRecord } from '@/services/games/lottery'

import { RewardRecordScrollList } from './RewardRecordScrollList'
import { ROWS_IN_SIGHT, WinnerRow, winnersBox } from './WinnerRow'

interface Props {
  winners: Pick<Load<RewardRecord[]>, 'data' | 'failed' | 'reload'>
  /** The address of a picture that fills the block. */
  background?: string
  /** The block is 686 wide and centred. */
  style?: StyleProp<ViewStyle>
  /** In place of the plain one. */
  title?: ReactElement
}

/** The winners and their prizes: a few of them stand still, more of them scroll by. */
export function Winners({ winners: { data, failed, reload }, background, style, title }: Props) {
  const look = useLook()
  return (
    <View style={[look.block, style]}>
      <BackgroundImage src={background} resizeMode="stretch" />
      {title ?? (
        <Text role="heading" style={look.title}>
          中奖名单
        </Text>
      )}
      {data && data.length > ROWS_IN_SIGHT ? (
        <RewardRecordScrollList data={data} />
      ) : (
        <View style={look.box}>
          {drawRows(data, (winner, index) => (
            <WinnerRow key={index} winner={winner} isTinted={index === 1} />
          ))}
          {failed && <PartFailure text="中奖名单加载失败" onRetry={reload} />}
          {data?.length === 0 && <Text style={look.nobody}>暂无中奖名单</Text>}
        </View>
      )}
    </View>
  )
}

const useLook = createLook({
  block: { width: 686, alignSelf: 'center', paddingVertical: 32 },
  title: { fontSize: 32, lineHeight: 44, fontWeight: 700, textAlign: 'center', color: '#b8372b' },
  box: { ...winnersBox, backgroundColor: '#fff' },
  nobody: { marginVertical: 'auto', fontSize: 26, textAlign: 'center', color: '#767676' },
})
