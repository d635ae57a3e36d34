import { isAxiosError } from 'axios'

import { onAppForeground } from '@/platform/appState'
import { onNetworkChange } from '@/platform/device/network'
import { mallOrigin } from '@/store/settings'

const FIRST_WAIT = 1000
const LONGEST_WAIT = 10000

/** A time-out, or an end sooner when the phone comes back to a network. */
const pause = (milliseconds: number) =>
  new Promise<void>((resolve) => {
    const done = () => {
      clearTimeout(timer)
      stopListening()
      resolve()
    }
    const timer = setTimeout(done, milliseconds)
    const stopListening = onNetworkChange(done)
  })

/** Knocks at the back end's door. A call of its own would tell the member of each failure. */
const answers = () =>
  fetch(mallOrigin, { method: 'HEAD', mode: 'no-cors' }).then(
    () => true,
    () => false,
  )

async function serverReturns() {
  let wait = FIRST_WAIT
  do {
    await pause(wait)
    wait = Math.min(2 * wait, LONGEST_WAIT)
  } while (!(await answers()))
}

/** Asks again each time the back end is back, until it has answered. A refusal is an answer. */
export async function untilAnswered<Answer>(ask: () => Promise<Answer>): Promise<Answer> {
  try {
    return await ask()
  } catch (error) {
    if (!isAxiosError(error) || error.response) throw error
    await serverReturns()
    return untilAnswered(ask)
  }
}

/** For what the back end has refused: runs when the phone comes back to a network, or the member to the app. */
export function onceReturned(run: () => void) {
  const returned = () => {
    stopNetwork()
    stopForeground()
    run()
  }
  const stopNetwork = onNetworkChange((isConnected) => isConnected && returned())
  const stopForeground = onAppForeground(returned)
}
