import sharp from 'sharp'

import { refuse } from '../wire'

/** What members have sent. The number of a picture is its place, counted from 1. */
const uploads: Buffer[] = []

export const addressOfUpload = (id: number) => `/pictures/uploads/${id}`

export const findUpload = (id: number) => uploads[id - 1] ?? refuse(404, '图片不存在', 404)

/** Keeps a picture that came as a data URL, square and small as a member's face is shown. */
export async function keepUpload(dataUrl: string) {
  const sent = Buffer.from(dataUrl.replace(/^[^,]*,/, ''), 'base64')
  const picture = await sharp(sent)
    .rotate()
    .resize(400, 400)
    .webp()
    .toBuffer()
    .catch(() => refuse(14001, '图片无法识别，请换一张'))
  return uploads.push(picture)
}
