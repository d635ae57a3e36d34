import { spawnSync } from 'node:child_process'
import { existsSync, readFileSync } from 'node:fs'

import { findChromium } from './browser'
import { runQuietly } from './processes'

const isDebian = () =>
  existsSync('/etc/os-release') && /^ID="?debian"?$/m.test(readFileSync('/etc/os-release', 'utf8'))

/** Only Linux comes without. */
const hasChineseFont = () =>
  process.platform !== 'linux' ||
  Boolean(spawnSync('fc-list', [':lang=zh'], { encoding: 'utf8' }).stdout?.trim())

/** Brings what the journeys need onto a Debian machine. Elsewhere it resolves to what there is to install. */
export async function prepareMachine() {
  const missing = [
    !findChromium() && 'chromium-headless-shell',
    !hasChineseFont() && 'fontconfig fonts-noto-cjk',
  ].filter(Boolean)
  if (!missing.length) return undefined
  const packages = missing.join(' ')
  if (isDebian()) {
    const sudo = process.getuid?.() === 0 ? '' : 'sudo -n '
    const install = `${sudo}apt-get update && ${sudo}apt-get install -y --no-install-recommends ${packages}`
    const { failed } = await runQuietly(install, { DEBIAN_FRONTEND: 'noninteractive' })
    if (!failed) return undefined
  }
  return (
    `The journeys need a browser and a Chinese font. Install these: ${packages}. ` +
    'A browser that is not on PATH is named in the setting CHROMIUM.'
  )
}
