import { requestPublicKey } from '@/store/settings'

/** Phones bring no random numbers that are good enough for this. */
async function provideRandomNumbers() {
  if (globalThis.crypto) return
  const { getRandomValues } = await import('expo-crypto')
  Object.assign(globalThis, { crypto: { getRandomValues } })
}

/** The cipher text of the parameters' JSON text: one RSA-OAEP block after the other, in base64. */
export async function encryptRequestParams(params: unknown) {
  await provideRandomNumbers()
  const { default: NodeRSA } = await import('node-rsa')
  return new NodeRSA(requestPublicKey, 'pkcs8-public-pem').encrypt(JSON.stringify(params), 'base64')
}
