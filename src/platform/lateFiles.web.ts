const bundler = globalThis as { __loadBundleAsync?: (address: string) => Promise<void> }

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
