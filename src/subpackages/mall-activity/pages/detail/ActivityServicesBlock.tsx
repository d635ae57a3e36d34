import { useState } from 'react'
import { Pressable, ScrollView, Text, View } from 'react-native'

import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { OverlayPopup } from '@/components/overlays/OverlayPopup'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import type { MallActivityDetail } from '@/store/records/mallActivity'
import { getImageUrlByGlobal } from '@/store/theme'

import { Separator } from './Separator'

/** What comes with taking part. A tap tells the rules. */
export function ActivityServicesBlock({ entity }: { entity: MallActivityDetail }) {
  const look = useLook()
  const [isOpened, setOpened] = useState(false)
  const close = () => setOpened(false)
  const tags = entity.shoppingRewardTag ?? []
  const services = tags.filter(({ isPoints }) => !isPoints)
  const points = tags.flatMap(({ isPoints, name }) => (isPoints ? name : [])).join('，')
  if (!tags.length) return null
  return (
    <>
      <Separator />
      <Pressable role="button" style={look.block} onPress={() => setOpened(true)}>
        <View style={look.lines}>
          {services.length > 0 && (
            <View style={look.line}>
              <Text style={look.title}>服务</Text>
              {drawRows(services, ({ id, name }) => (
                <View key={id} style={look.service}>
                  <ImagePlus src={getImageUrlByGlobal('mall-activity/icon-check.png')} style={look.icon} />
                  <Text style={[look.text, look.name]}>{name}</Text>
                </View>
              ))}
            </View>
          )}
          {!!points && (
            <View style={look.line}>
              <Text style={look.title}>积分</Text>
              <Text style={look.text}>{points}</Text>
            </View>
          )}
        </View>
        <ImagePlus src={getImageUrlByGlobal('icon_action_arrow_right_gray.png')} style={look.icon} />
      </Pressable>
      <OverlayPopup
        isOpened={isOpened}
        overlayStyle="action-sheet"
        actionSheetTitle="服务说明"
        onClose={close}
        onOverlayClick={close}
      >
        <ScrollView style={look.rules}>
          {drawRows(tags, ({ id, name, description }) => (
            <View key={id} style={look.rule}>
              <Text style={[look.text, look.ruleTitle]}>{name}</Text>
              <Text style={[look.text, look.description]}>{description}</Text>
            </View>
          ))}
        </ScrollView>
      </OverlayPopup>
    </>
  )
}

const useLook = createLook({
  block: { flexDirection: 'row', alignItems: 'center', padding: 32 },
  lines: { flex: 1, rowGap: 16 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 24 },
  title: { fontSize: 26, fontWeight: 500, color: '#999999' },
  service: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', columnGap: 6 },
  name: { minWidth: 0, flexShrink: 1 },
  icon: { width: 32, height: 32 },
  text: { fontSize: 26, lineHeight: 38, color: '#000000' },
  rules: { height: 528, paddingHorizontal: 32 },
  rule: { flexDirection: 'row', columnGap: 24, paddingVertical: 20 },
  ruleTitle: { width: 220, fontWeight: 500 },
  description: { flex: 1, color: '#666666' },
})
