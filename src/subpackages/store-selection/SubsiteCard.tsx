import { Pressable, Text, View } from 'react-native'

import { SubSiteStatus } from '@/common/enums/page'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { BackgroundImage } from '@/components/pictures/BackgroundImage'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import type { Subsite } from '@/store/slices/subsite'
import { useStore } from '@/store/store'
import { getImageUrlByGlobal } from '@/store/theme'

import { distanceText, distanceTo } from './cities'

interface Props {
  subsite: Subsite
  isChosen: boolean
  onPress: () => void
  onCall: (number: string) => void
}

export function SubsiteCard({ subsite, isChosen, onPress, onCall }: Props) {
  const look = useLook()
  const { primary: color } = useThemeTones()
  const distance = useStore((state) => distanceTo(subsite, state.subsite.location))
  const { subsiteName, picUrl, businessTime, servicePhone, address } = subsite
  const isClosed = subsite.subsiteStatus === SubSiteStatus.Close
  return (
    <Pressable accessible={false} tabIndex={-1} style={look.card} onPress={onPress}>
      <View style={look.picture}>
        <BackgroundImage src={picUrl ?? undefined} />
        {isClosed && (
          <View style={look.closed}>
            <Text style={look.tip}>即将开业 敬请期待</Text>
          </View>
        )}
        {!!businessTime && (
          <View style={look.hours}>
            <ImagePlus
              src={getImageUrlByGlobal('mall-activity/icon-mall-activity-time.png')}
              tintColor="#fff"
              style={look.clock}
            />
            <Text numberOfLines={2} style={look.time}>
              {businessTime}
            </Text>
          </View>
        )}
        {isChosen && (
          <ImagePlus
            src={getImageUrlByGlobal('icon_selected.png')}
            style={[look.badge, { backgroundColor: color }]}
          />
        )}
      </View>
      <View style={look.header}>
        <Pressable role="radio" aria-checked={isChosen} style={look.choice} onPress={onPress}>
          <Text style={[look.name, isClosed && look.pale, isChosen && { color }]}>{subsiteName}</Text>
        </Pressable>
        {!!servicePhone && (
          <Pressable
            role="button"
            aria-label="拨打电话"
            hitSlop={12}
            style={look.call}
            onPress={() => onCall(servicePhone)}
          >
            <ImagePlus src={getImageUrlByGlobal('icon／Telephone@2x.png')} style={look.phone} />
            <Text aria-hidden style={look.divider}>
              |
            </Text>
          </Pressable>
        )}
      </View>
      <Text
        style={look.address}
      >{`${address ?? ''}\u00a0${distance === undefined ? '' : distanceText(distance)}`}</Text>
    </Pressable>
  )
}

const shade = 'rgba(0, 0, 0, 0.5)'

const useLook = createLook({
  card: { marginBottom: 28, paddingBottom: 24, borderBottomWidth: 1, borderBottomColor: '#e3e3e3' },
  picture: {
    height: 260,
    justifyContent: 'flex-end',
    borderRadius: 16,
    overflow: 'hidden',
    backgroundColor: '#f6f6f6',
  },
  closed: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: shade },
  tip: {
    paddingVertical: 12,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: '#fff',
    fontSize: 30,
    color: '#fff',
  },
  hours: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 8,
    paddingHorizontal: 16,
    backgroundColor: shade,
  },
  clock: { width: 26, height: 26 },
  time: { flex: 1, fontSize: 24, color: '#fff' },
  badge: { position: 'absolute', top: 16, right: 16, width: 44, height: 44, borderRadius: 22 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 16, marginTop: 20 },
  choice: { flex: 1 },
  name: { fontSize: 30, fontWeight: 500, color: '#000' },
  pale: { color: '#999' },
  call: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  divider: { fontSize: 24, color: '#e3e3e3' },
  phone: { width: 40, height: 40 },
  address: { marginTop: 8, fontSize: 24, color: '#999' },
})
