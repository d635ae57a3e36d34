import type { ReactNode } from 'react'

interface Props {
  /** What kind of link the entry follows. */
  type?: string
  children?: ReactNode
}

/** Stands around every entry that may lead to customer service. On phones the entry's own tap handler does that. */
export const CustomerServiceWrapper = ({ children }: Props) => children
