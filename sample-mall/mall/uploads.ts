import sharp from 'sharp'

import { refuse } from '../wire'

export interface Upload {
  content: Buffer
  type: string
  /** Of a picture. */
  width: number | null
  height: number | null
}

const AVATAR_SIDE = 400
const LONGEST_SIDE = 1600

/** What members have sent. The number of a file is its place, counted from 1. */
const uploads: Upload[] = []

export const addressOfUpload = (id: number) => `/pictures/uploads/${id}`

export const findUpload = (id: number) => uploads[id - 1] ?? refuse(404, '图片不存在', 404)

/** Keeps a picture in its own shape; only a member's face is cut to a small square. */
export async function keepPicture(sent: Buffer, { isAvatar = false } = {}) {
  const size = isAvatar
    ? { width: AVATAR_SIDE, height: AVATAR_SIDE }
    : ({ width: LONGEST_SIDE, height: LONGEST_SIDE, fit: 'inside', withoutEnlargement: true } as const)
  try {
    const { data, info } = await sharp(sent)
      .rotate()
      .resize(size)
      .webp()
      .toBuffer({ resolveWithObject: true })
    return uploads.push({ content: data, type: 'image/webp', width: info.width, height: info.height })
  } catch {
    return refuse(14001, '图片无法识别，请换一张')
  }
}

/** Keeps a picture that came as a data URL. */
export const keepUpload = (dataUrl: string, options?: { isAvatar: boolean }) =>
  keepPicture(Buffer.from(String(dataUrl).replace(/^[^,]*,/, ''), 'base64'), options)

export const keepVideo = (content: Buffer) =>
  uploads.push({ content, type: 'video/mp4', width: null, height: null })
