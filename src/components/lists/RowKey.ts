import { createContext } from 'react'

/**
 * The key of the long list's row in which a component stands. A row that scrolls away hands its views on, and a picture
 * would show there until the next one has come: it clears itself when the key changes.
 */
export const RowKey = createContext<string | undefined>(undefined)
