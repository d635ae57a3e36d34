import { fireEvent, render } from '@testing-library/react-native'
import { Linking } from 'react-native'

import { WebPage } from './webView'

// The package as it is, for either phone, down to what it tells the system of each address.
let mockSystem = ''
const mockDecide = jest.fn()
jest.mock('react-native-webview/lib/NativeRNCWebViewModule', () => ({
  __esModule: true,
  default: { shouldStartLoadWithLockIdentifier: (loads: boolean) => mockDecide(loads) },
}))
jest.mock('react-native-webview', () => ({
  WebView(props: object) {
    const { default: Actual } = jest.requireActual(`react-native-webview/lib/WebView.${mockSystem}`)
    return <Actual {...props} />
  },
}))

describe.each(['ios', 'android'])('in a web page on %s', (system) => {
  beforeEach(() => {
    mockSystem = system
    jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(false)
  })

  function openPage() {
    const { UNSAFE_root } = render(<WebPage address="https://partner.example" />)
    return () => UNSAFE_root.findAll(({ type }) => String(type) === 'RNCWebView')[0]!
  }

  test.each([
    ['https://other.example/a', true, false],
    ['weixin://wap/pay?prepayid=1', false, true],
    ['tel:4008001234', false, true],
    ['alipays://platformapi/startapp', false, true],
    ['geo:30.2,120.1', false, true],
    ['javascript:alert(1)', false, false],
    ['file:///data/secret', false, false],
    ['intent://pay#Intent;scheme=bank;end', false, false],
  ])('%s loads: %s, goes to another app: %s', (url, loads, leaves) => {
    const open = jest.spyOn(Linking, 'openURL').mockClear().mockResolvedValue(true)
    fireEvent(openPage()(), 'shouldStartLoadWithRequest', { nativeEvent: { url, lockIdentifier: 1 } })
    expect(mockDecide).toHaveBeenLastCalledWith(loads)
    expect(open.mock.calls).toEqual(leaves ? [[url]] : [])
  })

  test('a page that the system has ended is drawn anew', () => {
    const page = openPage()
    const before = page()
    fireEvent(before, system === 'ios' ? 'contentProcessDidTerminate' : 'renderProcessGone', {
      nativeEvent: {},
    })
    expect(page() === before).toBe(false)
  })
})
