import { tapWatchers } from '../device/taps'
import { sensors } from './sensors'

const collector = 'https://collector.example/sa?project=production'
const post = jest.fn<Promise<{ ok: boolean }>, [string, { body: string }]>()

interface Sent {
  type: string
  event?: string
  distinct_id: string
  original_id?: string
  properties: Record<string, unknown>
}

const sent = (call: number): Sent[] => {
  const list = new URLSearchParams(post.mock.calls[call]?.[1].body).get('data_list') ?? ''
  return JSON.parse(Buffer.from(list, 'base64').toString())
}

test('every event is sent once: what the collector did not take again, under the name that the member had then', async () => {
  jest.useFakeTimers()
  global.fetch = post as never
  sensors.registerSuperProperties({ platform_type: 'APP' })
  sensors.init({ server_url: collector })
  sensors.track('cart_add', { goods_name: '咖啡' })
  post.mockRejectedValueOnce(new Error('offline'))
  await jest.advanceTimersByTimeAsync(5000)
  expect(post).toHaveBeenCalledTimes(1)

  post.mockResolvedValue({ ok: true })
  sensors.login('7')
  sensors.logout()
  sensors.track('search')
  await jest.advanceTimersByTimeAsync(5000)
  expect(post.mock.calls[1]?.[0]).toBe(collector)
  const [start, cart, login, search] = sent(1)
  const anonymous = start?.distinct_id
  expect(start).toMatchObject({ type: 'track', event: '$AppStart' })
  expect(cart).toMatchObject({
    event: 'cart_add',
    distinct_id: anonymous,
    properties: { platform_type: 'APP', goods_name: '咖啡' },
  })
  expect(login).toMatchObject({ type: 'track_signup', distinct_id: '7', original_id: anonymous })
  expect(search).toMatchObject({ event: 'search', distinct_id: anonymous })

  await jest.advanceTimersByTimeAsync(60_000)
  expect(post).toHaveBeenCalledTimes(2)

  let arrive = (_answer: { ok: boolean }) => {}
  post.mockImplementationOnce(() => new Promise((resolve) => (arrive = resolve)))
  sensors.track('slow')
  await jest.advanceTimersByTimeAsync(5000)
  sensors.track('meanwhile')
  await jest.advanceTimersByTimeAsync(5000)
  expect(post).toHaveBeenCalledTimes(3)
  arrive({ ok: true })
  await jest.advanceTimersByTimeAsync(5000)
  expect(sent(3).map(({ event }) => event)).toEqual(['meanwhile'])
})

const tap = (control: object, distance = 0, text = '') => {
  const at = (pageY: number) =>
    ({
      nativeEvent: { pageX: 0, pageY },
      target: { textContent: text },
      _targetInst: { return: { memoizedProps: { onPress() {}, role: 'button', ...control } } },
    }) as never
  tapWatchers.onTouchStart?.(at(0))
  tapWatchers.onTouchEnd?.(at(distance))
}

test('a tap on a control is an event, a scroll is none, and the log alone is masked', async () => {
  const log = jest.spyOn(console, 'log').mockImplementation()
  sensors.init({ server_url: collector, show_log: true, mask: () => '***' })
  const clicksAfter = async (distance: number) => {
    post.mockClear()
    tap({ testID: 'check-in' }, distance)
    await jest.advanceTimersByTimeAsync(5000)
    return sent(0).filter(({ event }) => event === '$AppClick')
  }
  expect(await clicksAfter(80)).toEqual([])
  expect((await clicksAfter(2))[0]?.properties).toMatchObject({ $element_content: 'check-in' })
  expect(new Set(log.mock.calls.flat())).toEqual(new Set(['analytics', '***']))
})

test('what a control reads is neither sent nor logged', () => {
  const track = jest.spyOn(sensors, 'track')
  tap({}, 0, '浙江省杭州市 林夏 13800000001')
  tap({ 'aria-label': '浙A12345' })
  expect(track.mock.calls.length).toBeGreaterThan(1)
  expect(JSON.stringify(track.mock.calls)).not.toMatch(/林夏|1380|浙/)
})
