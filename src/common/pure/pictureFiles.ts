import { readBase64 } from '@/platform/files'
import { hasPermission } from '@/platform/permissions'
import { showToast } from '@/platform/toast'

import { isIOS } from './platforms'

// iOS asks the member by itself. On Android a page explains first what the permission is for.
export const isAlbum = async () => isIOS() || hasPermission('album')
export const isCamera = async () => isIOS() || hasPermission('camera')

/** A picture file as the upload services take it. Fails after it has told the member. */
export async function urlToBase64(path: string) {
  try {
    return `data:image/png;base64,${await readBase64(path)}`
  } catch (error) {
    showToast({ title: '上传失败，请检查网络！' })
    throw error
  }
}
