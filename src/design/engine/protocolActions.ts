import { PROTOCOL_SAVE, type ProtocolNode } from '@/store/slices/protocol'
import type { Action, Deferred } from '@/store/store'

/** Keeps a page's tree where the components on the page can read it; `null` empties the entry. */
export const saveTree = (path: string, tree: ProtocolNode | null): Action => ({
  type: PROTOCOL_SAVE,
  payload: { [path]: tree },
})

/** Puts a new tree in the place of the one that is kept, with other nodes under its root; undefined leaves it. */
const changeChildren =
  (path: string, change: (children: ProtocolNode[]) => ProtocolNode[] | undefined): Deferred =>
  (dispatch, getState) => {
    const tree = getState().protocol.entity[path]
    const children = tree && change(tree.props?.children ?? [])
    if (children) dispatch(saveTree(path, { ...tree, props: { ...tree.props, children } }))
  }

export const appendElement = (path: string, node: ProtocolNode) =>
  changeChildren(path, (children) => [...children, node])

export const removeElement = (path: string, key: string) =>
  changeChildren(path, (children) => children.filter((child) => child.key !== key))

/** Lays the properties over those of the first node with the key. */
export const updateElement = (path: string, key: string, props: object) =>
  changeChildren(path, (children) => {
    const found = children.find((child) => child.key === key)
    return (
      found &&
      children.map((child) => (child === found ? { ...child, props: { ...child.props, ...props } } : child))
    )
  })
