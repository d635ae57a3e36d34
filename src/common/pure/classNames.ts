/** The style names of a component: `classNameProxy('drawer-up').mask` is "drawer-up__mask", `.root` the name itself. */
export const classNameProxy = (root: string) =>
  new Proxy({} as Record<string, string>, {
    get: (_, element) => (element === 'root' ? root : `${root}__${String(element)}`),
  }) as { readonly [element: string]: string }
