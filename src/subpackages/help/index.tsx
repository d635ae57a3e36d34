import { Pressable, Text, View } from 'react-native'

import { useLoad } from '@/components/hooks/useLoad'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { LoadFailure } from '@/components/states/LoadFailure'
import { CustomNavBar } from '@/page-shell/CustomNavBar'
import { appRouter } from '@/platform/navigation/appRouter'
import { usePageInstance } from '@/platform/navigation/PageHost'
import { pageUrl } from '@/platform/navigation/url'
import { ScrollArea } from '@/platform/scrolling/ScrollArea'
import type { HelpSection } from '@/services/mall/structure'
import { getImageUrlByGlobal } from '@/store/theme'

import { loadHelpSections } from './loadHelpSections'
import { ServicePhone } from './ServicePhone'
import { withHelpPage } from './withHelpPage'

const goToArticle = ({ id, name }: HelpSection) =>
  appRouter.navigateTo({ url: pageUrl('/subpackages/help/pages/detail/index', { id, name }) })

function HelpCenter() {
  const look = useLook()
  const { config } = usePageInstance()
  const sections = useLoad(loadHelpSections)
  return (
    <>
      <CustomNavBar title={config.navigationBarTitleText} />
      <ScrollArea style={look.area}>
        <ServicePhone />
        {sections.failed && <LoadFailure error={sections.error} onRetry={sections.reload} />}
        {!!sections.data?.length && <Questions sections={sections.data} />}
      </ScrollArea>
    </>
  )
}

function Questions({ sections }: { sections: HelpSection[] }) {
  const look = useLook()
  return (
    <View style={look.questions}>
      <Text role="heading" style={look.title}>
        常见问题
      </Text>
      {drawRows(sections, (section) => (
        <Pressable key={section.id} role="link" style={look.row} onPress={() => goToArticle(section)}>
          <Text numberOfLines={1} style={look.name}>
            {section.name}
          </Text>
          <ImagePlus src={getImageUrlByGlobal('icon-arrow-right.png')} style={look.arrow} />
        </Pressable>
      ))}
    </View>
  )
}

const useLook = createLook({
  area: { flex: 1 },
  questions: { paddingTop: 40, paddingHorizontal: 32, paddingBottom: 100 },
  title: { marginBottom: 12, fontSize: 32, fontWeight: 'bold', color: '#000' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 24,
    height: 100,
    borderBottomWidth: 1,
    borderColor: '#EDEEEE',
  },
  name: { flex: 1, fontSize: 28, color: '#333' },
  arrow: { width: 20, height: 30 },
})

export default withHelpPage(HelpCenter)
