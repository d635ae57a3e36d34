/*
 * Draws one card of the brand wall: a title with an optional QR pill, an optional text, and the
 * merchants' logos in rows of four. The configured style is split once in BrandCard, and its
 * border and shadow go to the card and to the tiles alike. Sizes arrive in design pixels and are
 * scaled to the window on the way. The card keeps no state of its own: taps go up through
 * onShowQrCode and onOpen, and the parent decides what opens.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { Pressable, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native'

import { Columns } from '@/components/lists/Columns'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { BackgroundImage } from '@/components/pictures/BackgroundImage'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { scaled, useWindow } from '@/platform/window'
import { getImageUrlByGlobal } from '@/store/theme'

import type { Card, Merchant } from './brands'
import { type CardStyle, setCardStyle } from './configuredStyle'

/** Of the label on chosen merchants. */
export interface Tag {
  content?: string
  /**
   * Each part may be missing; the label then keeps its usual shape without that colour or picture.
   */
  style?: { color?: string; backgroundColor?: string; backgroundImage?: string }
}

interface Props {
  card: Card
  /** Design pixels. */
  tileWidth: number
  style?: CardStyle
  titleStyle?: TextStyle
  contentStyle?: TextStyle
  /** Without it no merchant carries one. */
  tag?: Tag
  /**
   * Comes from the pill, which is drawn when the card has both qrDescribe and picture, so the
   * handler can count on a code to show.
   */
  onShowQrCode: () => void
  onOpen: (merchant: Merchant) => void
}

const IN_ROW = 4
/**
 * Design pixels between tiles. It counts both in the width of the inner box and in Columns, so the
 * two must use the same value.
 */
const GAP = 18

/** Some of the mall's merchants under one title. */
export function BrandCard({
  card,
  tileWidth,
  style = {},
  titleStyle,
  contentStyle,
  tag,
  onShowQrCode,
  onOpen,
}: Props) {
  const look = useLook()
  const { width } = useWindow()
  // The web strings border and boxShadow are taken out so that they don't reach the native style;
  // setCardStyle reads them from the whole style instead. The picture goes to BackgroundImage, and
  // the radius is kept apart because the card needs it scaled.
  const { backgroundImage, borderRadius = 0, border: _border, boxShadow: _boxShadow, ...others } = style
  // The converted border and shadow come last and win over fields of the same name. A border of
  // "2px solid #eee" becomes a borderWidth of 2 scaled to the window, a borderStyle of solid and a
  // borderColor of #eee.
  const edges = { ...others, ...setCardStyle(style, width) }
  // Scales the font size and passes the other text styles on as they are. A missing or zero
  // fontSize is left out altogether, so the 32 of the title or the 24 of the content stays in
  // force.
  const inDesign = ({ fontSize, ...text }: TextStyle = {}) => ({
    ...text,
    ...(fontSize && { fontSize: scaled(fontSize, width) }),
  })

  // The inner box is four tiles and three gaps wide: a tileWidth of 148.5 gives 594 + 54 = 648
  // design pixels. The card centres this box, so the title starts at the left edge of the tiles
  // and not at that of the card.
  return (
    <View style={[look.card, edges, { borderRadius: scaled(borderRadius, width) }]}>
      <BackgroundImage src={backgroundImage} />
      <View style={{ width: scaled(IN_ROW * tileWidth + (IN_ROW - 1) * GAP, width) }}>
        <View style={look.head}>
          <Text role="heading" style={[look.title, inDesign(titleStyle)]}>
            {card.title}
          </Text>
          {card.qrDescribe && card.picture && <QrPill label={card.qrDescribe} onPress={onShowQrCode} />}
        </View>
        {card.content && <Text style={[look.content, inDesign(contentStyle)]}>{card.content}</Text>}
        <View style={look.tiles}>
          <Columns count={IN_ROW} gap={GAP}>
            {drawRows(card.entities, (merchant) => (
              <BrandTile
                key={merchant.id}
                merchant={merchant}
                style={{ ...edges, borderRadius }}
                tag={merchant.isCheck ? tag : undefined}
                onPress={() => onOpen(merchant)}
              />
            ))}
          </Columns>
        </View>
      </View>
    </View>
  )
}

/**
 * The background fades from grey at the left to nothing at the right. hitSlop lets touches just
 * outside the low pill count too.
 */
function QrPill({ label, onPress }: { label: string; onPress: () => void }) {
  const look = useLook()
  return (
    <Pressable role="button" hitSlop={11} onPress={onPress}>
      <LinearGradient
        colors={['#F6F6F6', 'rgba(246, 246, 246, 0)']}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={look.qrPill}
      >
        <ImagePlus src={getImageUrlByGlobal('qr-code-black.png')} style={look.qrIcon} />
        <Text style={look.qrLabel}>{label}</Text>
      </LinearGradient>
    </Pressable>
  )
}

interface TileProps {
  merchant: Merchant
  style: ViewStyle
  tag?: Tag
  onPress: () => void
}

/**
 * The configured edges follow look.tile and so win over it. An absent or empty logoUrl falls back
 * to the default picture.
 */
function BrandTile({ merchant, style, tag, onPress }: TileProps) {
  const look = useLook()
  // The tile must not clip, because the tag sticks out 6 beyond its corner. The picture therefore
  // needs the radius itself to follow the rounded edge.
  const { borderRadius } = style
  return (
    <Pressable role="link" aria-label={merchant.merchantName} style={[look.tile, style]} onPress={onPress}>
      <ImagePlus
        src={merchant.logoUrl || getImageUrlByGlobal('merchant-guide/brand-wall-image-default.png')}
        style={[StyleSheet.absoluteFill, { borderRadius: borderRadius as number }]}
      />
      {tag && (
        <View style={[look.tag, { backgroundColor: tag.style?.backgroundColor }]}>
          <BackgroundImage src={tag.style?.backgroundImage} />
          <Text numberOfLines={1} style={[look.tagText, { color: tag.style?.color }]}>
            {tag.content}
          </Text>
        </View>
      )}
    </Pressable>
  )
}

/**
 * The card clips its content so that the background picture keeps to the rounded corners. The
 * tag's maxWidth holds a long label to the width of its tile, where the single line is cut short.
 */
const useLook = createLook({
  card: {
    alignItems: 'center',
    paddingTop: 28,
    paddingBottom: 28,
    overflow: 'hidden',
    backgroundColor: '#fff',
  },
  head: { flexDirection: 'row', alignItems: 'center' },
  title: { flexShrink: 1, fontSize: 32, fontWeight: 'bold', color: '#333' },
  content: { marginTop: 8, fontSize: 24, color: '#999' },
  tiles: { marginTop: 20 },
  tile: { aspectRatio: 1 },
  qrPill: {
    height: 44,
    marginLeft: 20,
    paddingLeft: 16,
    paddingRight: 16,
    borderRadius: 24,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
  },
  qrIcon: { width: 28, height: 28 },
  qrLabel: { fontSize: 22, color: '#333' },
  tag: {
    position: 'absolute',
    top: -6,
    right: -6,
    maxWidth: '100%',
    height: 32,
    justifyContent: 'center',
    paddingLeft: 10,
    paddingRight: 10,
    borderRadius: 16,
    overflow: 'hidden',
  },
  tagText: { fontSize: 18 },
})
