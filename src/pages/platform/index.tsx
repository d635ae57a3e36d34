import { Text } from 'react-native'
import { usePageEvents, usePageInstance } from '@/platform/PageHost'
export default function PlatformPage() {
  usePageEvents({ show: () => console.log('platform show'), hide: () => console.log('platform hide') })
  return <Text>{JSON.stringify(usePageInstance())}</Text>
}
