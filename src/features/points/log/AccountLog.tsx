import { useState } from 'react'
import { Pressable, Text, View } from 'react-native'

import { AccountTransLogType, AccountType } from '@/common/enums/member'
import { useLoadingIndicator } from '@/components/hooks/useLoadingIndicator'
import { usePagedList } from '@/components/hooks/usePagedList'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { PagedList } from '@/components/lists/PagedList'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { VorlinSupport } from '@/page-shell/VorlinSupport'
import { useLookAgain } from '@/platform/navigation/useLookAgain'
import { type AccountTransaction, getFrontMemberAccountTransLogs } from '@/services/points/points'
import { getImageUrlByGlobal } from '@/store/theme'

import { type ChosenRange, toTimeQuery } from '../dates/chosenRange'
import { PointsInstruction } from '../dates/PointsInstruction'
import { describeLogAmount } from './describeLogAmount'

interface Props {
  type: AccountType
  /** What the account holds: "积分". */
  name: string
  isReady: boolean
  /** The log is being loaded anew, and the balance should follow. */
  onRefresh: () => unknown
}

const PER_PAGE = 20

/** These are one account for all malls. */
const shared = [AccountType.Gold, AccountType.Amount]

/** What came into an account and went out of it, on the days that the member picks. Fills the rest of its page. */
export function AccountLog({ type, name, isReady, onRefresh }: Props) {
  const look = useLook()
  const [range, setRange] = useState<ChosenRange>()
  const [isOpen, setOpen] = useState(false)
  const isShared = shared.includes(type)
  const query = {
    perPage: PER_PAGE,
    type,
    searchType: isShared ? 'ALL_SUBSITE' : undefined,
    ...(range && toTimeQuery(range)),
  }
  const log = usePagedList(
    isReady && (async (page) => (await getFrontMemberAccountTransLogs({ page, ...query })).data),
    [query],
  )
  useLoadingIndicator(log.loading && !log.rows.length)
  const pointRecord = Array.isArray(range) ? range[0] : '全部'

  // The member may come back from an exchange.
  useLookAgain(() => {
    void onRefresh()
    void log.readAgain()
  })

  return (
    <View style={look.log}>
      <Pressable role="button" style={look.header} onPress={() => setOpen(true)}>
        <Text style={look.title}>{name}记录</Text>
        <Text style={look.range}>{pointRecord}</Text>
        <ImagePlus src={getImageUrlByGlobal('icon%EF%BC%8F16%EF%BC%8FDropdown%402x.png')} style={look.icon} />
      </Pressable>
      <PagedList
        key={pointRecord}
        list={log}
        keyOf={(_, index) => index}
        renderRow={(entry) => (
          <LogRow entry={entry} lines={type === AccountType.ParkingPoint ? 1 : undefined} />
        )}
        placeholder={null}
        empty={<Text style={look.empty}>暂无{name}记录</Text>}
        bottom={isShared ? <View style={look.space} /> : <VorlinSupport />}
        onPull={onRefresh}
      />
      <PointsInstruction
        isOpen={isOpen}
        choice={isShared ? 'gold' : 'points'}
        onClose={() => setOpen(false)}
        onConfirm={setRange}
      />
    </View>
  )
}

function LogRow({ entry, lines }: { entry: AccountTransaction; lines?: number }) {
  const look = useLook()
  const { primary } = useThemeTones()
  const color = entry.transType === AccountTransLogType.Out ? '#000000' : primary
  return (
    <View style={look.row}>
      <View style={look.texts}>
        {!!entry.transActionRemark && (
          <Text numberOfLines={lines} style={look.remark}>
            {entry.transActionRemark}
          </Text>
        )}
        <Text style={look.time}>{entry.transTime}</Text>
      </View>
      <Text style={[look.amount, { color }]}>{describeLogAmount(entry)}</Text>
    </View>
  )
}

const line = {
  flexDirection: 'row',
  alignItems: 'center',
  marginHorizontal: 32,
  borderBottomWidth: 1,
  borderColor: '#eee',
} as const

const useLook = createLook(
  {
    log: { flex: 1, borderTopLeftRadius: 24, borderTopRightRadius: 24, backgroundColor: '#fff' },
    header: { ...line, minHeight: 100, gap: 8 },
    title: { flex: 1, fontSize: 30, fontWeight: 600, color: '#000' },
    range: { fontSize: 26, color: '#666' },
    icon: { width: 32, height: 32 },
    row: { ...line, minHeight: 132, paddingVertical: 24, gap: 32 },
    texts: { flex: 1, gap: 8 },
    remark: { fontSize: 28, color: '#000' },
    time: { fontSize: 24, color: '#999' },
    amount: { fontSize: 32, fontWeight: 600 },
    empty: { paddingVertical: 160, textAlign: 'center', fontSize: 28, color: '#767676' },
    space: { height: 400 },
  },
  {
    log: { backgroundColor: 'transparent' },
    header: { borderColor: '#000' },
    title: { fontWeight: 400, color: '#999999' },
  },
)
