import { useState } from 'react'
import { Text, View } from 'react-native'

import { LotteryPrizeStatus } from '@/common/enums/campaign'
import { dateFormat } from '@/common/pure/dates'
import { QRCode } from '@/components/codes/QRCode'
import { useLoadingIndicator } from '@/components/hooks/useLoadingIndicator'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { ThemeButton } from '@/components/inputs/ThemeButton'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { OverlayPopup } from '@/components/overlays/OverlayPopup'
import { PicturePopup } from '@/components/overlays/PicturePopup'
import { LoadFailure } from '@/components/states/LoadFailure'
import { Dots } from '@/components/swiper/Dots'
import { Swiper } from '@/components/swiper/Swiper'
import { useGameLoad } from '@/features/games/useGameLoad'
import { getLotteryPrizeCodes, type LotteryPrizeCode } from '@/services/campaigns/lotteryCode'

/** The button that shows the winning codes at the service desk, for as long as a prize waits there. */
export function LotteryCodeRewardedQrcode({ activityId }: { activityId: string }) {
  const look = useLook()
  const prizes = useGameLoad(async () => (await getLotteryPrizeCodes(activityId)).data, [activityId])
  const [isOpened, setOpened] = useState(false)
  useLoadingIndicator(prizes.loading && !prizes.data)

  if (prizes.failed) return <LoadFailure error={prizes.error} onRetry={prizes.reload} style={look.failure} />
  if (!prizes.data?.length) return null

  // One in a state that the app does not know may still be waiting: the desk can tell.
  const waiting = prizes.data.filter(
    ({ status }) => status !== LotteryPrizeStatus.Finish && status !== LotteryPrizeStatus.RewardTimePassed,
  )
  const isFinished = prizes.data.every(({ status }) => status === LotteryPrizeStatus.Finish)
  if (!waiting.length) {
    return (
      <ThemeButton aria-disabled style={[look.button, look.spent]}>
        {isFinished ? '已兑换' : '已过兑奖时间'}
      </ThemeButton>
    )
  }

  function close() {
    setOpened(false)
    // The desk may have read a code meanwhile.
    void prizes.reload()
  }
  return (
    <>
      <ThemeButton style={look.button} onPress={() => setOpened(true)}>
        出示兑奖码
      </ThemeButton>
      <OverlayPopup isOpened={isOpened} overlayStyle="model" actionSheetTitle="兑奖码" onClose={close}>
        <PicturePopup closePicture="lottery-code/close.png" onClose={close}>
          <PrizeCards prizes={waiting} />
        </PicturePopup>
      </OverlayPopup>
    </>
  )
}

function PrizeCards({ prizes }: { prizes: LotteryPrizeCode[] }) {
  const look = useLook()
  const { primary } = useThemeTones()
  const [current, setCurrent] = useState(0)
  return (
    <>
      <Swiper current={current} style={look.swiper} onChange={({ detail }) => setCurrent(detail.current)}>
        {drawRows(prizes, ({ code, subsiteName, rewardEndTimeStamp }) => (
          <View key={code} style={look.card}>
            <Text numberOfLines={1} style={look.subsite}>
              {subsiteName}
            </Text>
            {!!rewardEndTimeStamp && (
              <Text style={[look.time, { color: primary }]}>
                请于 {dateFormat('YYYY.mm.dd HH:MM', rewardEndTimeStamp)} 前兑奖
              </Text>
            )}
            <Text style={look.code}>兑奖码 {code}</Text>
            <QRCode value={code} size={380} />
            <Text style={look.hint}>请向服务台工作人员出示此码</Text>
          </View>
        ))}
      </Swiper>
      {prizes.length > 1 && (
        <Dots
          count={prizes.length}
          current={current}
          style={look.bars}
          dot={look.bar}
          currentDot={look.currentBar}
        />
      )}
    </>
  )
}

const useLook = createLook({
  failure: { paddingTop: 0, paddingBottom: 0 },
  button: { height: 88, fontSize: 30 },
  spent: { opacity: 0.5 },
  swiper: { width: 750, height: 740 },
  card: {
    width: 600,
    height: 740,
    paddingHorizontal: 32,
    borderRadius: 24,
    alignItems: 'center',
    justifyContent: 'center',
    rowGap: 16,
    backgroundColor: '#fff',
  },
  subsite: { fontSize: 34, fontWeight: 500, color: '#333' },
  time: { fontSize: 24 },
  code: { marginTop: 16, fontSize: 30, color: '#333' },
  hint: { fontSize: 24, color: '#999' },
  bars: { marginTop: 24, columnGap: 12 },
  bar: { width: 36, height: 6, borderRadius: 3, backgroundColor: 'rgba(255, 255, 255, 0.5)' },
  currentBar: { backgroundColor: '#fff' },
})
