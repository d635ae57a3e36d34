import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'

import type { CouponScene } from './couponCardData'

const GREY = '#999'
const RED = '#ff3b30'

/** The scenes differ in how much room a card has. */
const sizes: Record<CouponScene, { panel: number; height: number }> = {
  preview: { panel: 196, height: 180 },
  claim: { panel: 196, height: 196 },
  select: { panel: 196, height: 180 },
  use: { panel: 196, height: 196 },
}

function createStyles(scene: CouponScene) {
  const { panel, height } = sizes[scene]
  return createLook(
    {
      coupon: { borderRadius: 16 },
      container: {
        flexDirection: 'row',
        borderWidth: 2,
        borderRadius: 16,
        overflow: 'hidden',
        backgroundColor: '#fff',
      },
      content: { flex: 1, gap: 6, paddingVertical: 16, paddingHorizontal: 20, justifyContent: 'center' },
      extra: { marginTop: 2 },
      extraFlex: { minHeight: 52, flexDirection: 'row', alignItems: 'center', gap: 8 },
      rowRelative: { marginTop: 'auto' },
      footerStart: { flex: 1 },
      buttons: { flexDirection: 'row', gap: 12 },
      button: { minWidth: 128, minHeight: 52, paddingHorizontal: 16 },
      buttonLabelStyle: { fontSize: 24 },
      select: { paddingRight: 24, justifyContent: 'center' },
      tip: { paddingHorizontal: 20, paddingVertical: 12 },
      tipText: { fontSize: 22, lineHeight: 32, color: '#666' },

      thumbnail: {
        width: panel,
        minHeight: height,
        paddingTop: 28,
        paddingHorizontal: 8,
        alignItems: 'center',
        justifyContent: 'center',
      },
      cover: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
      tag: {
        position: 'absolute',
        top: 0,
        left: 0,
        flexDirection: 'row',
        alignItems: 'center',
        borderWidth: 2,
        borderTopLeftRadius: 14,
        borderBottomRightRadius: 16,
        overflow: 'hidden',
        backgroundColor: '#fff',
      },
      tagLeft: { paddingHorizontal: 7, fontSize: 20, lineHeight: 30 },
      tagAlone: { borderBottomRightRadius: 16 },
      tagRight: { paddingHorizontal: 7, fontSize: 20, lineHeight: 30 },
      tagDivider: { width: 2, height: 18 },

      value: { fontSize: 52, fontWeight: 600, color: RED },
      valueLabel: { fontSize: 40 },
      valueLongLabel: { fontSize: 26 },
      disabledValue: { color: GREY },
      symbol: { fontSize: 24, color: RED },
      valueWrapper: {
        flexDirection: 'row',
        flexWrap: 'wrap',
        alignItems: 'baseline',
        justifyContent: 'center',
      },
      valueStack: { alignItems: 'center' },
      condition: { fontSize: 22, lineHeight: 30, color: '#666', textAlign: 'center' },
      disabledText: { color: GREY },
      rule: { fontSize: 22, lineHeight: 44, color: RED },
      ruleSymbol: { fontSize: 22 },
      rulePrice: { fontSize: 34, fontWeight: 600 },
      ruleDescription: { color: '#666' },

      title: { fontSize: 28, lineHeight: 38, fontWeight: 500, color: '#111' },
      memberLevel: { fontSize: 22, lineHeight: 28 },
      subsites: { fontSize: 22, lineHeight: 30, color: '#666' },
      timeLimit: { fontSize: 20, lineHeight: 28, color: GREY },
      watermark: { position: 'absolute', top: -14, right: -10, width: 124, height: 124, opacity: 0.55 },
      qrcode: { width: 36, height: 36 },
      qrcodeWrapper: {
        width: 56,
        height: 56,
        borderRadius: 28,
        alignItems: 'center',
        justifyContent: 'center',
      },
      expandArrow: { width: 28, height: 28 },
      expandedExpandArrow: { transform: [{ rotate: '180deg' }] },
      description: { fontSize: 22, lineHeight: 32, color: '#888' },
      label: {
        paddingHorizontal: 10,
        borderRadius: 6,
        overflow: 'hidden',
        fontSize: 20,
        lineHeight: 34,
        color: '#666',
        backgroundColor: '#f2f2f2',
      },
      quantity: { fontSize: 22, lineHeight: 38, color: '#666' },
    },
    {
      container: { borderWidth: 1, borderColor: '#000' },
      thumbnail: { borderRightWidth: 1, borderColor: '#000' },
      tag: { borderWidth: 1 },
      value: { color: '#000' },
      symbol: { color: '#000' },
      rule: { color: '#000' },
    },
  )
}

const looks = {
  preview: createStyles('preview'),
  claim: createStyles('claim'),
  select: createStyles('select'),
  use: createStyles('use'),
}

export const useCardLook = (scene: CouponScene) => looks[scene]()

export function useCardColor(disabled?: boolean) {
  const { primary } = useThemeTones()
  return disabled ? GREY : primary
}
