import { useState } from 'react'
import { ActivityIndicator, Pressable, Text, View } from 'react-native'

import { BarCode } from '@/components/codes/BarCode'
import { QRCode } from '@/components/codes/QRCode'
import { useLoad } from '@/components/hooks/useLoad'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { PicturePopup } from '@/components/overlays/PicturePopup'
import { Image } from '@/components/pictures/Image'
import { LoadFailure } from '@/components/states/LoadFailure'
import { useStore } from '@/store/store'
import { getImageUrlByGlobal } from '@/store/theme'

import { loadAgreementExcerpt } from './agreementExcerpt'
import { separate_4_4_n_3 } from './cardNumber'
import type { useMemberCodes } from './useMemberCodes'

/** Larger letters would run out of the band at the card's upper edge. */
const LARGEST = 1.3

interface Props {
  load: ReturnType<typeof useMemberCodes>
  /** How long a code is good, in words. */
  validity: string
  onClose: () => void
}

/** The member's electronic card, to be shown at a till. */
export function MemberCodeCard({ load, validity, onClose }: Props) {
  const { codes, isExpired, failed, error, reload, refresh } = load
  const look = useLook()
  const { primary, secondary, isSimple } = useThemeTones()
  const excerpt = useLoad(loadAgreementExcerpt).data
  const color = isSimple ? '#793dcc' : secondary

  return (
    <PicturePopup closePicture="icon_popup_close.png" onClose={onClose}>
      <View style={look.card}>
        {codes ? (
          <>
            <Image
              source={getImageUrlByGlobal(
                isSimple ? 'icon_simplycity_popup_footer.png' : 'icon_popup_footer.png',
              )}
              contentFit="fill"
              style={look.footer}
            />
            <Title color={color} hasPictures={!isSimple} />
            {isExpired ? (
              <View role="alert" style={look.expired}>
                <Text style={look.expiredText}>会员码已过期</Text>
                <Text style={look.expiredText}>请检查网络</Text>
              </View>
            ) : (
              <QRCode value={codes.code} size={328} />
            )}
            {!isExpired && !!codes.barCode && <BarCode value={codes.barCode} style={look.barCode} />}
            <CardNumber />
            <Pressable role="button" hitSlop={8} onPress={refresh}>
              <Text style={[look.refresh, { color: primary }]}>点击刷新二维码</Text>
            </Pressable>
            {!isExpired && (
              <View style={look.row}>
                <View style={[look.dot, { backgroundColor: color }]} />
                <Text style={look.validity}>{validity}</Text>
              </View>
            )}
            {!!excerpt && <Text style={look.excerpt}>{excerpt}</Text>}
          </>
        ) : failed ? (
          <LoadFailure error={error} style={look.failure} onRetry={reload} />
        ) : (
          <View style={look.loading} role="progressbar" aria-label="加载中">
            <ActivityIndicator size="large" color={primary} />
          </View>
        )}
      </View>
    </PicturePopup>
  )
}

function Title({ color, hasPictures }: { color?: string; hasPictures: boolean }) {
  const look = useLook()
  return (
    <View style={[look.title, { backgroundColor: color }]}>
      {hasPictures && (
        <Image source={getImageUrlByGlobal('icon_popup_title_left.png')} style={look.ornament} />
      )}
      <View style={look.words}>
        <Text role="heading" maxFontSizeMultiplier={LARGEST} style={look.name}>
          会员码
        </Text>
        <Text maxFontSizeMultiplier={LARGEST} style={look.hint}>
          购物时请出示此电子会员卡
        </Text>
      </View>
      {hasPictures && (
        <Image source={getImageUrlByGlobal('icon_popup_title_right.png')} style={look.ornament} />
      )}
    </View>
  )
}

/** Others at the till read the number only when the member shows it. */
function CardNumber() {
  const look = useLook()
  const [showCardNo, setShowCardNo] = useState(false)
  const cardNo = useStore((state) => state.memberCard.entity?.cardNo)
  return (
    <View style={look.row}>
      <Text style={look.number}>{`NO.${separate_4_4_n_3(cardNo, showCardNo)}`}</Text>
      <Pressable
        role="button"
        aria-label={showCardNo ? '隐藏卡号' : '显示卡号'}
        hitSlop={12}
        onPress={() => setShowCardNo(!showCardNo)}
      >
        <Image
          source={getImageUrlByGlobal(showCardNo ? 'qr_code_show.png' : 'qr_code_hide.png')}
          style={look.eye}
        />
      </Pressable>
    </View>
  )
}

const useLook = createLook({
  card: {
    width: 656,
    minHeight: 560,
    alignItems: 'center',
    paddingTop: 104,
    paddingBottom: 64,
    paddingHorizontal: 48,
    borderRadius: 24,
    backgroundColor: '#fff',
  },
  loading: { flex: 1, justifyContent: 'center' },
  footer: {
    position: 'absolute',
    left: 0,
    bottom: 0,
    width: 656,
    height: 64,
    borderBottomLeftRadius: 24,
    borderBottomRightRadius: 24,
  },
  title: {
    position: 'absolute',
    top: -60,
    flexDirection: 'row',
    alignItems: 'center',
    width: 580,
    height: 120,
    paddingHorizontal: 20,
    borderRadius: 60,
  },
  failure: { paddingVertical: 48 },
  words: { flex: 1 },
  ornament: { width: 72, height: 36 },
  name: { fontSize: 34, lineHeight: 46, fontWeight: '500', textAlign: 'center', color: '#fff' },
  hint: { fontSize: 24, lineHeight: 34, textAlign: 'center', color: '#fff' },
  expired: {
    width: 328,
    height: 328,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: '#f6f6f6',
  },
  expiredText: { fontSize: 28, color: '#666' },
  barCode: { width: 560, marginTop: 24 },
  row: { flexDirection: 'row', alignItems: 'center' },
  number: { marginVertical: 20, marginRight: 16, fontSize: 30, color: '#333' },
  eye: { width: 36, height: 36 },
  refresh: { fontSize: 28, lineHeight: 40 },
  dot: { width: 10, height: 10, marginRight: 10, borderRadius: 5 },
  validity: { marginVertical: 12, fontSize: 24, lineHeight: 34, color: '#666' },
  excerpt: { marginTop: 8, fontSize: 22, lineHeight: 34, textAlign: 'center', color: '#999' },
})
