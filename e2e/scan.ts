/*
 * Reads a code as it is drawn: the element's screenshot becomes grey pixels, one byte each, which
 * the given ZXing reader decodes. Where it finds no code, decoding throws.
 */
import { BinaryBitmap, HybridBinarizer, type Reader, RGBLuminanceSource } from '@zxing/library'
import type { Locator } from 'playwright-core'
import sharp from 'sharp'

/** What a scanner reads from the screen. */
export async function scan(code: Locator, reader: Reader) {
  const picture = sharp(await code.screenshot()).greyscale()
  const { data, info } = await picture.raw().toBuffer({ resolveWithObject: true })
  const source = new RGBLuminanceSource(new Uint8ClampedArray(data), info.width, info.height)
  return reader.decode(new BinaryBitmap(new HybridBinarizer(source))).getText()
}
