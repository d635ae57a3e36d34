import { View } from 'react-native'

import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'
import { Empty } from '@/components/states/Empty'
import { getImageUrlByGlobal } from '@/store/theme'

/** Stands in for the page of a merchant who has none yet, or whose page has not come. */
export function MerchantNoFinish({ onRetry }: { onRetry?: () => void }) {
  const look = useLook()
  return (
    <View style={look.page}>
      <Empty picture={getImageUrlByGlobal('empty_setting.png')} label="装修中敬请期待...." />
      {onRetry && (
        <ThemeButton type="default" style={look.retry} onPress={onRetry}>
          重新加载
        </ThemeButton>
      )}
    </View>
  )
}

const useLook = createLook({
  page: { flex: 1, alignItems: 'center' },
  retry: { marginTop: 48, minHeight: 76, paddingHorizontal: 64 },
})
