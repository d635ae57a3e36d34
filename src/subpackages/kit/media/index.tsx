import { View } from 'react-native'

import { createLook } from '@/components/look'
import { withBasicPage } from '@/page-shell/withBasicPage'

import { Choices } from './Choices'
import { Photos } from './Photos'
import { SamplePoster } from './SamplePoster'

function Media() {
  const look = useLook()
  return (
    <View style={look.page}>
      <Photos />
      <SamplePoster />
      <Choices />
    </View>
  )
}

const useLook = createLook({ page: { padding: 24, gap: 24 } })

export default withBasicPage()(Media)
