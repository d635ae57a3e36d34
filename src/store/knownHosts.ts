import { knownHosts } from './settings'

/**
 * Whether a web address leads to a host that `tenant.json` names. Not every program reads a name, "@" or "\\" before
 * the host alike, so an address with one is never known.
 */
export function isOnKnownHost(address: string) {
  const [, host = ''] = /^https?:\/\/([\w.-]+(?::\d+)?)(?:[/?#]|$)/i.exec(address) ?? []
  return knownHosts.includes(host.toLowerCase())
}
