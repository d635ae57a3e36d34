/** Gives a "#rgb" or "#rrggbb" colour an opacity; any other text comes back as it is. */
export function hexToRgba(color: string, alpha = 1) {
  const digits = /^#([\da-f]{3}|[\da-f]{6})$/i.exec(color)?.[1]
  if (!digits) return color
  const channels = digits.length === 3 ? [...digits].map((digit) => digit + digit) : digits.match(/../g)!
  return `rgba(${channels.map((channel) => parseInt(channel, 16)).join(', ')}, ${alpha})`
}
