import type { Id } from '@/services/client'

/** A picture, video or cover of the note that is being written. */
export interface PickedFile {
  /** Empty until the server has the file. */
  id: Id
  /** A path on the phone, or the address of a stored file. */
  url: string
  /** From 1. */
  sequence: number
  width?: number | null
  height?: number | null
  /** It has yet to be uploaded. */
  isAdd: boolean
  /** What the picker calls it: in a browser, the path does not tell. */
  name?: string
  /** Whole seconds. */
  videoDuration?: string
  size?: number
}

export type FileKind = 'image' | 'video' | 'videoCover'

/** "all" while nothing has been chosen. */
export type FileType = 'image' | 'video' | 'all'

export const numbered = (files: PickedFile[]) =>
  files.map((file, index) => ({ ...file, sequence: index + 1 }))
