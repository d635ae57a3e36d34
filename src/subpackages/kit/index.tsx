/*
 * Gathers the widget samples on one page, under a block of buttons that lead to the samples with
 * pages of their own. The buttons are drawn from a table of titles and folders, so a new page
 * needs only an entry there. The sections below take no props and don't depend on each other.
 */
import { View } from 'react-native'

import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'
import { withBasicPage } from '@/page-shell/withBasicPage'
import { navigateTo } from '@/platform/navigation/router'

import { Buttons } from './Buttons'
import { Codes } from './Codes'
import { Dates } from './Dates'
import { Goods } from './Goods'
import { Mechanisms } from './Mechanisms'
import { RichText } from './RichText'

/**
 * Maps a button's title to a folder beside this one. `cards` becomes
 * `/subpackages/kit/cards/index`, so each value must match a page at that address. The buttons
 * appear in the order written here.
 */
const otherPages = {
  弹层与标签栏: 'overlays',
  列表与图片: 'lists',
  规格与支付: 'selector',
  卡片: 'cards',
  图片与视频: 'media',
}

/** The widgets in their states. Those that need a page of their own are one tap away. */
function Kit() {
  const look = useLook()
  return (
    <View style={look.page}>
      <View style={look.links}>
        {Object.entries(otherPages).map(([title, folder]) => (
          <ThemeButton
            key={title}
            style={look.link}
            onPress={() => void navigateTo({ url: `/subpackages/kit/${folder}/index` })}
          >
            {title}
          </ThemeButton>
        ))}
      </View>
      <Buttons />
      <Goods />
      <Dates />
      <Codes />
      <RichText />
      <Mechanisms />
    </View>
  )
}

/**
 * Each link starts at 200 wide and grows, so the buttons of a line share its whole width, and
 * those that don't fit wrap to the next.
 */
const useLook = createLook({
  page: { padding: 24, gap: 24 },
  links: { flexDirection: 'row', flexWrap: 'wrap', gap: 24 },
  link: { flexGrow: 1, flexBasis: 200, height: 88 },
})

export default withBasicPage()(Kit)
