/*
 * Draws a merchant's head with a cover picture on top, then the logo, name and contact actions in
 * a row, then the introduction and a join button. Data and handlers all come in through HeadProps,
 * and nothing is loaded or kept here. A handler that is not given takes its control off the
 * screen, so the caller chooses the available actions by what it passes.
 */
import { Pressable, Text, View } from 'react-native'

import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'
import { BackgroundImage } from '@/components/pictures/BackgroundImage'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { getImageUrlByGlobal } from '@/store/theme'

import type { HeadProps } from './head'
import { MerchantIntroduction } from './MerchantIntroduction'

export function CoverHead({
  info,
  address,
  sales,
  introduce,
  followButton,
  onNavigate,
  onCall,
  onConsult,
  onJoin,
}: HeadProps) {
  const look = useLook()
  // Actions without a handler are dropped before drawing, so the length also tells whether the
  // name has to share its row. The icon names are already percent-encoded.
  const actions = [
    { label: '到店', icon: 'Icon%EF%BC%8FNavigation%402x.png', onPress: onNavigate },
    { label: '电话', icon: 'icon%EF%BC%8FTelephone%402x.png', onPress: onCall },
    { label: '咨询', icon: 'icon%EF%BC%8FService%402x.png', onPress: onConsult },
  ].filter(({ onPress }) => onPress)
  // Info may still be absent: the name is then empty, and the pictures get undefined, as they do
  // for a null address. Filtering address and sales keeps a missing one from leaving an empty
  // line.
  return (
    <View style={look.head}>
      <View style={look.cover}>
        <BackgroundImage src={info?.propagatePicUrl ?? undefined} />
        {followButton}
      </View>
      <View style={look.details}>
        <View style={look.logo}>
          <BackgroundImage src={info?.logoPicUrl ?? undefined} />
        </View>
        <View style={[look.texts, actions.length > 0 && look.besideActions]}>
          <Text role="heading" numberOfLines={1} style={look.name}>
            {info?.name}
          </Text>
          {[address, sales].filter(Boolean).map((line) => (
            <Text key={line} numberOfLines={1} style={look.line}>
              {line}
            </Text>
          ))}
        </View>
        <View style={look.actions}>
          {actions.map(({ label, icon, onPress }) => (
            <Pressable key={label} role="button" style={look.action} onPress={onPress}>
              <ImagePlus src={getImageUrlByGlobal(icon)} style={look.icon} />
              <Text style={look.label}>{label}</Text>
            </Pressable>
          ))}
        </View>
      </View>
      <MerchantIntroduction introduce={introduce} />
      {onJoin && (
        <ThemeButton type="default" style={look.join} onPress={onJoin}>
          加入店铺
        </ThemeButton>
      )}
    </View>
  )
}

/**
 * The cover aligns its content to the end both ways, which puts the follow button at the bottom
 * right; its grey shows when there is no picture. The logo clips its background to a circle, 52
 * being half of 104. Beside actions the texts stop at 350, and the automatic left margin moves the
 * actions to the right edge.
 */
const useLook = createLook({
  head: { backgroundColor: '#fff' },
  cover: {
    height: 420,
    padding: 32,
    alignItems: 'flex-end',
    justifyContent: 'flex-end',
    backgroundColor: '#f2f2f2',
  },
  details: {
    paddingVertical: 28,
    paddingLeft: 32,
    paddingRight: 20,
    flexDirection: 'row',
    alignItems: 'center',
  },
  logo: {
    width: 104,
    height: 104,
    borderRadius: 52,
    borderWidth: 2,
    borderColor: '#f0f0f0',
    overflow: 'hidden',
  },
  texts: { flex: 1, marginLeft: 20 },
  besideActions: { maxWidth: 350 },
  name: { fontSize: 36, lineHeight: 50, fontWeight: 600, color: '#000' },
  line: { fontSize: 24, lineHeight: 34, color: '#888' },
  actions: { marginLeft: 'auto', flexDirection: 'row' },
  action: { minWidth: 80, paddingVertical: 8, alignItems: 'center' },
  icon: { width: 40, height: 40 },
  label: { marginTop: 6, fontSize: 22, color: '#333' },
  join: { minHeight: 72, marginHorizontal: 32, marginBottom: 28 },
})
