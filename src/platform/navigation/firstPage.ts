let coming: Promise<void> | undefined
let arrive: (() => void) | undefined

/** The app begins its work before it draws a page. */
export function expectFirstPage() {
  coming ??= new Promise((resolve) => (arrive = resolve))
}

export const firstPageDrawn = () => arrive?.()

/** Who opens a page, or asks which one is on top, and may be called that early, waits for this. */
export const untilFirstPage = () => coming
