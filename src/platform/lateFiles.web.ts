const bundler = globalThis as { __loadBundleAsync?: (address: string) => Promise<void> }

/**
 * A new version on the host may have taken this one's late files away. Then only a reload helps. It keeps the page on
 * top, and nothing else: `isWanted` is asked once the host has answered. Without a network, the app stays as it is.
 */
export async function takeNewVersion(isWanted: () => boolean) {
  const start = await fetch('/', { cache: 'reload' })
    .then((answer) => answer.text())
    .catch(() => '')
  const files = start.match(/\/_expo\/[^"]+\.js/g) ?? []
  const isNew = files.some((address) => !document.querySelector(`script[src*="${address}"]`))
  if (isNew && isWanted()) location.reload()
}

/**
 * A production build names a late file after the files that it shares with others, with "|" between them. It must not
 * arrive before them: a module that has once run without what it needs stays broken.
 */
export function installLateFiles() {
  const load = bundler['__loadBundleAsync']
  if (!load) return
  bundler['__loadBundleAsync'] = async (addresses) => {
    const shared = addresses.split('|')
    const own = shared.pop()!
    await Promise.all(shared.map((address) => load(address)))
    await load(own)
  }
}

/** A late file comes when the page stands anyway. */
export const whenIdle = (load: () => void) => load()
