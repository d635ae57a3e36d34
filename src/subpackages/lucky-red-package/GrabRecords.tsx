import { Text, View } from 'react-native'

import type { Load } from '@/components/hooks/useLoad'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { Avatar } from '@/components/pictures/Avatar'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { PartFailure } from '@/components/states/PartFailure'
import { Price } from '@/components/texts/Price'
import type { LuckyRedPackageRecord } from '@/services/games/luckyRedPackage'
import { getImageUrlByGlobal } from '@/store/theme'

/** Who has grabbed how much. */
export function GrabRecords({ records }: { records: Load<LuckyRedPackageRecord[]> }) {
  const look = useLook()
  return (
    <View style={look.records}>
      <ImagePlus
        src={getImageUrlByGlobal('lucky-red-package/bg-title.png')}
        alt="领取记录"
        style={look.title}
      />
      {records.failed && <PartFailure onRetry={records.reload} />}
      {records.data?.length === 0 && <Text style={look.nobody}>暂无领取记录</Text>}
      {drawRows(
        records.data,
        ({ memberId, receiveTime, avatar, nickName, receiveDate, amount, bestLucky }) => (
          <View key={[memberId, receiveTime].join('-')} style={look.row}>
            <Avatar src={avatar ?? undefined} size={80} />
            <View style={look.who}>
              <Text numberOfLines={1} style={look.name}>
                {nickName}
              </Text>
              <Text style={look.date}>{receiveDate}</Text>
            </View>
            {!!bestLucky && <Text style={look.best}>最佳</Text>}
            <Price
              amount={Number.parseInt(String(amount), 10)}
              sign="¥"
              isShort
              style={look.amount}
              yuanStyle={look.yuan}
            />
          </View>
        ),
      )}
    </View>
  )
}

const useLook = createLook({
  records: {
    width: 686,
    marginTop: 48,
    padding: 32,
    paddingBottom: 16,
    borderRadius: 24,
    backgroundColor: '#fff',
  },
  title: { width: 420, height: 72, marginBottom: 8, alignSelf: 'center' },
  nobody: { paddingVertical: 64, fontSize: 26, textAlign: 'center', color: '#767676' },
  row: { paddingVertical: 12, gap: 20, flexDirection: 'row', alignItems: 'center' },
  who: { flex: 1, gap: 6 },
  name: { fontSize: 28, color: '#333' },
  date: { fontSize: 22, color: '#999' },
  best: {
    paddingVertical: 4,
    paddingHorizontal: 14,
    borderRadius: 18,
    overflow: 'hidden',
    fontSize: 22,
    color: '#a8631a',
    backgroundColor: '#ffe9b8',
  },
  amount: { fontSize: 24, fontWeight: 700, color: '#e5493d' },
  yuan: { fontSize: 38 },
})
