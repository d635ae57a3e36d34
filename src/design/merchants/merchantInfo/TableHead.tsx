import { Pressable, Text, View } from 'react-native'

import { MerchantGuideLeftTypes } from '@/common/enums/merchant'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { BackgroundImage } from '@/components/pictures/BackgroundImage'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { getImageUrlByGlobal } from '@/store/theme'

import type { HeadProps } from './head'
import { MultiLineExpand } from './MultiLineExpand'

/** Keeps the line of a name that is missing. */
const BLANK = '\u00a0'

export function TableHead({
  info,
  address,
  sales,
  introduce,
  followButton,
  onNavigate,
  onCall,
  onJoin,
}: HeadProps) {
  const look = useLook()
  const services = info?.tags?.filter(({ type }) => type === MerchantGuideLeftTypes.Service) ?? []
  return (
    <View style={look.head}>
      <View style={look.row}>
        <View style={look.logo}>
          <BackgroundImage src={info?.logoPicUrl ?? undefined} />
        </View>
        <View style={look.names}>
          <Text role="heading" numberOfLines={1} style={look.name}>
            {info?.name || BLANK}
          </Text>
          <Text numberOfLines={1} style={look.line}>
            {info?.nameEn || BLANK}
          </Text>
          {!!sales && (
            <Text numberOfLines={1} style={look.line}>
              {sales}
            </Text>
          )}
        </View>
        {followButton}
      </View>
      {(!!address || onNavigate) && (
        <View style={look.row}>
          <Text style={look.address}>{address}</Text>
          {onNavigate && (
            <Control label="店铺导航" icon="design-merchant-info-two-guide.png" onPress={onNavigate} />
          )}
        </View>
      )}
      {services.length > 0 && (
        <View style={look.chips}>
          {drawRows(services, ({ id, name }) => (
            <Text key={id} style={look.chip}>
              {name}
            </Text>
          ))}
        </View>
      )}
      {!!introduce && <MultiLineExpand text={introduce} lineCount={3} style={look.introduction} />}
      {(onJoin || onCall) && (
        <View style={look.footer}>
          {onJoin && <Control label="加入店铺" onPress={onJoin} />}
          {onCall && <Control label="联系店铺" icon="design-merchant-info-two-call.png" onPress={onCall} />}
        </View>
      )}
    </View>
  )
}

function Control({ label, icon, onPress }: { label: string; icon?: string; onPress: () => void }) {
  const look = useLook()
  return (
    <Pressable role="button" hitSlop={13} style={look.control} onPress={onPress}>
      {!!icon && <ImagePlus src={getImageUrlByGlobal(icon)} style={look.icon} />}
      <Text style={look.label}>{label}</Text>
    </Pressable>
  )
}

const useLook = createLook({
  head: { padding: 32, gap: 24, backgroundColor: '#fff' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 20 },
  logo: {
    width: 120,
    height: 120,
    borderRadius: 16,
    borderWidth: 2,
    borderColor: '#f0f0f0',
    overflow: 'hidden',
  },
  names: { flex: 1 },
  name: { fontSize: 36, lineHeight: 50, fontWeight: 600, color: '#000' },
  line: { fontSize: 24, lineHeight: 34, color: '#888' },
  address: { flex: 1, fontSize: 26, color: '#333' },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  chip: {
    paddingVertical: 6,
    paddingHorizontal: 16,
    borderRadius: 8,
    overflow: 'hidden',
    fontSize: 22,
    color: '#666',
    backgroundColor: '#f6f6f6',
  },
  introduction: { fontSize: 26, lineHeight: 40, color: '#666' },
  footer: {
    paddingTop: 28,
    borderTopWidth: 2,
    borderColor: '#f2f2f2',
    flexDirection: 'row',
    justifyContent: 'space-around',
  },
  control: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  icon: { width: 30, height: 30 },
  label: { fontSize: 26, fontWeight: 500, color: '#000' },
})
