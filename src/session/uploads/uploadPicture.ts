import type { PictureType } from '@/common/enums/picture'
import { urlToBase64 } from '@/platform/media/pictureFiles'
import { postPicturesBase64 } from '@/services/member/memberAccount'

/** Sends a picture of the phone as text, the way of reviews, after-sale and feedback. Gives its id and address. */
export async function uploadPicture(type: PictureType, path: string) {
  const { data } = await postPicturesBase64({ index: 0, type, pic: await urlToBase64(path) })
  return data
}
