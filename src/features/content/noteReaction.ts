import { useChannelEvent } from '@/components/hooks/useChannelEvent'
import { eventCenter } from '@/platform/events'
import type { Id } from '@/services/client'
import { Events } from '@/store/events'

/** The member has liked or collected a note, or taken that back. */
export interface NoteReaction {
  noteId: Id
  kind: 'like' | 'collect'
  isGiven: boolean
}

export const tellReaction = (reaction: NoteReaction) => eventCenter.trigger(Events.NoteReaction, reaction)

/** Hears of it wherever the note shows, whichever page the member was on. */
export const useToldReaction = (onTold: (reaction: NoteReaction) => unknown) =>
  useChannelEvent(eventCenter, Events.NoteReaction, onTold)
