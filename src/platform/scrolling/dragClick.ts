/** A browser makes a click of the end of a mouse drag. It belongs to the drag: what lies under the mouse was not tapped. */
export function swallowDragClick() {
  const swallow = (click: MouseEvent) => click.stopPropagation()
  window.addEventListener('click', swallow, { capture: true, once: true })
  setTimeout(() => window.removeEventListener('click', swallow, { capture: true }))
}
