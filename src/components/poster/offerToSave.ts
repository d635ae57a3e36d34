import { downloadFile } from '@/platform/media/files'
import { showActionSheet } from '@/platform/overlays/actionSheet'

import { savePictureToAlbum } from './savePictureToAlbum'

/** For a WeChat code on a long press: only WeChat can read it, and it reads it from the album. */
export async function offerToSave(picture: string) {
  if ((await showActionSheet({ items: ['保存图片'] })) === 0)
    await savePictureToAlbum(() => downloadFile(picture))
}
