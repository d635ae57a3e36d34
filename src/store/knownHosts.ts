import { knownHosts, pictureStore } from './settings'

/**
 * Whether a web address leads to a host that `tenant.json` names. Not every program reads a name, "@" or "\\" before
 * the host alike, so an address with one is never known.
 */
export function isOnKnownHost(address: string) {
  const [, host = ''] = /^https?:\/\/([\w.-]+(?::\d+)?)(?:[/?#]|$)/i.exec(address) ?? []
  return knownHosts.includes(host.toLowerCase())
}

/** The store may be a folder on a host that others use too: no ".." leads out of it, nor what browsers read as one. */
const isInPictureStore = (address: string) =>
  address.startsWith(`${pictureStore}/`) && !/(\.|%2e){2}|[\\\s]/i.test(address)

/** Whether a picture may show of which only a link from outside tells. */
export const isKnownPicture = (address: string) => isOnKnownHost(address) || isInPictureStore(address)
