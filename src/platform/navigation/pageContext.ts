import { createContext, use } from 'react'

import type { PageInstance } from './pageStack'

export const PageContext = createContext<PageInstance | null>(null)

export const useOptionalPageInstance = () => use(PageContext)
