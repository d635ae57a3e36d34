import { createLook } from '@/components/look'
import { ScrollArea } from '@/platform/ScrollArea'

import { Buttons } from './Buttons'
import { Codes } from './Codes'
import { RichText } from './RichText'

export default function Kit() {
  const look = useLook()
  return (
    <ScrollArea contentContainerStyle={look.page}>
      <Buttons />
      <Codes />
      <RichText />
    </ScrollArea>
  )
}

const useLook = createLook({ page: { padding: 24, gap: 24 } })
