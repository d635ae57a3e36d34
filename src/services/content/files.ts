import { type Answer, post } from '../client'

export enum CreateFilesChannel {
  Backend = 'BACKEND',
  Front = 'FRONT',
}

/** Lets the app store one object. */
export interface UploadToken {
  accessKeyId: string
  /** Signs the policy, and is never sent. */
  accessKeySecret: string
  securityToken: string
  bucketName: string
  /** With its scheme. */
  endpoint: string
  filePath: string
  domain: string
}

export interface FileRegistration {
  absoluteUrl: string
  channel: CreateFilesChannel
  /** Without its dot. */
  extension: string
  locationId: string
  name: string
  size?: number
  fileAttributes: { dict: 'WIDTH' | 'HEIGHT' | 'VIDEO_DURATION'; value: string }[]
}

export interface UploadedFile {
  id: number
  /** Also of a video. */
  imgPath: string
  width?: number | null
  height?: number | null
  videoDuration?: string | null
}

/** Here the extension has its dot. */
export const getTemporaryToken = (file: {
  fileName: string
  locationId: string
  extension: string
}): Answer<UploadToken> =>
  post(`/FILE/front/files/${encodeURIComponent(file.locationId)}/getTemporaryToken`, file)

export const createFiles = (file: FileRegistration): Answer<UploadedFile> =>
  post('/FILE/front/files/create', file)

/** The file is a data URL. */
export const postFilesTypeBase64 = (type: number, file: string): Answer<UploadedFile> =>
  post(`/FILE/front/files/${encodeURIComponent(type)}/base64`, { file })
