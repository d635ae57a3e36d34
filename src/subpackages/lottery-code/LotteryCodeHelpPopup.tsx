import { HelpPopup, type Inviter } from '@/features/campaigns/HelpPopup'

interface Props {
  isOpened: boolean
  inviter: Inviter
  /** Helps that still earn the helper a code. */
  helpAvailableTimes: number
  onInviteHelp: () => unknown
  onCloseOpened: () => void
}

export function LotteryCodeHelpPopup({ helpAvailableTimes, onInviteHelp, onCloseOpened, ...popup }: Props) {
  const texts = {
    title: '抽奖得好礼',
    subtitle: '你的助力会让TA获得更多抽奖机会哦～',
    bubble: '帮我助力，一起抽奖得好礼～',
    note: helpAvailableTimes > 0 ? '为好友助力可获得 1次 抽奖机会' : '',
    button: '为好友助力',
  }
  return <HelpPopup {...popup} texts={texts} onAccept={onInviteHelp} onClose={onCloseOpened} />
}
