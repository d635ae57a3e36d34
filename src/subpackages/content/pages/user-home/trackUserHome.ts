import type { UserHomeTabId } from '@/common/enums/content'
import { Sensors } from '@/session/tracking/analytics'
import {
  NoteAuthorType,
  SensorsEvent,
  UsercenterPersonalClickType,
} from '@/session/tracking/analyticsVocabulary'

import { tabs } from './tabs'

/** Whose home it is, and what it shows. */
export interface Home {
  memberId: string
  nickName?: string | null
  isOwnPage: boolean
  currentTabId: UserHomeTabId
}

const describe = ({ memberId, nickName, currentTabId }: Home) => ({
  author_name: nickName,
  author_id: memberId,
  label_name: tabs[currentTabId].title,
})

export const sensorsViewTrack = (home: Home) => Sensors.track(SensorsEvent.NoteViewAuthor, describe(home))

export function sensorsClickTrack(home: Home, type: NoteAuthorType) {
  if (home.isOwnPage) return
  Sensors.track(SensorsEvent.NoteViewAuthorClick, {
    ...describe(home),
    note_author_type: type,
    note_id: '',
    note_name: '',
  })
}

function sensorsOwnClickTrack(home: Home, type: UsercenterPersonalClickType) {
  if (home.isOwnPage) Sensors.track(SensorsEvent.UsercenterPersonalClick, { click_type: type })
}

/** A tap that the member's own home has too. */
export function trackTap(home: Home, click: keyof typeof UsercenterPersonalClickType) {
  sensorsClickTrack(home, NoteAuthorType[click])
  sensorsOwnClickTrack(home, UsercenterPersonalClickType[click])
}
