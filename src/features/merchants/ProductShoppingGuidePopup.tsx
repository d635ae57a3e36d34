import { Pressable, Text, View } from 'react-native'

import { ThemeButton } from '@/components/inputs/ThemeButton'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { BottomSheet } from '@/components/overlays/BottomSheet'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { PartFailure } from '@/components/states/PartFailure'
import { callPhone } from '@/platform/device/dialler'
import { ScrollArea } from '@/platform/scrolling/ScrollArea'
import type { MerchantUser } from '@/services/merchants/merchant'
import { requestErrorHandler } from '@/session/requestErrorHandler'
import { getImageUrlByGlobal } from '@/store/theme'

import { consultGuide } from './consultGuide'

interface Props {
  /** Missing while it is not known whether there are any. */
  merchantUsers?: MerchantUser[] | null
  /** They could not be loaded. */
  onRetry?: () => unknown
  customerPhone?: string | number | null
  visible: boolean
  onClosePopup: () => void
}

/** The shopping guides of a merchant, to talk to one of them. */
export function ProductShoppingGuidePopup({
  merchantUsers,
  onRetry,
  customerPhone,
  visible,
  onClosePopup,
}: Props) {
  const look = useLook()
  const hasGuides = !!merchantUsers?.length
  return (
    <BottomSheet title="咨询" visible={visible} onLeave={onClosePopup}>
      <View style={look.ground}>
        {customerPhone ? (
          <CounterPhone number={customerPhone} />
        ) : (
          hasGuides && <Text style={[look.head, look.headText]}>导购员</Text>
        )}
        {hasGuides && (
          <ScrollArea style={look.guides}>
            {drawRows(merchantUsers, (guide, index) => (
              <View key={guide.id} style={[look.guide, index > 0 && look.line]}>
                <ImagePlus
                  src={guide.avatar?.path || getImageUrlByGlobal('default-photo@2x.png')}
                  style={look.avatar}
                />
                <Text numberOfLines={1} style={look.name}>
                  {guide.name}
                </Text>
                <ThemeButton
                  aria-label={`咨询${guide.name ?? ''}`}
                  style={look.button}
                  onPress={() => consultGuide(guide, onClosePopup)}
                >
                  咨询
                </ThemeButton>
              </View>
            ))}
          </ScrollArea>
        )}
        {onRetry && <PartFailure text="导购信息加载失败" onRetry={onRetry} />}
        {merchantUsers?.length === 0 && <Text style={look.empty}>暂无导购人员</Text>}
      </View>
    </BottomSheet>
  )
}

function CounterPhone({ number }: { number: string | number }) {
  const look = useLook()
  return (
    <Pressable
      role="button"
      style={[look.head, look.phone]}
      onPress={() => callPhone(number).catch(requestErrorHandler)}
    >
      <Text style={look.headText}>{`专柜电话：${number}`}</Text>
      <ImagePlus src={getImageUrlByGlobal('phone@2x.png')} style={look.receiver} />
    </Pressable>
  )
}

const useLook = createLook({
  ground: { minHeight: 620, backgroundColor: '#f6f6f6' },
  head: { paddingVertical: 22, paddingHorizontal: 32 },
  headText: { fontSize: 26, lineHeight: 36, color: '#666' },
  phone: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  receiver: { width: 36, height: 36 },
  guides: { maxHeight: 844, flexGrow: 0, backgroundColor: '#fff' },
  guide: { height: 142, marginHorizontal: 32, flexDirection: 'row', alignItems: 'center' },
  line: { borderTopWidth: 2, borderColor: '#f5f5f5' },
  avatar: { width: 80, height: 80, borderRadius: 40 },
  name: { maxWidth: 350, marginLeft: 24, fontSize: 28, color: '#111' },
  button: { width: 136, height: 56, marginLeft: 'auto', fontSize: 26 },
  empty: { marginVertical: 'auto', fontSize: 28, color: '#767676', textAlign: 'center' },
})
