import { maskMobile } from '@/common/pure/texts'
import { useLoad } from '@/components/hooks/useLoad'
import { LoadFailure } from '@/components/states/LoadFailure'
import { Skeleton } from '@/components/states/Skeleton'
import { useLoginNeeded } from '@/page-shell/useLoginNeeded'
import { getMaskMembersInfo } from '@/services/member/memberAccount'
import { needProfile } from '@/session/member/profile'
import { useStore } from '@/store/store'

import { DisclosureList, linkCell } from '../../disclosure/DisclosureList'
import { settingsPage } from '../../settingsPage'

/** What has not come would read "未收集". */
async function loadInfo() {
  const [{ data }] = await Promise.all([getMaskMembersInfo(), needProfile()])
  return data
}

const held = (content?: string | null) => ({ collected: content ? '收集1条' : '未收集', content })

const atLogin = '注册、登录时'
const inProfile = '开卡或完善信息时'

/** What the member has told of themselves. */
function UserBasicInfo() {
  const profile = useStore((state) => state.profile.entity)
  const { data: info, loading, failed, error, reload } = useLoad(useLoginNeeded() && loadInfo)
  if (failed) return <LoadFailure error={error} onRetry={reload} />
  if (!info) return <Skeleton loading={loading} row={12} />
  return (
    <DisclosureList
      items={[
        {
          title: '手机号',
          purpose: '创建账户，验证身份',
          scenario: atLogin,
          ...held(maskMobile(profile?.mobile)),
        },
        { title: '昵称', purpose: '展示您的身份', scenario: '注册或修改昵称时', ...held(profile?.nickName) },
        { title: '姓名', purpose: '办理会员卡，实名预约', scenario: inProfile, ...held(info.idCardName) },
        { title: '生日', purpose: '发放生日礼遇', scenario: inProfile, ...held(info.birthday) },
        { title: '证件号码', purpose: '实名预约', scenario: '完善信息时', ...held(info.idCard) },
        {
          title: '头像及其他资料',
          purpose: '展示您的身份，提供适合您的会员服务',
          scenario: '更换头像或完善信息时',
          collected: '以您填写的为准',
          content: linkCell('查看个人信息', '/subpackages/my-profile/pages/my-profile-editor/index'),
        },
      ]}
    />
  )
}

export default settingsPage(UserBasicInfo)
