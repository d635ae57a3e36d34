import { PopupTypeEnum } from '@/common/enums/cardCollection'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { HelpPopup, type Inviter } from '@/features/campaigns/HelpPopup'

interface Props {
  isOpened: boolean
  type: PopupTypeEnum
  inviter: Inviter
  onInviteHelp: () => unknown
  onCloseOpened: () => void
}

const toHelp = {
  subtitle: '你的助力会让TA获得更多卡片哦～',
  bubble: '帮我助力，一起集卡得好礼～',
  button: '为好友助力',
}
const toJoin = {
  subtitle: '你的好友邀请与你一起赢好礼～',
  bubble: '快来，咱们一起集卡得好礼～',
  button: '我也要玩',
}

/** An invitation to join needs no answer: the share code that went with the page's loads has told who invited. */
export function CardCollectionHelpPopup({ type, onInviteHelp, onCloseOpened, ...popup }: Props) {
  const { primary } = useThemeTones()
  const asksForHelp = type === PopupTypeEnum.AccessInviteHelp
  return (
    <HelpPopup
      {...popup}
      texts={{ title: '集卡得好礼', ...(asksForHelp ? toHelp : toJoin) }}
      color={primary}
      onAccept={asksForHelp ? onInviteHelp : undefined}
      onClose={onCloseOpened}
    />
  )
}
