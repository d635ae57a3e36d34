import { brindlecask, ERROR_EVENT } from './brindlecask'
import { FieldsType } from './eventQueue'

jest.useFakeTimers({ now: 1000 })

interface Sent {
  url: string
  data: { events: { name: string; trigger: string; data: object; context: object }[] }
  fail: () => void
}

const listeners: Record<string, () => void> = {}
const sent: Sent[] = []
const abort = jest.fn()
const pages: object[] = []
let openPage: Record<string, () => void> = {}

Object.assign(globalThis, {
  wx: {
    request: (request: Sent) => {
      sent.push(request)
      return { abort }
    },
    getSystemInfo: ({ success }: { success: (info: object) => void }) => success({ model: 'phone' }),
    getEnterOptionsSync: () => ({ scene: 1001 }),
    onAppShow: (listener: () => void) => (listeners.show = listener),
    onAppHide: (listener: () => void) => (listeners.hide = listener),
  },
  Page: (options: typeof openPage) => (openPage = options),
  getCurrentPages: () => pages,
})

const required = { sysId: 'nubra', url: 'https://collector.example' }
const error = jest.spyOn(console, 'error').mockImplementation()
const warn = jest.spyOn(console, 'warn').mockImplementation()

test('a phone app is told that it is not supported, and sends nothing', () => {
  const tracker = brindlecask('android')
  tracker.track({ name: 'EC-LOGIN-RESULT', trigger: 'onLogin', data: {} })
  tracker.start()
  jest.advanceTimersByTime(60000)
  expect(warn.mock.calls.map(([message]) => message)).toEqual(
    Array(2).fill('wx | alipay | tt --- Not Support'),
  )
  expect(sent).toHaveLength(0)
})

test('a mini program tells of its launch, its pages and what it was given, in one request each six seconds', () => {
  const tracker = brindlecask('weapp')
  tracker.start()
  expect(error).toHaveBeenCalledWith('请使用 setRequiredFields 设置必传项 !')
  tracker.setRequiredFields(required)
  tracker.setFields({ appName: '澜枫' }, FieldsType.AppInfo)
  tracker.start()

  listeners.show!()
  const onShow = jest.fn()
  ;(globalThis as unknown as { Page: (options: object) => void }).Page({ onShow })
  pages.push({ route: 'pages/home', options: { id: 7 }, config: { navigationBarTitleText: '首页' } })
  openPage.onShow!()
  jest.advanceTimersByTime(500)
  openPage.onHide!()
  tracker.track({ name: 'EC-LOGIN-RESULT', trigger: 'onLogin', data: { isSuccess: true } })
  jest.advanceTimersByTime(5500)

  expect(onShow).toHaveBeenCalled()
  expect(sent).toHaveLength(1)
  expect(sent[0]).toMatchObject({
    url: required.url,
    data: {
      sysId: 'nubra',
      clientType: 'weapp',
      systemInfo: { model: 'phone' },
      appInfo: { appName: '澜枫' },
      events: [
        { name: 'EI-WMP-LAUNCH', trigger: 'wx.onAppShow' },
        { name: 'EI-WMP-PAGELEAVE', trigger: 'page.onHide', data: { pageSeq: 1, pageStayDuration: 500 } },
        {
          name: 'EC-LOGIN-RESULT',
          context: { page: { title: '首页', path: 'pages/home', params: { id: 7 }, prevPath: '' } },
        },
      ],
    },
  })

  jest.advanceTimersByTime(8000)
  expect(abort).toHaveBeenCalledTimes(1)
  sent[0]!.fail()
  jest.advanceTimersByTime(6000)
  expect(sent[1]!.data.events).toHaveLength(3)
  tracker.stop()
})

test('an instance for errors adds no events of its own', () => {
  sent.length = 0
  const tracker = brindlecask('weapp', ERROR_EVENT)
  tracker.setRequiredFields(required)
  tracker.start()
  listeners.hide!()
  listeners.show!()
  jest.advanceTimersByTime(6000)
  expect(sent).toHaveLength(0)
  tracker.stop()
})
