import { ScrollView, Text, View } from 'react-native'

import { ThemeButton } from '@/components/inputs/ThemeButton'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { ImagePlus } from '@/components/pictures/ImagePlus'
import { appRouter } from '@/platform/navigation/appRouter'
import type { SharePageRewardRecords } from '@/services/campaigns/sharePage'
import { getImageUrlByGlobal } from '@/store/theme'

import { recordItems } from './rules'

const ROW_HEIGHT = 96

/** What sharing has earned the member. */
export function ActivityRewardRecords({ records }: { records: SharePageRewardRecords }) {
  const look = useLook()
  return (
    <ScrollView nestedScrollEnabled style={look.list}>
      {drawRows(recordItems(records), ({ icon, name, button, url }, index) => (
        <View key={index} style={look.row}>
          <ImagePlus src={getImageUrlByGlobal(icon)} style={look.icon} />
          <Text numberOfLines={1} style={look.name}>
            {name}
          </Text>
          <ThemeButton
            type="default"
            aria-label={`${button} ${name ?? ''}`}
            style={look.button}
            onPress={() => appRouter.navigateTo({ url })}
          >
            {button}
          </ThemeButton>
        </View>
      ))}
    </ScrollView>
  )
}

const useLook = createLook({
  /** Half a row shows that there are more. */
  list: { maxHeight: 4.5 * ROW_HEIGHT },
  row: { height: ROW_HEIGHT, flexDirection: 'row', alignItems: 'center', columnGap: 16 },
  icon: { width: 52, height: 52 },
  name: { flex: 1, fontSize: 26, color: '#333' },
  button: { width: 128, height: 56, fontSize: 24 },
})
