import { View } from 'react-native'

import { useIsLoggedIn } from '@/components/hooks/useIsLoggedIn'
import { AspectRatioBackgroundImage } from '@/components/pictures/AspectRatioBackgroundImage'
import { BackgroundImage } from '@/components/pictures/BackgroundImage'
import { trackMemberFunction } from '@/design/shared/trackTaps'
import { CompleteProfileWrap } from '@/features/member/completeProfile/CompleteProfileWrap'

import { useEarnsByProfile } from '../completeProfile/useEarnsByProfile'
import { useMemberCode } from '../memberQRCode/useMemberCode'
import { BigCard, SmallCard } from './CardFace'
import { LevelLine } from './LevelBar'
import { LevelBubble } from './LevelBubble'
import { LevelColumns } from './LevelColumns'
import { MemberHeader } from './MemberHeader'
import { MyMemberPlus } from './MyMemberPlus'
import {
  initHistoricalData,
  MemberInfoCardMode,
  MemberInfoCardProgressTemplate,
  MemberInfoCardProgressType,
  MemberInfoCardSize,
  MemberInfoCardTemplate,
  MemberInfoController,
  MemberInfoQrcodePosition,
  type MemberInfoSettings,
} from './settings'
import { SpendingRow } from './SpendingRow'
import { useLevel } from './useLevel'
import { WechatCardEntry } from './WechatCardEntry'

const { Big, BigPlus, Small } = MemberInfoCardSize
const { Two, Three, Four } = MemberInfoCardProgressTemplate

/** Who is logged in, with the membership card of this mall, and the way to the next level. */
export default function MemberInfo(settings: MemberInfoSettings) {
  const { controller = [], style, nickname, card } = initHistoricalData(settings)
  const { cardSize = Small, progress, qrcode } = card
  const isLoggedIn = useIsLoggedIn()
  const earnsByProfile = useEarnsByProfile(controller.includes(MemberInfoController.CompleteProfile))
  const { openCode, codeModal } = useMemberCode()

  const isBigSize = cardSize === Big || cardSize === BigPlus
  const { upgrade, retention, lookup } = useLevel({
    upgrade: progress?.enabled || card.totalExpense?.some(({ active }) => active),
    retention: card.relegation && (card.template === MemberInfoCardTemplate.Three || isBigSize),
  })

  const hasCard = isLoggedIn && !!card.enabled
  const isPictured = hasCard && card.mode === MemberInfoCardMode.Card
  const isBig = isPictured && isBigSize
  const progressTemplate = card.enabled && progress?.enabled ? progress.template : undefined

  const hasLevel = controller.includes(MemberInfoController.Level)
  const onCode = controller.includes(MemberInfoController.Qrcode) ? openCode : undefined
  const isCodeOnCard = isBig && qrcode?.position !== MemberInfoQrcodePosition.Top
  const Background = isBig ? AspectRatioBackgroundImage : BackgroundImage

  return (
    <>
      {earnsByProfile && <CompleteProfileWrap />}
      <View style={{ backgroundColor: style?.backgroundColor }}>
        <Background src={style?.backgroundImage} />
        {isPictured && nickname.enabled && (
          <MemberHeader
            avatarSize={progress?.template === Two ? 'small' : 'middle'}
            nameStyle={nickname.style}
            hasLevel={hasLevel}
            onCode={isCodeOnCard ? undefined : onCode}
          >
            {progressTemplate === Two && <LevelLine upgrade={upgrade} fill={progress?.style} />}
          </MemberHeader>
        )}
        {!isPictured && (
          <MemberHeader
            avatarSize="large"
            hasMember={!isLoggedIn || nickname.enabled !== false}
            nameStyle={nickname.style}
            hasLevel={hasLevel}
            isLevelBelow
            onCode={onCode}
          />
        )}
        {isBig && <BigCard card={card} retention={retention} onCode={isCodeOnCard ? onCode : undefined} />}
        {isPictured && !isBig && <SmallCard card={card} />}
        {hasCard && !isPictured && <MyMemberPlus card={card} upgrade={upgrade} lookup={lookup} />}
        {isPictured && <SpendingRow card={card} upgrade={upgrade} />}
        {progressTemplate === Three && (
          <LevelColumns
            upgrade={upgrade}
            isAmount={progress?.type === MemberInfoCardProgressType.Number}
            currentLabel={progress?.templateTwo?.currentLabel}
            nextLabel={progress?.templateTwo?.nextLabel}
            onSwitch={() => trackMemberFunction('当前卡级消费')}
          />
        )}
        {isPictured && progressTemplate === Four && upgrade && <LevelBubble card={card} upgrade={upgrade} />}
        {hasCard && card.wechatCard?.enabled && <WechatCardEntry />}
      </View>
      {codeModal}
    </>
  )
}
