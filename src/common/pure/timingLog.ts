let entries: [time: number, message: string][] = []

/** Notes when something happens; `clearLog` prints it all. */
export function collectLog(message: string) {
  entries.push([Date.now(), message])
}

export function clearLog(message: string) {
  collectLog(message)
  const start = entries[0]![0]
  for (const [time, text] of entries) console.log(`${String(time - start).padStart(5, '_')}: ${text}`)
  entries = []
}
