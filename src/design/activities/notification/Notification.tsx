import type { AreaStyle } from '@/components/frames/Area'

import { ActivityReminders } from './ActivityReminders'
import type { ContentStyle } from './contentStyle'
import { type CustomNotice, CustomNotices } from './CustomNotices'

export enum NotificationMode {
  /** The operator's own notices. */
  Custom,
  /** The activities that the member is about to take part in. */
  Market,
}

interface Props {
  mode?: NotificationMode
  style?: AreaStyle
  content?: { style?: ContentStyle }
  entities?: CustomNotice[] | null
}

/** A bar of one line, in which notices take turns. */
export default function Notification({ mode, style, content, entities }: Props) {
  if (mode === NotificationMode.Market) return <ActivityReminders contentStyle={content?.style} />
  return <CustomNotices notices={entities ?? []} style={style} contentStyle={content?.style} />
}
