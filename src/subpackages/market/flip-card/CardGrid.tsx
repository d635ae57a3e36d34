import { useState } from 'react'
import { View } from 'react-native'

import { ActivityEventType } from '@/common/enums/campaign'
import { sleep } from '@/common/pure/promises'
import { useAction } from '@/components/hooks/useAction'
import { createLook } from '@/components/look'
import { ENDED } from '@/features/games/gameStatus'
import { useIsPageShown } from '@/platform/navigation/PageHost'
import { showLoadingWhile } from '@/platform/overlays/loading'
import { showToast } from '@/platform/overlays/toast'
import { useLatest } from '@/platform/useLatest'
import type { FlipCardReward } from '@/services/games/drawGame'
import { type LotteryDrawResult, postLotteries } from '@/services/games/lottery'
import { getServerMessage } from '@/services/request/errorMessages'
import { requestErrorHandler } from '@/session/requestErrorHandler'

import { type Card, dealCards, revealOthers } from './cards'
import { CardView } from './CardView'
import type { FlipCardConfig } from './flipCardRules'
import { PrizePopup } from './PrizePopup'

const HIGHLIGHT_TIME = 1000
const REVEAL_TIME = 2000

interface Props {
  activityId: string
  config: FlipCardConfig
  rewards: FlipCardReward[]
  /** Whether a card may be turned. If not, it has said why. */
  lotteryCheck: () => boolean
  onRefused: () => void
  onPrizeClosed: () => void
}

/** The cards on the table, from the tap on one until its prize is closed and they are dealt anew. */
export function CardGrid({ activityId, config, rewards, lotteryCheck, onRefused, onPrizeClosed }: Props) {
  const look = useLook()
  const isShown = useIsPageShown()
  const [cards, setCards] = useState(() => dealCards(config.cardsAreaSpecs))
  const [highlightedId, setHighlightedId] = useState<string>()
  const [reward, setReward] = useState<LotteryDrawResult>()
  const [isPrizeOpen, setPrizeOpen] = useState(false)
  const reveal = useLatest((drawn: Card) => setCards(revealOthers(cards, drawn, rewards)))

  const draw = useAction(async (id: string) => {
    if (isPrizeOpen || !lotteryCheck()) return
    const { data } = await showLoadingWhile({ title: '加载中' }, () =>
      postLotteries({ activityId, eventType: ActivityEventType.FlipCard }),
    )
    const drawn = { id, pictrueUrl: data.picture?.url, rewardType: data.rewardType }
    setHighlightedId(id)
    await sleep(HIGHLIGHT_TIME)
    setCards((dealt) => dealt.map((card) => (card.id === id ? drawn : card)))
    await sleep(REVEAL_TIME)
    setHighlightedId(undefined)
    reveal(drawn)
    setReward(data)
    setPrizeOpen(true)
  }, tellRefusal)

  function tellRefusal(error: unknown) {
    if (getServerMessage(error)?.includes(ENDED)) showToast({ title: ENDED })
    else requestErrorHandler(error, '请求异常')
    onRefused()
  }

  function closePrize() {
    setPrizeOpen(false)
    setCards(dealCards(config.cardsAreaSpecs))
    onPrizeClosed()
  }

  return (
    <View style={look.grid}>
      {cards.map(({ id, pictrueUrl }, index) => (
        <CardView
          key={id}
          id={id}
          index={index}
          coverPicture={config.coverPicture?.url}
          rewardPicture={pictrueUrl}
          showHighlight={id === highlightedId}
          onStartLottery={draw.run}
        />
      ))}
      <PrizePopup
        isOpened={isShown && isPrizeOpen}
        reward={reward}
        rewardPicture={config.rewardPicture?.url ?? ''}
        onClose={closePrize}
      />
    </View>
  )
}

const useLook = createLook({
  grid: { rowGap: 20, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
})
