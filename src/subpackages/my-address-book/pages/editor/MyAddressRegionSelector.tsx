import { cloneElement, type ReactElement, useState } from 'react'
import { Pressable, Text, View } from 'react-native'

import { useLoad } from '@/components/hooks/useLoad'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { drawRows } from '@/components/lists/drawRows'
import { createLook } from '@/components/look'
import { BottomSheet } from '@/components/overlays/BottomSheet'
import { Image } from '@/components/pictures/Image'
import { LoadFailure } from '@/components/states/LoadFailure'
import { showLoadingWhile } from '@/platform/overlays/loading'
import { ScrollArea } from '@/platform/scrolling/ScrollArea'
import { useWindow } from '@/platform/window'
import { getRegionsById, type ParentRegion } from '@/services/mall/region'
import type { Region } from '@/store/slices/consignee'
import { getImageUrlByGlobal } from '@/store/theme'

import { FormRow } from './FormRow'
import { getParentId, initRegions, isComplete, withRegion } from './regionPath'

interface Props {
  /** From the province down. */
  value: Region[]
  /** Only a path that ends in a region without sub-regions. */
  onChange: (regions: Region[]) => void
  /** Shown while nothing is chosen. */
  defaultLabel?: string
  /** Told false when the sheet opens, and true when it closes. */
  onisShowTextare?: (show: boolean) => void
  /** The child takes the place of the row, and a tap on it opens the sheet. */
  customInner?: boolean
  children?: ReactElement<{ onPress?: () => void }>
}

const loadRegions = (parentId: number) =>
  showLoadingWhile({ title: '加载地区中', mask: true }, async () => (await getRegionsById(parentId)).data)

/** The row of the region, and the sheet in which it is chosen level by level. */
export function MyAddressRegionSelector({
  value,
  onChange,
  defaultLabel = '省、市、区/县、街道/乡镇',
  onisShowTextare,
  customInner,
  children,
}: Props) {
  const look = useLook()
  const { height } = useWindow()
  const [isOpen, setOpen] = useState(false)
  const [path, setPath] = useState<ParentRegion[]>([])
  const parentId = getParentId(path)
  const level = useLoad(isOpen && (() => loadRegions(parentId)), [parentId])
  const { primary: color } = useThemeTones()

  function open() {
    setPath(initRegions(value))
    setOpen(true)
    onisShowTextare?.(false)
  }

  function close() {
    setOpen(false)
    onisShowTextare?.(true)
  }

  function choose(region: ParentRegion) {
    const next = withRegion(path, region)
    setPath(next)
    if (!isComplete(next)) return
    close()
    onChange(next.map(({ id, name }) => ({ id, name })))
  }

  if (customInner && !children) throw new Error('customInner为true时，组件children不能为空')
  return (
    <>
      {customInner && children ? (
        cloneElement(children, { onPress: open })
      ) : (
        <FormRow label="所在地区">
          <Pressable role="button" style={look.field} onPress={open}>
            <Text numberOfLines={1} style={[look.value, value.length === 0 && look.placeholder]}>
              {value.map(({ name }) => name).join(' ') || defaultLabel}
            </Text>
            <Image source={getImageUrlByGlobal('icon-right.png')} style={look.arrow} />
          </Pressable>
        </FormRow>
      )}
      <BottomSheet visible={isOpen} title="选择地区" onLeave={close}>
        <View style={look.result}>
          {drawRows(path, ({ id, name }, position) => (
            <Text
              key={id}
              role="button"
              style={[look.step, { color }]}
              onPress={() => setPath(path.slice(0, position))}
            >
              {name}
            </Text>
          ))}
          {!isComplete(path) && <Text style={[look.step, look.next, { color }]}>请选择</Text>}
        </View>
        <ScrollArea key={parentId} style={[look.list, { maxHeight: height * 0.6 }]}>
          {level.failed && <LoadFailure error={level.error} onRetry={level.reload} />}
          {drawRows(level.data, (region) => (
            <Pressable key={region.id} role="button" style={look.region} onPress={() => choose(region)}>
              <Text style={[look.name, region.id === path.at(-1)?.id && { color }]}>{region.name}</Text>
            </Pressable>
          ))}
        </ScrollArea>
      </BottomSheet>
    </>
  )
}

const useLook = createLook({
  field: { flex: 1, flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch' },
  value: { flex: 1, fontSize: 28, color: '#000' },
  placeholder: { color: '#999' },
  arrow: { width: 28, height: 28 },
  result: { flexDirection: 'row', flexWrap: 'wrap', minHeight: 90, paddingHorizontal: 16 },
  step: { paddingHorizontal: 16, paddingVertical: 24, fontSize: 28 },
  next: { fontWeight: 600 },
  list: { height: 818 },
  region: {
    minHeight: 90,
    justifyContent: 'center',
    marginHorizontal: 32,
    borderBottomWidth: 1,
    borderColor: '#ebebeb',
  },
  name: { fontSize: 28, color: '#222' },
})
