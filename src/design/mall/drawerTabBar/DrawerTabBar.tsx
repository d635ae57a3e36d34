import { useState } from 'react'
import { Pressable, Text, View } from 'react-native'

import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { Modal } from '@/components/overlays/Modal'
import { Image } from '@/components/pictures/Image'
import { type DesignedLink, followLink } from '@/design/shared/Linked'
import { scaled, useWindow } from '@/platform/window'

interface Entry {
  name: string
  icon: string
  operator?: DesignedLink
}

interface Item {
  id: number
  name: string
  enabled: boolean
  operator?: DesignedLink
  /** What the item's drawer holds. An item without a drawer is a link itself. */
  entities?: Entry[]
}

interface Props {
  entities?: Item[]
  /** "fixed": the bar floats over the page. */
  style?: { position?: string }
}

/** A tab bar of names alone, some of which open a drawer of links. */
export default function DrawerTabBar({ entities = [], style }: Props) {
  const look = useLook()
  const { insets } = useWindow()
  const [opened, setOpened] = useState<Item>()
  const [isOpen, setOpen] = useState(false)
  const close = () => setOpen(false)

  function press(item: Item) {
    if (!item.entities?.length) return void followLink(item.operator)
    setOpened(item)
    setOpen(true)
  }

  const isFloating = style?.position === 'fixed'
  return (
    <View
      role="tablist"
      style={[
        look.bar,
        isFloating
          ? [look.floating, { bottom: scaled(32) + insets.bottom }]
          : { height: scaled(120) + insets.bottom, paddingBottom: insets.bottom },
      ]}
    >
      {drawRows(
        entities.filter(({ enabled }) => enabled),
        (item, index) => (
          <Pressable key={index} role="tab" style={look.item} onPress={() => press(item)}>
            <Text style={look.name}>{item.name}</Text>
          </Pressable>
        ),
      )}
      <Modal visible={isOpen} containerStyle={look.foot} label={opened?.name} onLeave={close}>
        <View style={look.panel}>
          <View style={look.header}>
            <View style={look.item}>
              <Text role="heading" style={look.name}>
                {opened?.name}
              </Text>
            </View>
          </View>
          <View style={look.content}>
            {drawRows(opened?.entities, ({ name, icon, operator }, index) => (
              <Pressable
                key={index}
                role="link"
                aria-label={name}
                style={look.entry}
                onPress={() => {
                  close()
                  void followLink(operator)
                }}
              >
                <Image source={icon} style={look.icon} />
                <Text style={look.entryName}>{name}</Text>
              </Pressable>
            ))}
          </View>
        </View>
      </Modal>
    </View>
  )
}

const useLook = createLook({
  bar: {
    height: 120,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    backgroundColor: '#fff',
    boxShadow: '0 -1px 0 #e3e3e3',
  },
  floating: {
    position: 'absolute',
    left: 32,
    right: 32,
    borderRadius: 60,
    boxShadow: '2px 0 30px rgba(0, 0, 0, 0.15)',
  },
  item: { paddingBottom: 8, borderBottomWidth: 1, borderBottomColor: '#007046' },
  name: { fontSize: 28, lineHeight: 42, color: '#000' },
  foot: { justifyContent: 'flex-end' },
  panel: { width: 750, height: 560, backgroundColor: '#fff' },
  header: { height: 100, paddingLeft: 32, paddingRight: 32, flexDirection: 'row', alignItems: 'center' },
  content: { marginTop: 24, flexDirection: 'row' },
  entry: { flex: 1, alignItems: 'center' },
  icon: { width: 96, height: 96 },
  /** As wide as one character: the names stand upright. */
  entryName: { width: 32, marginTop: 32, fontSize: 28, lineHeight: 34, textAlign: 'center', color: '#000' },
})
