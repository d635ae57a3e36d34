export interface Stretch {
  text: string
  isMarked: boolean
}

/** Every letter that was typed stands out, wherever it is. */
export const markLetters = (name: string, typed: string): Stretch[] =>
  Array.from(name, (text) => ({ text, isMarked: typed.includes(text) }))

/** The whole typed text stands out wherever it occurs, whatever the case, and reads as it was typed. */
export function markWord(name: string, typed: string): Stretch[] {
  if (!typed) return [{ text: name, isMarked: false }]
  const word = new RegExp(typed.replace(/[\\^$.*+?()[\]{}|]/g, '\\$&'), 'i')
  return name
    .split(word)
    .flatMap((text) => [
      { text: typed, isMarked: true },
      { text, isMarked: false },
    ])
    .slice(1)
    .filter(({ text }) => text !== '')
}
