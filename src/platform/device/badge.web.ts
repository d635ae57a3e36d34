const title = document.title

/** A browser tab has no icon of the app's: its title carries the number. */
export async function setBadge(count: number) {
  document.title = count > 0 ? `(${count}) ${title}` : title
}
