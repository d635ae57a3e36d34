import { type ReactNode, useState } from 'react'
import { Pressable, Text, View } from 'react-native'

import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { BottomSheet } from '@/components/overlays/BottomSheet'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { RowArrow } from '@/features/goods/RowArrow'
import { ScrollArea } from '@/platform/scrolling/ScrollArea'
import type { CreditProductDetail } from '@/services/points/creditShop'
import { getImageUrlByGlobal } from '@/store/theme'

import { explainRules, getLimitCount, getSupportedTags } from './offerRules'
import { Section } from './Section'

/** The services and the limit of an offer. A tap explains them. */
export function OfferServices({ offer }: { offer: CreditProductDetail }) {
  const look = useLook()
  const { primary } = useThemeTones()
  const [isOpened, setOpened] = useState(false)
  const tags = getSupportedTags(offer)
  const rules = offer.rules ?? []
  if (!tags.length && !rules.length) return null

  const row = (label: string, content: ReactNode) => (
    <Pressable role="button" style={look.row} onPress={() => setOpened(true)}>
      <Text style={look.label}>{label}</Text>
      <View style={look.content}>{content}</View>
      <RowArrow />
    </Pressable>
  )

  return (
    <Section isBare>
      {tags.length > 0 &&
        row(
          '服务',
          tags.map(({ code, name }) => (
            <View key={code} style={look.tag}>
              <ImagePlus
                src={getImageUrlByGlobal('theme/check_circle_outline.png')}
                tintColor={primary}
                style={look.icon}
              />
              <Text style={look.text}>{name}</Text>
            </View>
          )),
        )}
      {tags.length > 0 && rules.length > 0 && <View style={look.divider} />}
      {rules.length > 0 && row('须知', <Text style={look.text}>每用户限购{getLimitCount(rules)}件</Text>)}
      <CreditShopDetailRulePopup
        isOpened={isOpened}
        rules={explainRules(offer)}
        onClosePopupOpened={() => setOpened(false)}
      />
    </Section>
  )
}

interface PopupProps {
  isOpened: boolean
  rules: { title: string; description: string }[]
  onClosePopupOpened: () => void
}

function CreditShopDetailRulePopup({ isOpened, rules, onClosePopupOpened: close }: PopupProps) {
  const look = useLook()
  return (
    <BottomSheet title="详细说明" visible={isOpened} onLeave={close}>
      <ScrollArea style={look.sheet} contentContainerStyle={look.rules}>
        {rules.map(({ title, description }, index) => (
          <View key={index} style={look.rule}>
            <View style={look.dot} />
            <Text style={look.title}>{title}</Text>
            <Text style={look.description}>{description}</Text>
          </View>
        ))}
      </ScrollArea>
    </BottomSheet>
  )
}

const useLook = createLook({
  row: { minHeight: 96, paddingHorizontal: 32, flexDirection: 'row', alignItems: 'center', gap: 24 },
  divider: { height: 1, marginHorizontal: 32, backgroundColor: '#eee' },
  label: { fontSize: 26, color: '#999' },
  content: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: 24 },
  tag: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: 8 },
  icon: { width: 28, height: 28 },
  text: { flexShrink: 1, fontSize: 26, color: '#333' },
  sheet: { flexGrow: 0, height: 528 },
  rules: { padding: 32, paddingBottom: 90, gap: 48 },
  rule: { paddingLeft: 16, gap: 4 },
  dot: {
    position: 'absolute',
    left: 0,
    top: 18,
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: '#000',
  },
  title: { fontSize: 28, lineHeight: 44, fontWeight: 'bold', color: '#000' },
  description: { fontSize: 26, lineHeight: 40, color: '#666666' },
})
