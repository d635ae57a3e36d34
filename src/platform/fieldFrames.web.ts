/** A browser draws a thick frame around the field that has the focus. On phones there is none. */
export function hideFieldFrames() {
  const style = document.createElement('style')
  style.textContent = 'input, textarea { outline: none }'
  document.head.append(style)
}
