/*
 * Shows the tags of the points shop as a row of chips that scrolls sideways, with the remark of
 * the chosen one below. The choice belongs to the caller: a tap only reports the tag, and the chip
 * changes once a new `tagId` comes in.
 */
import { Pressable, Text, View } from 'react-native'

import { hexToRgba } from '@/common/pure/colors'
import { useChosenInView } from '@/components/hooks/useChosenInView'
import { useThemeTones } from '@/components/hooks/useThemeTones'
import { createLook } from '@/components/look'
import { ScrollArea } from '@/platform/scrolling/ScrollArea'
import type { Id } from '@/services/client'
import type { CreditTag } from '@/services/points/creditShop'

import { Remark } from './Remark'

export interface CreditProductTagProps {
  creditProductTags?: CreditTag[] | null
  tagId?: Id
  /**
   * A tag without a name is reported with an empty string.
   */
  onChangeTagId?: (tagId: Id, tagName: string) => void
}

export function CreditProductTag({ creditProductTags: tags, tagId, onChangeTagId }: CreditProductTagProps) {
  const look = useLook()
  const { primary } = useThemeTones()
  // The chosen id and the ids given to `placeOf` have to be the same kind of key. The hook stays
  // above the early return.
  const { strip, placeOf } = useChosenInView(tagId)
  if (!tags?.length) return null
  // Compared strictly, so "1" does not find 1. Without a match no chip is marked and no remark
  // appears.
  const chosen = tags.find((tag) => tag.tagId === tagId)
  return (
    <View style={look.box}>
      <ScrollArea horizontal role="tablist" contentContainerStyle={look.strip} {...strip}>
        {tags.map((tag) => (
          <Pressable
            key={tag.tagId}
            role="tab"
            aria-selected={tag === chosen}
            hitSlop={10}
            style={[
              look.chip,
              tag === chosen && { borderColor: primary, backgroundColor: hexToRgba(primary, 0.08) },
            ]}
            onLayout={placeOf(tag.tagId)}
            onPress={() => onChangeTagId?.(tag.tagId, tag.tagName ?? '')}
          >
            <Text style={[look.name, tag === chosen && { color: primary }]}>{tag.tagName}</Text>
          </Pressable>
        ))}
      </ScrollArea>
      <Remark text={chosen?.remark} />
    </View>
  )
}

/**
 * Chips keep their border in the colour of their background, so choosing one does not change its
 * size.
 */
const useLook = createLook(
  {
    box: { backgroundColor: '#fff' },
    strip: { minHeight: 80, alignItems: 'flex-start', paddingHorizontal: 32 },
    chip: {
      marginTop: 12,
      marginLeft: 16,
      paddingHorizontal: 24,
      borderWidth: 2,
      borderRadius: 29,
      borderColor: '#f2f2f2',
      backgroundColor: '#f2f2f2',
    },
    name: { fontSize: 24, lineHeight: 48, color: '#000' },
  },
  { box: { backgroundColor: 'transparent' } },
)
