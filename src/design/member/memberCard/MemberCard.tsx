import { Text, View } from 'react-native'

import { Area } from '@/components/frames/Area'
import { useIsLoggedIn } from '@/components/hooks/useIsLoggedIn'
import { createLook } from '@/components/look'
import { BackgroundImage } from '@/components/pictures/BackgroundImage'
import { Linked } from '@/design/shared/Linked'
import { scaled, useWindow } from '@/platform/window'
import { useStore } from '@/store/store'

import { LevelColumns } from '../memberInfo/LevelColumns'
import { MemberHeader } from '../memberInfo/MemberHeader'
import { useLevel } from '../memberInfo/useLevel'
import { useMemberCode } from '../memberQRCode/useMemberCode'
import { AssetsRow } from './AssetsRow'
import { LevelCard } from './LevelCard'
import {
  MemberCardController,
  MemberCardProgressTemplate,
  MemberCardProgressType,
  type MemberCardSettings,
} from './settings'

/** The member's essentials in one box. Visitors find the way to the login there. */
export default function MemberCard({
  style,
  controller = [],
  image,
  button,
  card,
  memberAssetsEntities,
}: MemberCardSettings) {
  const look = useLook()
  const { width } = useWindow()
  const isLoggedIn = useIsLoggedIn()
  const levelName = useStore((state) => state.memberCard.entity?.cardLevelName)
  const { openCode, codeModal } = useMemberCode()
  const has = (part: MemberCardController) => controller.includes(part)
  const progress = card?.progress
  const { upgrade } = useLevel({ upgrade: has(MemberCardController.Card) && progress?.enabled })

  const { backgroundImage, color = '#000000', borderRadius = 0, ...box } = image?.style ?? {}
  const hasLevel = has(MemberCardController.Card) && !!levelName
  const hasColumns = progress?.enabled && progress.template === MemberCardProgressTemplate.Two
  return (
    <Area style={style}>
      <View style={[look.box, box, { borderRadius: scaled(borderRadius, width) }]}>
        <BackgroundImage src={backgroundImage} />
        <MemberHeader
          avatarSize="middle"
          nameStyle={{ color }}
          hasLevel={has(MemberCardController.Level)}
          isLevelBelow
          action={isLoggedIn && has(MemberCardController.Button) && button && <CardButton {...button} />}
          onCode={isLoggedIn && has(MemberCardController.Qrcode) ? openCode : undefined}
        />
        {isLoggedIn && (
          <>
            <AssetsRow controller={controller} voucher={memberAssetsEntities?.[0]} color={color} />
            {hasLevel && card && <LevelCard card={card} upgrade={upgrade} />}
            {hasLevel && hasColumns && (
              <LevelColumns
                upgrade={upgrade}
                isAmount={progress.type === MemberCardProgressType.Number}
                currentLabel={progress.config?.currentLabel}
                nextLabel={progress.config?.nextLabel}
              />
            )}
          </>
        )}
      </View>
      {codeModal}
    </Area>
  )
}

/** Leads wherever the operator wants. */
function CardButton({ name, operator, style = {} }: NonNullable<MemberCardSettings['button']>) {
  const look = useLook()
  const { backgroundImage, color = '#333333', ...box } = style
  return (
    <Linked operator={operator} label={name} style={[look.button, box]}>
      <BackgroundImage src={backgroundImage} />
      <Text numberOfLines={1} style={[look.buttonName, { color }]}>
        {name}
      </Text>
    </Linked>
  )
}

const useLook = createLook({
  box: { overflow: 'hidden', backgroundColor: '#fff' },
  button: {
    height: 48,
    justifyContent: 'center',
    paddingHorizontal: 20,
    borderRadius: 24,
    overflow: 'hidden',
  },
  buttonName: { fontSize: 24 },
})
