import { getFileName } from '@/platform/media/files'
import { getPictureSize } from '@/platform/media/pictures'
import { postFile } from '@/platform/media/postFile'
import { againstSampleMall } from '@/platform/sampleMall'
import {
  createFiles,
  CreateFilesChannel,
  type FileRegistration,
  getTemporaryToken,
  type UploadToken,
} from '@/services/content/files'

const locationIds = { image: '300', video: '301' }
const PATIENCE = 60_000
const STORED = 204

/** The sample mall has neither a certificate nor a host for each bucket. */
const addressOf = ({ bucketName, endpoint }: UploadToken) =>
  againstSampleMall
    ? `${endpoint}/${bucketName}`
    : `https://${bucketName}.${endpoint.replace(/^.*:\/\//, '')}`

async function store(path: string, token: UploadToken) {
  const { computeSignature } = await import('./computeSignature')
  const fields = {
    key: token.filePath,
    ...computeSignature(token.accessKeySecret),
    OSSAccessKeyId: token.accessKeyId,
    'x-oss-security-token': token.securityToken,
  }
  const status = await postFile(addressOf(token), fields, path, PATIENCE)
  if (status !== STORED) throw new Error(`The object storage has answered ${status}`)
}

/** Asks for credentials, posts the file straight to the object storage, and registers it with the file service. */
async function uploadOSS(
  { path, pickedName }: { path: string; pickedName?: string },
  kind: keyof typeof locationIds,
  attributes: Pick<FileRegistration, 'size' | 'fileAttributes'>,
) {
  const locationId = locationIds[kind]
  const name = await getFileName(path, pickedName)
  const extension = /\.([^.]*)$/.exec(name)?.[1] ?? ''
  const { data: token } = await getTemporaryToken({ fileName: name, locationId, extension: `.${extension}` })
  await store(path, token)
  const { data } = await createFiles({
    absoluteUrl: `${token.domain}/${token.filePath}`,
    channel: CreateFilesChannel.Front,
    extension,
    locationId,
    name,
    ...attributes,
  })
  return [data] as const
}

export async function contentUploadImage(path: string, pickedName?: string) {
  const { width, height } = await getPictureSize(path)
  return uploadOSS({ path, pickedName }, 'image', {
    fileAttributes: [
      { dict: 'WIDTH', value: String(width) },
      { dict: 'HEIGHT', value: String(height) },
    ],
  })
}

/** The duration is in whole seconds. */
export const contentUploadVideo = (
  path: string,
  { size, videoDuration }: { size: number; videoDuration?: string },
  pickedName?: string,
) =>
  uploadOSS({ path, pickedName }, 'video', {
    size,
    fileAttributes: [{ dict: 'VIDEO_DURATION', value: videoDuration ?? '' }],
  })
