import { useAction } from '@/components/hooks/useAction'
import { BottomSheet } from '@/components/overlays/BottomSheet'
import { MyProfileAvatarSelectorPopup } from '@/features/member/MyProfileAvatarSelectorPopup'

import { changeAvatar, changeNickName } from './changeProfile'
import { MyProfileNicknameEditorPopup } from './MyProfileNicknameEditorPopup'

/** What a member changes without leaving the page. */
export enum ProfileSheet {
  Avatar = '头像',
  NickName = '昵称',
}

interface Props {
  opened?: ProfileSheet
  onClose: () => void
}

/** The sheets for the picture and the name that others see. A change that was refused leaves its sheet open. */
export function ProfileSheets({ opened, onClose }: Props) {
  const save = useAction(async (change: () => Promise<boolean>) => {
    if (await change()) onClose()
  })
  const sheet = { enableThemeBackground: true, onLeave: onClose }
  return (
    <>
      <BottomSheet {...sheet} title="设置头像" visible={opened === ProfileSheet.Avatar}>
        <MyProfileAvatarSelectorPopup
          onGetTheCurrentAvatar={(picture) => save.run(() => changeAvatar(picture))}
          onClose={onClose}
        />
      </BottomSheet>
      <BottomSheet {...sheet} title="修改昵称" visible={opened === ProfileSheet.NickName}>
        <MyProfileNicknameEditorPopup
          onGetTheCurrentNickName={(nickName) => save.run(() => changeNickName(nickName))}
          onClose={onClose}
        />
      </BottomSheet>
    </>
  )
}
