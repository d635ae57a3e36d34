/** @jest-environment node */
import { generateKeyPairSync, privateDecrypt } from 'node:crypto'

import { encryptRequestParams } from './encryption'

const mockKeys = generateKeyPairSync('rsa', {
  modulusLength: 2048,
  publicKeyEncoding: { type: 'spki', format: 'pem' },
  privateKeyEncoding: { type: 'pkcs8', format: 'pem' },
})

jest.mock('@/store/settings', () => ({
  get requestPublicKey() {
    return mockKeys.publicKey.replaceAll('\n', '')
  },
}))

test('the back end can read a text that is longer than its key', async () => {
  const params = { name: '林夏'.repeat(100) }
  const cipher = Buffer.from(await encryptRequestParams(params), 'base64')
  const blocks = Array.from({ length: cipher.length / 256 }, (_, index) =>
    privateDecrypt(mockKeys.privateKey, cipher.subarray(index * 256, (index + 1) * 256)),
  )
  expect(JSON.parse(Buffer.concat(blocks).toString())).toEqual(params)
})
