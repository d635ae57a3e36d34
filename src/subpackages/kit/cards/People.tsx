/*
 * Draws a row of note cards whose likes can be switched, and a section with an avatar, a member
 * mark and a popup of shopping guides. Both start from fixed samples and keep what the user
 * changes in component state. The note data passes through `transformNoteItemProps` on its way to
 * the card, and a like comes back up as an id and the former state.
 */
import { useState } from 'react'
import { View } from 'react-native'

import { Button } from '@/components/inputs/Button'
import { createLook } from '@/components/look'
import { Avatar } from '@/components/pictures/Avatar'
import { MemberMark } from '@/features/content/MemberMark'
import { NoteItem } from '@/features/content/NoteItem'
import { transformNoteItemProps } from '@/features/content/transformNoteItemProps'
import { toLikeChange } from '@/features/content/useNoteLike'
import { ProductShoppingGuidePopup } from '@/features/merchants/ProductShoppingGuidePopup'

import { avatars } from '../lists/samples'
import { Section } from '../Section'
import { guides, notes } from './samples'

export function Notes() {
  const look = useLook()
  // The samples only seed this state. A like maps the whole array into a new one and passes on the
  // opposite of what the card reported, so a note that was liked is given `false`.
  const [shown, setShown] = useState(notes)
  return (
    <View style={look.notes}>
      {shown.map((note) => (
        <NoteItem
          key={note.noteId}
          {...transformNoteItemProps(note)}
          onChangeLikeStatus={(id, wasLiked) => setShown(shown.map(toLikeChange(id, !wasLiked)))}
        />
      ))}
    </View>
  )
}

/** A member of the sample mall who has an identity symbol. */
const EXPERT = 4

export function People() {
  const look = useLook()
  // The popup stays in the tree and follows this flag, so `onClosePopup` has to set it back or
  // `visible` would remain true.
  const [isOpen, setOpen] = useState(false)
  return (
    <Section title="达人与导购">
      <View style={look.avatar}>
        <Avatar src={avatars[0]} />
        <MemberMark memberId={EXPERT} />
      </View>
      <Button onClick={() => setOpen(true)}>咨询导购</Button>
      <ProductShoppingGuidePopup
        merchantUsers={guides}
        visible={isOpen}
        onClosePopup={() => setOpen(false)}
      />
    </Section>
  )
}

const useLook = createLook({
  notes: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-evenly' },
  avatar: { alignSelf: 'flex-start' },
})
