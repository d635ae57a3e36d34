/** How the picture store fits a picture into the size that is asked for. */
export enum PictureScaleMode {
  Lfit = 'lfit',
  Mfit = 'mfit',
  Fill = 'fill',
  Pad = 'pad',
  Fixed = 'fixed',
}

interface PictureSize {
  width?: number
  height?: number
  mode?: PictureScaleMode
  longSide?: number
  shortSide?: number
}

const RESIZE = '?x-oss-process=image/resize'
const WECHAT_AVATARS = 'qlogo'
const letters: Record<string, string> = { width: 'w', height: 'h', mode: 'm', longSide: 'l', shortSide: 's' }

/** The address of a picture in another size, which the picture store makes on the way. */
export function ossPictureSize(url: string | undefined, size: PictureSize) {
  const options = Object.entries(size)
  if (!url) return ''
  const fixed = typeof url !== 'string' || url.includes(RESIZE) || url.includes(WECHAT_AVATARS)
  if (fixed || !options.length) return url
  const asked = options.flatMap(([name, value]) => {
    const letter = letters[name]
    if (!letter) return []
    if (name !== 'mode' && !(Number(value) > 0)) throw new Error('图片尺寸需大于0')
    return [`,${letter}_${value}`]
  })
  return url + RESIZE + asked.join('')
}
