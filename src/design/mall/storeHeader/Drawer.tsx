import { ScrollView, Text } from 'react-native'

import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { Modal } from '@/components/overlays/Modal'
import { Image } from '@/components/pictures/Image'
import { Linked } from '@/design/shared/Linked'
import type { LinkOperator } from '@/links/dispatcher'
import { useWindow } from '@/platform/window'

export interface HeaderLink {
  picture?: string
  name?: string
  operator?: LinkOperator
}

interface Props {
  entries: HeaderLink[]
  visible: boolean
  onClose: () => void
}

/** Links along the left edge of the screen. It stays open until the member closes it. */
export function Drawer({ entries, visible, onClose }: Props) {
  const look = useLook()
  const { height, insets } = useWindow()
  return (
    <Modal visible={visible} animation="none" containerStyle={look.edge} label="菜单" onLeave={onClose}>
      <ScrollView
        style={[look.panel, { height }]}
        contentContainerStyle={[look.content, { marginTop: insets.top, paddingBottom: insets.bottom }]}
      >
        {drawRows(entries, ({ picture, name, operator }, index) => (
          <Linked key={index} operator={operator} label={name} style={look.entry}>
            <Image source={picture} style={look.icon} />
            <Text numberOfLines={1} style={look.name}>
              {name}
            </Text>
          </Linked>
        ))}
      </ScrollView>
    </Modal>
  )
}

const useLook = createLook({
  edge: { alignItems: 'flex-start' },
  panel: { width: 564, backgroundColor: '#fff' },
  content: { paddingTop: 24 },
  entry: { height: 112, flexDirection: 'row', alignItems: 'center', paddingLeft: 68, paddingRight: 32 },
  icon: { width: 40, height: 40, marginRight: 36 },
  name: { flex: 1, fontSize: 28, color: '#000' },
})
