import { Pressable, StyleSheet, Text, View } from 'react-native'

import { Area, type AreaStyle } from '@/components/frames/Area'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import type { PageProps } from '@/design/engine/tree'
import { openStoreSelection } from '@/design/shared/openStoreSelection'
import { trackHomeFunction } from '@/design/shared/trackTaps'
import { openUserHome } from '@/features/content/openUserHome'
import { navigateToLoginByTenant } from '@/session/login/loginPage'
import { Sensors } from '@/session/tracking/analytics'
import { SensorsEvent } from '@/session/tracking/analyticsVocabulary'
import { useStore } from '@/store/store'
import { getImageUrlByGlobal } from '@/store/theme'

import { CardButtons, type ContentCardController } from './CardButtons'
import { shortenGreeting } from './shortenGreeting'
import { trackCardTap } from './trackCardTap'

/** What stands under the name. */
export enum ContentCardMode {
  PersonalHome,
  StoreSwitch,
}

interface Props extends PageProps {
  style?: AreaStyle & { color?: string }
  /** Stands before the member's name. */
  welcome?: string
  mode?: ContentCardMode
  controller?: ContentCardController[]
}

function switchStore() {
  if (openStoreSelection()) trackHomeFunction('“门店切换”功能')
}

/** Heads the community on a page: greets the member, and offers to write. */
export default function ContentCard({ style = {}, welcome = '', mode, controller = [], pageType }: Props) {
  const look = useLook()
  const member = useStore((state) => state.member.entity)
  // The profile knows of a new name first.
  const nickName = useStore((state) => state.profile.entity?.nickName) || member?.nickName || ''
  const subsiteName = useStore((state) => state.subsite.entity?.subsiteName)
  const { color = '#000', ...frame } = style

  function logIn() {
    navigateToLoginByTenant()
    Sensors.track(SensorsEvent.RegistAppletsLogin)
    trackCardTap(pageType, { home: '“注册登录”功能', memberCenter: '登录/注册' })
  }

  function openHome() {
    openUserHome(member?.id ?? '')
    trackCardTap(pageType, { memberCenter: '个人主页' })
  }

  const ownHome = member && { text: '个人主页', arrow: 'content/note-icon-right.png', onPress: openHome }
  const link =
    mode === ContentCardMode.StoreSwitch
      ? { text: subsiteName, arrow: 'content/note-icon-down.png', onPress: switchStore }
      : ownHome
  return (
    <Area style={frame}>
      <View style={look.row}>
        <View style={look.left}>
          <Text
            role={member ? 'heading' : 'button'}
            numberOfLines={1}
            style={[styles.name, { color }]}
            onPress={member ? undefined : logIn}
          >
            {member ? shortenGreeting(welcome + nickName) : '登录/注册'}
          </Text>
          {link && (
            <Pressable role="link" hitSlop={10} style={look.link} onPress={link.onPress}>
              <Text numberOfLines={1} style={[look.linkText, { color }]}>
                {link.text}
              </Text>
              <ImagePlus src={getImageUrlByGlobal(link.arrow)} mode="aspectFit" style={look.arrow} />
            </Pressable>
          )}
        </View>
        {member && <CardButtons key={member.id} controller={controller} pageType={pageType} />}
      </View>
    </Area>
  )
}

const styles = StyleSheet.create({
  name: { maxWidth: '100%', fontSize: 24, lineHeight: 34, fontWeight: '500' },
})

const useLook = createLook({
  row: { minHeight: 140, paddingBottom: 22, flexDirection: 'row', alignItems: 'center' },
  left: { flex: 1, paddingRight: 32, alignItems: 'flex-start' },
  link: { maxWidth: '100%', minHeight: 48, flexDirection: 'row', alignItems: 'center' },
  linkText: { flexShrink: 1, fontSize: 28 },
  arrow: { width: 32, height: 48 },
})
