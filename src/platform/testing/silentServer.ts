import { DeviceEventEmitter } from 'react-native'

/**
 * From now on no request is answered, and each ends as on Android: at the limit that the phone was given, and with
 * nothing that tells it from a missing network.
 */
export function silenceServer() {
  const { default: networking } = jest.requireActual('react-native/Libraries/Network/RCTNetworking')
  globalThis.XMLHttpRequest = jest.requireActual('react-native/Libraries/Network/XMLHttpRequest').default
  let id = 0
  jest.spyOn(networking, 'abortRequest').mockImplementation()
  jest.spyOn(networking, 'sendRequest').mockImplementation((...request) => {
    const [limit, tellId] = request.slice(7) as [number, (id: number) => void]
    const ownId = ++id
    tellId(ownId)
    setTimeout(() => DeviceEventEmitter.emit('didCompleteNetworkResponse', [ownId, 'timeout', false]), limit)
  })
}
