import { Component, type ReactNode } from 'react'

import { captureException } from '@/services/errorReporter'

import { useComponents } from './components'
import type { PageProps, ProtocolNode } from './tree'

interface Props extends PageProps {
  tree: ProtocolNode | null | undefined
  /** What this page adds to components of the catalogue; `null` leaves the component out. */
  additions?: Record<string, object | null>
}

/** Draws a designed page from its tree, from the top down: nothing is put in above what already stands. */
export function Decoration({ tree, additions = {}, ...page }: Props) {
  const componentOf = useComponents(tree)

  function draw(node: ProtocolNode): ReactNode {
    const added = additions[node.type]
    if (added === null) return null
    const Drawn = componentOf(node.type)
    if (!Drawn) return undefined
    const { children, ...props } = node.props ?? {}
    return (
      <Block key={node.key}>
        <Drawn {...props} {...page} {...added}>
          {children && drawAll(children)}
        </Drawn>
      </Block>
    )
  }

  function drawAll(nodes: ProtocolNode[]) {
    const drawn: ReactNode[] = []
    for (const node of nodes) {
      const element = draw(node)
      if (element === undefined) break
      drawn.push(element)
    }
    return drawn
  }

  return tree ? draw(tree) : null
}

/** A component that throws goes alone: the rest of its page stands. */
class Block extends Component<{ children: ReactNode }, { failed: boolean }> {
  override state = { failed: false }

  static getDerivedStateFromError = () => ({ failed: true })

  override componentDidCatch(error: unknown) {
    captureException(error)
  }

  override render() {
    return this.state.failed ? null : this.props.children
  }
}
