import { Text, View } from 'react-native'

import { useLoadOnShow } from '@/components/hooks/useLoadOnShow'
import { createLook } from '@/components/look'
import { LoadFailure } from '@/components/states/LoadFailure'
import { SmallCard } from '@/design/member/memberInfo/CardFace'
import { LevelBubble } from '@/design/member/memberInfo/LevelBubble'
import { LevelColumns } from '@/design/member/memberInfo/LevelColumns'
import { loadLevelUpgrade } from '@/design/member/memberInfo/useLevel'
import { Linked } from '@/design/shared/Linked'
import { RowArrow } from '@/features/goods/RowArrow'
import { OperatorType } from '@/links/dispatcher'
import { useLoginNeeded } from '@/page-shell/useLoginNeeded'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { withBasicTheme } from '@/page-shell/withBasicTheme'
import { useStore } from '@/store/store'

const retention = { type: OperatorType.Popup, params: { target: 'service.memberRelegation' } }
const rights = { type: OperatorType.Navigate, params: { target: 'memberCardLevelRights' } }

/** How far the member is on the way to the next level of the mall's card. */
function CardExperience() {
  const look = useLook()
  const isMember = useLoginNeeded()
  const hasCard = useStore((state) => !!state.memberCard.entity)
  const upgrade = useLoadOnShow(isMember && loadLevelUpgrade)
  if (upgrade.failed) return <LoadFailure error={upgrade.error} onRetry={upgrade.reload} />
  return (
    <View style={look.page}>
      {hasCard && <SmallCard card={{}} />}
      <View style={[look.panel, look.progress]}>
        <LevelColumns upgrade={upgrade.data} isAmount={false} />
        {upgrade.data && <LevelBubble card={{ operator: rights }} upgrade={upgrade.data} />}
      </View>
      <View style={look.panel}>
        <Linked operator={retention} label="保级查询" style={look.row}>
          <Text style={look.text}>保级查询</Text>
          <RowArrow />
        </Linked>
        <View style={look.line} />
        <Linked operator={rights} label="会员权益" style={look.row}>
          <Text style={look.text}>会员权益</Text>
          <RowArrow />
        </Linked>
      </View>
    </View>
  )
}

const useLook = createLook({
  page: { gap: 24, paddingVertical: 32 },
  panel: { marginHorizontal: 32, borderRadius: 24, backgroundColor: '#fff' },
  // As high as with the way to the next level, which comes later.
  progress: { minHeight: 266 },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 104, paddingHorizontal: 32 },
  text: { flex: 1, fontSize: 28, color: '#000' },
  line: { height: 1, marginHorizontal: 32, backgroundColor: '#e3e3e3' },
})

export default withBasicPage()(withBasicTheme({ page: { enableBackgroundImage: true } })(CardExperience))
