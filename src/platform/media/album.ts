import type { ImagePickerAsset, ImagePickerOptions } from 'expo-image-picker'
import { Platform } from 'react-native'

import { requestPermission } from '../device/permissions'
import { showActionSheet } from '../overlays/actionSheet'

export interface PickedFile {
  path: string
  name: string
  /** For example "image/jpeg". */
  type: string
  /** In bytes. */
  size: number
  width: number
  height: number
  /** Of a video, in seconds. */
  duration?: number
}

export type Source = 'album' | 'camera'

/** The picker tells a video's length in milliseconds on phones, and in seconds in a browser. */
const ONE_SECOND = Platform.OS === 'web' ? 1 : 1000

const toPickedFile = ({ uri, fileName, mimeType, fileSize, width, height, duration }: ImagePickerAsset) => ({
  path: uri,
  name: fileName ?? uri.slice(uri.lastIndexOf('/') + 1),
  type: mimeType ?? '',
  size: fileSize ?? 0,
  width,
  height,
  ...(duration ? { duration: duration / ONE_SECOND } : undefined),
})

async function pick(from: Source[], options: ImagePickerOptions): Promise<PickedFile[]> {
  const names = { album: '从相册选择', camera: '拍摄' }
  const index = from.length > 1 ? await showActionSheet({ items: from.map((source) => names[source]) }) : 0
  const source = index === undefined ? undefined : from[index]
  if (!source) return []
  const picker = await import('expo-image-picker')
  if (source === 'camera' && !(await requestPermission('camera'))) throw new Error('未获得相机权限')
  const open = source === 'camera' ? picker.launchCameraAsync : picker.launchImageLibraryAsync
  const { assets } = await open(options)
  return (assets ?? []).map(toPickedFile)
}

/** Lets the member pick pictures. Gives none when they close the picker. */
export async function pickPictures({
  count = 1,
  from = ['album', 'camera'],
  isOriginal = false,
}: {
  count?: number
  from?: Source[]
  /** Not compressed, as a document must be to stay legible. */
  isOriginal?: boolean
}) {
  const files = await pick(from, {
    mediaTypes: ['images'],
    quality: isOriginal ? 1 : 0.8,
    allowsMultipleSelection: count > 1,
    selectionLimit: count,
  })
  // Browsers and older phones know no limit.
  return files.slice(0, count)
}

/** Lets the member pick one video, of at most so many seconds when it is filmed now. */
export async function pickVideo({
  from = ['album', 'camera'],
  longest = 60,
}: { from?: Source[]; longest?: number } = {}) {
  const [file] = await pick(from, { mediaTypes: ['videos'], videoMaxDuration: longest })
  return file
}
