/** A file's content in base64, without a "data:" head. Fails when it cannot be read. */
export async function readBase64(path: string) {
  const { File } = await import('expo-file-system')
  return new File(path).base64()
}

/** Fetches a picture or video into a temporary file and gives its path. */
export async function downloadFile(address: string) {
  const { File, Paths } = await import('expo-file-system')
  const name = `${Date.now()}-${address
    .replace(/[?#].*/, '')
    .split('/')
    .at(-1)}`
  const file = await File.downloadFileAsync(address, new File(Paths.cache, name))
  return file.uri
}

/** Saves a picture or video file to the phone's album. The permission is the caller's to ask for. */
export async function saveToAlbum(path: string) {
  const { Asset } = await import('expo-media-library')
  await Asset.create(path)
}

/** The picker may have converted the file: on a phone only its path tells what it is now. */
export const getFileName = async (path: string, _pickedName?: string) => path.slice(path.lastIndexOf('/') + 1)

const types: Record<string, string> = {
  jpg: 'image/jpeg',
  jpeg: 'image/jpeg',
  png: 'image/png',
  gif: 'image/gif',
  webp: 'image/webp',
  mp4: 'video/mp4',
  mov: 'video/quicktime',
}

/** What a form takes for a file. Android sends none without a type. */
export async function asFormFile(path: string) {
  const name = await getFileName(path)
  const type = types[name.slice(name.lastIndexOf('.') + 1).toLowerCase()] ?? 'application/octet-stream'
  return { uri: path, name, type } as unknown as Blob
}
