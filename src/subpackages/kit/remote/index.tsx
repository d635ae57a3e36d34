import { Text } from 'react-native'

import { withBasicPage } from '@/page-shell/withBasicPage'
import { routeTo } from '@/platform/navigation/appRouter'
import { switchTab } from '@/platform/navigation/router'

// A new address in the browser starts the app anew, and the bench wants to see pages come and go in one that runs.
Object.assign(globalThis, {
  remoteControl: {
    open: (url: string) => routeTo({ url }),
    goHome: () => switchTab({ url: '/pages/home/index' }),
  },
})

/** Asks for nothing and never changes: whatever happens while it shows is another page's doing. */
function RemotePage() {
  return <Text style={{ margin: 24, color: '#666' }}>从这里起，性能测试可以打开任意页面。</Text>
}

export default withBasicPage()(RemotePage)
