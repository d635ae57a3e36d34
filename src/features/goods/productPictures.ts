/** The addresses of a product's pictures, without its videos. */
export const listPictures = (pics?: { url: string }[] | null) =>
  (pics ?? []).map(({ url }) => url).filter((url) => !url.endsWith('.mp4'))
