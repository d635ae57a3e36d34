import type { Browser } from 'playwright-core'

import { openPhone, type Phone } from '../phone'
import { watchTrouble } from '../trouble'
import { type Example, tellStep } from './example'
import { BACKSTAGE, type Scene, type Theatre } from './stage'

export interface Tourist {
  phone: Phone
  /** Opens the example on a mall of its own, with a phone that has forgotten the one before. */
  open: (example: Example, scene: Scene) => Promise<void>
  /** What the page has complained about since it was opened. */
  troubles: () => Promise<string[]>
}

/** One phone for many pages: its browser keeps the app's files compiled, which makes an opening three times as fast. */
async function openTourist(browser: Browser, theatre: Theatre) {
  const stage = await theatre.openStage()
  const phone = await openPhone(browser, stage.address)
  const { page } = phone
  page.on('filechooser', (chooser) => chooser.setFiles('assets/icon.png'))
  const told: string[] = []
  const everythingTold = watchTrouble(page, (trouble) => told.push(trouble.replaceAll(stage.address, '')))
  const troubles = () => everythingTold().then(() => told.splice(0))

  async function open({ address, from = address, steps = [] }: Example, scene: Scene) {
    await page.goto(stage.address + BACKSTAGE)
    await page.setViewportSize(scene.simplicity ? { width: 320, height: 693 } : { width: 390, height: 844 })
    await page.evaluate(
      (values) => {
        localStorage.clear()
        Object.keys(values).forEach((key) => localStorage.setItem(key, JSON.stringify(values[key])))
      },
      stage.setScene(scene) as Record<string, unknown>,
    )
    await troubles()
    await phone.open(from)
    for (const step of steps) {
      await ('tap' in step ? phone.tap(step.tap) : phone.type(step.into, step.type)).catch((error: Error) => {
        throw new Error(`cannot ${tellStep(step)}: ${error.message}`)
      })
      await phone.settle()
    }
  }

  const close = () => page.context().close().finally(stage.close)
  return { phone, open, troubles, close }
}

/** Shares the stops among a few phones, and gives what was found at each, in their order. */
export async function tour<Stop, Find>(
  { browser, theatre, phones }: { browser: Browser; theatre: Theatre; phones: number },
  stops: Stop[],
  visit: (tourist: Tourist, stop: Stop) => Promise<Find>,
) {
  const finds: Find[] = []
  const waiting = [...stops.entries()]
  async function work() {
    const tourist = await openTourist(browser, theatre)
    try {
      for (let next = waiting.shift(); next; next = waiting.shift()) {
        finds[next[0]] = await visit(tourist, next[1])
      }
    } finally {
      await tourist.close()
    }
  }
  await Promise.all(Array.from({ length: Math.min(phones, stops.length) }, work))
  return finds
}

export type Tour = Parameters<typeof tour>[0]
