import {
  BinaryBitmap,
  DecodeHintType,
  HybridBinarizer,
  type Reader,
  RGBLuminanceSource,
} from '@zxing/library'
import type { Locator } from 'playwright-core'
import sharp from 'sharp'

/** The picture holds nothing but the code. */
const pure = new Map([[DecodeHintType.PURE_BARCODE, true]])

async function read(code: Locator, reader: Reader) {
  const picture = sharp(await code.screenshot()).greyscale()
  const { data, info } = await picture.raw().toBuffer({ resolveWithObject: true })
  const source = new RGBLuminanceSource(new Uint8ClampedArray(data), info.width, info.height)
  const bitmap = new BinaryBitmap(new HybridBinarizer(source))
  try {
    return reader.decode(bitmap).getText()
  } catch {
    // Where it looks for the corners itself, this reader fails at one sound code in thirty.
    return reader.decode(bitmap, pure).getText()
  }
}

/** What a scanner reads from the screen. It goes on looking while the code fades in. */
export async function scan(code: Locator, reader: Reader) {
  const latest = Date.now() + 2000
  while (true) {
    try {
      return await read(code, reader)
    } catch (error) {
      if (Date.now() > latest) throw error
    }
  }
}
