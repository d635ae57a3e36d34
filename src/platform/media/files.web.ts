import type { ImagePickerAsset } from 'expo-image-picker'

async function fetchFile(address: string) {
  const answer = await fetch(address)
  if (!answer.ok) throw new Error(`${address}: ${answer.status}`)
  return answer.blob()
}

export async function readBase64(path: string) {
  const file = await fetchFile(path)
  return new Promise<string>((resolve, reject) => {
    const reader = new FileReader()
    reader.addEventListener('load', () => resolve(String(reader.result).replace(/^[^,]*,/, '')))
    reader.addEventListener('error', () => reject(reader.error))
    reader.readAsDataURL(file)
  })
}

export const downloadFile = async (address: string) => URL.createObjectURL(await fetchFile(address))

/** The browser's own album holds what servers take. */
export const toSendablePicture = async ({ uri }: ImagePickerAsset) => uri

/** A browser saves among its downloads. */
export async function saveToAlbum(path: string) {
  const file = await fetchFile(path)
  const link = document.createElement('a')
  link.href = URL.createObjectURL(file)
  link.download = `${Date.now()}.${file.type.split('/')[1] ?? 'png'}`
  link.click()
  setTimeout(() => URL.revokeObjectURL(link.href), 60_000)
}

/** The address of a file that was picked in a browser tells neither its name nor its kind. */
export async function getFileName(path: string, pickedName?: string) {
  if (pickedName) return pickedName
  const { type } = await fetchFile(path)
  return `${Date.now()}.${type.split('/')[1] ?? ''}`
}

export const asFormFile = fetchFile
