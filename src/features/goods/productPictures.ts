type Pictures = { url?: string | null }[] | null

export const isVideo = (url?: string | null) => !!url?.endsWith('.mp4')

/** The addresses of a product's pictures, without its videos. */
export const listPictures = (pics?: Pictures) =>
  (pics ?? []).flatMap(({ url }) => (url && !isVideo(url) ? url : []))
