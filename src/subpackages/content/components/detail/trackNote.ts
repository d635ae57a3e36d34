import type { ContentUserBehavior } from '@/common/enums/content'
import type { Id } from '@/services/client'
import { type NoteDetail, type NoteGoods, postBehaviorRecords } from '@/services/content/note'
import { captureException } from '@/services/errorReporter'
import { Sensors } from '@/session/tracking/analytics'
import { type NoteViewDetailClickType, SensorsEvent } from '@/session/tracking/analyticsVocabulary'

/** Where the note stood that the member has tapped. */
export interface NoteOrigin {
  sensorNotePlate?: string
  sensorNoteLabel?: string
}

export type TrackClick = (clickType: NoteViewDetailClickType, goods?: NoteGoods) => void

const describe = (note: NoteDetail) => ({
  note_id: note.id,
  note_name: note.title,
  note_type: note.contentType === 'VIDEO' ? '视频' : '图文',
  note_author: note.memberInfo?.nickName,
  note_topic: (note.topics ?? []).map(({ name }) => name),
})

export const sensorsViewTrack = (note: NoteDetail, origin: NoteOrigin) =>
  Sensors.track(SensorsEvent.NoteViewDetail, {
    ...describe(note),
    note_pushtime: note.publishTime,
    note_plate: origin.sensorNotePlate ?? '',
    note_label: origin.sensorNoteLabel || '无',
  })

export const sensorsClickTrack = (
  note: NoteDetail,
  videoPlaytime: number,
  ...[clickType, goods]: Parameters<TrackClick>
) =>
  Sensors.track(SensorsEvent.NoteViewDetailClick, {
    ...describe(note),
    note_click_type: clickType,
    goods_picUrl: goods?.goodsPic ?? '',
    goods_name: goods?.goodsName ?? '',
    goods_code: goods?.goodsId ?? '',
    videoPlaytime,
  })

export const recordBehavior = (objectId: Id, behaviorType: ContentUserBehavior) =>
  void postBehaviorRecords({ objectId, behaviorType }).catch(captureException)
