import { Pressable, Text } from 'react-native'
import { showDialog } from '@/platform/dialog'
import { usePageEvents } from '@/platform/PageHost'
import { switchTab } from '@/platform/router'
import { showToast } from '@/platform/toast'
export default function HomePage() {
  usePageEvents({ show: () => console.log('home show'), hide: () => console.log('home hide') })
  return (
    <>
      <Pressable onPress={() => showToast({ title: '你好' })}>
        <Text>toast</Text>
      </Pressable>
      <Pressable onPress={() => showDialog({ title: '你好', content: '内容' })}>
        <Text>dialog</Text>
      </Pressable>
      <Pressable onPress={() => switchTab({ url: '/pages/platform/index?x=中%' })}>
        <Text>platform</Text>
      </Pressable>
    </>
  )
}
