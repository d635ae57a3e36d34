import { existsSync } from 'node:fs'
import { delimiter, join } from 'node:path'

import { type Browser, chromium } from 'playwright-core'

import { Complaint } from './complaint'

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'microsoft-edge']

/** The browser of the setting CHROMIUM, or else the first one on PATH. */
export function findChromium() {
  if (process.env.CHROMIUM) return process.env.CHROMIUM
  const folders: string[] = (process.env.PATH ?? '').split(delimiter)
  return names.flatMap((name) => folders.map((folder) => join(folder, name))).find((file) => existsSync(file))
}

export async function openBrowser(): Promise<Browser> {
  const executablePath = findChromium()
  try {
    return await chromium.launch({
      ...(executablePath ? { executablePath } : { channel: 'chrome' }),
      args: ['--disable-quic', '--disable-sync'],
    })
  } catch (error) {
    throw new Complaint(
      executablePath
        ? `The browser ${executablePath} does not start: ${(error as Error).message.split('\n')[0]}`
        : 'No browser found: install Chromium or Chrome, or name its program in the setting CHROMIUM.',
    )
  }
}
