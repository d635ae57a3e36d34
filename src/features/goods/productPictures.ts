/** The addresses of a product's pictures, without its videos. */
export const listPictures = (pics?: { url?: string | null }[] | null) =>
  (pics ?? []).flatMap(({ url }) => (url && !url.endsWith('.mp4') ? url : []))
