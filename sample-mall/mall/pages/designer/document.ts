import type { Blocks } from './blocks'

/** A destination as the page designer saves it. */
export interface Operator {
  type: 'navigate' | 'popup' | 'switch-subsite' | 'open-app' | 'go-back' | 'go-back-home' | 'none'
  params: { target: string; [name: string]: unknown }
}

export const link = (target: string, params: Record<string, unknown> = {}): Operator => ({
  type: 'navigate',
  params: { target, ...params },
})

export const popup = (target: string, params: Record<string, unknown> = {}): Operator => ({
  type: 'popup',
  params: { target, ...params },
})

export const nowhere: Operator = { type: 'none', params: { target: 'none' } }

export interface Block {
  $$typeof: 'vorlin-element'
  type: string
  key: string
  props: object
}

/** A component of a decorated page; `blocks.ts` lists what each type is configured with. */
export const block = <Type extends keyof Blocks>(type: Type, props: Blocks[Type]): Block => ({
  $$typeof: 'vorlin-element',
  type,
  key: type,
  props,
})

interface PageDesign {
  blocks: Block[]
  /** Further settings of the page's root, for example its floating buttons. */
  root?: object
  background?: string
  backgroundImage?: string
  navigationBar?: object
  share?: object
  tabBar?: Block
}

/** The document of a decorated page, as the page designer saves it. */
export const pageDocument = ({
  blocks,
  root,
  background = '#f6f6f6',
  backgroundImage = '',
  navigationBar = {},
  share = {},
  tabBar,
}: PageDesign) => ({
  version: '1.0.9',
  headers: {},
  body: {
    navigationBar,
    share,
    tree: {
      $$typeof: 'vorlin-component',
      type: 'root',
      key: 'root',
      props: {
        style: { backgroundColor: background, backgroundImage },
        showToTopButton: false,
        showContactButton: false,
        ...root,
        children: blocks.map((entry, index) => ({ ...entry, key: `${entry.type}-${index + 1}` })),
      },
    },
    tabBar,
  },
})

export type PageDocument = ReturnType<typeof pageDocument>
