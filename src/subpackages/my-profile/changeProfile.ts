import { PictureType } from '@/common/enums/picture'
import { showLoadingWhile } from '@/platform/overlays/loading'
import { postPicturesBase64, putFrontMembersMine } from '@/services/member/memberAccount'
import { saveMember } from '@/session/member/member'
import { saveProfile } from '@/session/member/profile'
import { rememberCurrent } from '@/session/rememberCurrent'
import { requestErrorHandler } from '@/session/requestErrorHandler'
import { dispatch, getState } from '@/store/store'

/** Resolves whether the back end has taken the change. The app then shows it everywhere. */
async function change(save: () => Promise<{ pic: string } | { nickName: string }>, failure: string) {
  if (!getState().member.entity || !getState().profile.entity) return false
  const isCurrent = rememberCurrent('member')
  try {
    const changed = await showLoadingWhile({ title: '保存中', mask: true }, save)
    const { member, profile } = getState()
    if (isCurrent() && member.entity) {
      dispatch(saveMember({ ...member.entity, ...changed }))
      dispatch(saveProfile({ ...profile.entity, ...changed }))
    }
    return true
  } catch (error) {
    requestErrorHandler(error, failure)
    return false
  }
}

/** The picture comes as a data URL. What is kept of it is its address. */
export const changeAvatar = (picture: string) =>
  change(async () => {
    const { data } = await postPicturesBase64({ index: 0, type: PictureType.MemberAvatar, pic: picture })
    await putFrontMembersMine({ avatarId: String(data.id) })
    return { pic: data.url }
  }, '会员头像更新失败，请检查网络')

export const changeNickName = (nickName: string) =>
  change(async () => {
    await putFrontMembersMine({ nickName })
    return { nickName }
  }, '修改会员昵称失败，请检查网络')
