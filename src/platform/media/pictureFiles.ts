import { hasPermission } from '../device/permissions'
import { showToast } from '../overlays/toast'
import { phonePlatform } from '../phonePlatform'
import { readBase64 } from './files'

// iOS asks the member by itself. On Android a page explains first what the permission is for.
export const isAlbum = async () => phonePlatform === 'ios' || hasPermission('album')
export const isCamera = async () => phonePlatform === 'ios' || hasPermission('camera')

/** A picture file as the upload services take it. Fails after it has told the member. */
export async function urlToBase64(path: string) {
  try {
    return `data:image/png;base64,${await readBase64(path)}`
  } catch (error) {
    showToast({ title: '上传失败，请检查网络！' })
    throw error
  }
}
