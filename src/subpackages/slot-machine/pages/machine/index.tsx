import { LinearGradient } from 'expo-linear-gradient'
import { Pressable, Text, View } from 'react-native'

import { getNavBarHeight, getPx } from '@/common/pure/layout'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { Cover } from '@/components/pictures/Cover'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { LoadFailure } from '@/components/states/LoadFailure'
import { SideTab } from '@/features/games/SideTab'
import { Stage } from '@/features/games/Stage'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { withBasicTheme } from '@/page-shell/withBasicTheme'
import { appRouter } from '@/platform/navigation/appRouter'
import { globalImage } from '@/store/globalImage'

import { goWinRewards, useLotteryCoupon } from '../../lotteryCoupon'
import { NoActivity } from '../../NoActivity'
import { DialogHost } from './Dialog'
import { InfinityCycle } from './InfinityCycle'
import { useSlotMachine } from './useSlotMachine'

/** The reel's window, in design pixels. It lies in the middle of the machine's picture. */
const WINDOW = 280

const goRule = (description?: string | null) =>
  appRouter.navigateTo({ url: '/subpackages/slot-machine/pages/rule/index', record: { description } })

function PageSoltMachine() {
  const coupon = useLotteryCoupon()
  if (coupon) return <Machine {...coupon} />
  return (
    <View style={{ flex: 1, paddingTop: getNavBarHeight() }}>
      <NoActivity />
    </View>
  )
}

function Machine({ record, activityId, couponId }: NonNullable<ReturnType<typeof useLotteryCoupon>>) {
  const look = useLook()
  const { machine, reel, turnedRewards, lotteryOnce, lotteryMany } = useSlotMachine(activityId, couponId)
  if (machine.failed) return <LoadFailure error={machine.error} onRetry={machine.reload} />
  if (!machine.data) return null
  const { pageShow, activityVo } = machine.data.drawDetail
  return (
    <Stage background={pageShow?.backgroundPicture?.url}>
      <SideTab label="规则" top={380} onPress={() => goRule(activityVo?.description)} />
      <View style={look.machine}>
        <InfinityCycle ref={reel} height={getPx(WINDOW)} style={look.reel}>
          {drawRows(turnedRewards, ({ sequence, picture }) => (
            <View key={sequence} style={[look.cell, { height: getPx(WINDOW) }]}>
              <Cover src={picture?.url} mode="aspectFit" style={look.reward} />
            </View>
          ))}
        </InfinityCycle>
        {!!pageShow?.soltMachinePicture?.url && (
          <ImagePlus src={pageShow.soltMachinePicture.url} mode="scaleToFill" style={look.frame} />
        )}
      </View>
      <View style={look.bottom}>
        <LinearGradient colors={['#ffffff', '#ffffff00']} start={[0, 0]} end={[1, 0]} style={look.rest}>
          <Text style={look.restText}>{`剩余抽奖次数：${machine.data.availableTimes}`}</Text>
        </LinearGradient>
        <Pressable role="button" hitSlop={8} style={look.result} onPress={() => goWinRewards(record)}>
          <ImagePlus src={globalImage.slotMachineGift!} style={look.gift} />
          <Text style={look.resultText}>中奖结果</Text>
        </Pressable>
      </View>
      <View style={look.buttons}>
        <DrawButton label="单次抽奖" picture={pageShow?.singleButtonPicture?.url} onPress={lotteryOnce} />
        <DrawButton label="多次抽奖" picture={pageShow?.moreButtonPicture?.url} onPress={lotteryMany} />
      </View>
      <DialogHost />
    </Stage>
  )
}

function DrawButton({
  label,
  picture,
  onPress,
}: {
  label: string
  picture?: string | null
  onPress: () => void
}) {
  const look = useLook()
  return (
    <Pressable role="button" aria-label={label} style={look.button} onPress={onPress}>
      {picture ? (
        <ImagePlus src={picture} mode="aspectFit" style={look.button} />
      ) : (
        <Text style={look.plainButton}>{label}</Text>
      )}
    </Pressable>
  )
}

const useLook = createLook({
  machine: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: 620,
    height: 600,
    marginTop: 400,
  },
  reel: { width: 360, backgroundColor: '#fffaf0' },
  cell: { alignItems: 'center', justifyContent: 'center' },
  reward: { width: 220, height: 220 },
  frame: { position: 'absolute', width: 620, height: 600 },
  bottom: { flexDirection: 'row', alignItems: 'center', marginTop: 32, marginHorizontal: 65 },
  rest: { flex: 1, paddingVertical: 14, paddingLeft: 28, borderRadius: 36 },
  restText: { fontSize: 28, fontWeight: 500, color: '#333' },
  result: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 12,
    paddingHorizontal: 24,
    borderRadius: 36,
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
  gift: { width: 44, height: 44 },
  resultText: { fontSize: 28, color: '#fff' },
  buttons: { flexDirection: 'row', justifyContent: 'space-between', margin: 65, marginTop: 40 },
  button: { justifyContent: 'center', width: 296, height: 104 },
  plainButton: { fontSize: 34, fontWeight: 700, textAlign: 'center', color: '#b8372b' },
})

export default withBasicPage()(
  withBasicTheme({
    navigatorBar: {
      customOptions: { navigationBarBackgroundColor: 'transparent', navigationBarPosition: 'absolute' },
    },
  })(PageSoltMachine),
)
