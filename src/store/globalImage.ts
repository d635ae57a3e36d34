import { getImageUrlByGlobal } from './theme'

const fileOf = (name: string) =>
  name.replace(/_/g, '/').replace(/[A-Z](?=[^/]*$)/g, (letter) => `-${letter.toLowerCase()}`)

/** The shared pictures by name: `globalImage.content_hash` is "content/hash.png", `.slotMachineGift` "slot-machine-gift.png". */
export const globalImage = new Proxy({} as { readonly [name: string]: string }, {
  get: (_, name) => getImageUrlByGlobal(`${fileOf(String(name))}.png`),
  set: () => false,
})
