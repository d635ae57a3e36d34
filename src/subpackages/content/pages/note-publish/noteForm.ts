import type { Id } from '@/services/client'
import type { NoteDetail, NotePlace, NoteTopic } from '@/services/content/note'

import { type ChosenTopic, NO_TOPIC } from '../../components/pickers/noteChoices'
import type { FileKind, FileType, PickedFile } from './media/pickedFile'

export type Submission = 'save' | 'publish'

export interface NoteForm {
  /** The pictures in their order, or the one video. */
  filePaths: PickedFile[]
  fileType: FileType
  videoCoverPath: PickedFile | null
  title: string
  content: string
  topics: NoteTopic[]
  plateId?: Id
  address: NotePlace | null
}

export const emptyForm: NoteForm = {
  filePaths: [],
  fileType: 'all',
  videoCoverPath: null,
  title: '',
  content: '',
  topics: [],
  address: null,
}

/** With the last file gone, either kind may be chosen again; a video takes its cover along. */
export function withFiles(form: NoteForm, files: PickedFile[], kind: FileKind): NoteForm {
  if (kind === 'videoCover') return { ...form, videoCoverPath: files[0] ?? null }
  return { ...form, filePaths: files, fileType: files.length ? kind : 'all', videoCoverPath: null }
}

export const withTopic = (form: NoteForm, { id, name, plateId }: ChosenTopic): NoteForm => ({
  ...form,
  topics: id === NO_TOPIC.id ? [] : [{ id, name }],
  plateId: plateId || undefined,
})

/** The form in which a stored note or draft is edited. */
export function formOf(note: NoteDetail): NoteForm {
  const form: NoteForm = {
    ...emptyForm,
    title: note.title ?? '',
    content: note.content ?? '',
    topics: note.topics ?? [],
    plateId: note.plateId || undefined,
    address: note.address ?? null,
  }
  if (note.contentType === 'PICTURE')
    return withFiles(
      form,
      (note.pictures ?? []).map((picture, index) => ({ ...picture, sequence: index + 1, isAdd: false })),
      'image',
    )
  if (!note.video?.url) return form

  const { id, url, coverId, coverUrl, width, height, videoDuration } = note.video
  const stored = { sequence: 1, width, height, isAdd: false }
  return {
    ...withFiles(form, [{ ...stored, id, url, videoDuration: videoDuration?.toString() }], 'video'),
    videoCoverPath: coverId ? { ...stored, id: coverId, url: coverUrl ?? '' } : null,
  }
}

/** What the member is told to add first, if anything. A draft needs only a file. */
export function findGap(form: NoteForm, submission: Submission) {
  if (!form.filePaths.length) return '请选择图片或视频'
  if (submission === 'save') return undefined
  if (!form.title) return '请输入笔记标题'
  if (!form.content) return '请输入笔记内容'
  if (form.fileType === 'video' && !form.videoCoverPath?.url) return '请上传视频封面'
  return undefined
}
