let coming: Promise<void> | undefined
let arrive: (() => void) | undefined

/** The app begins its work before it draws a page, and Android may close its window while it runs on. */
export function expectFirstPage() {
  coming ??= new Promise((resolve) => (arrive = resolve))
}

/** The page's own code has run. Until it comes, its place may be empty for long. */
export function firstPageDrawn() {
  arrive?.()
  coming = undefined
}

/** Code that may run that early waits for this before it opens a page or asks which one is on top. */
export const untilFirstPage = () => coming
