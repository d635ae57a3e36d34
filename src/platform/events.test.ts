import { EventChannel } from './events'
import { onFailure } from './failures'

test('listeners are told in order, over the list as it was, and a broken one stops nobody', () => {
  const channel = new EventChannel()
  const told: string[] = []
  const report = jest.fn()
  onFailure(report)

  const second = () => told.push('second')
  channel.on('event', (payload) => {
    told.push(`first ${payload}`)
    channel.off('event', second)
    channel.on('event', () => told.push('late'))
    throw new Error('broken')
  })
  channel.on('event', second)
  channel.once('event', () => told.push('once'))

  channel.trigger('event', 1)
  expect(told).toEqual(['first 1', 'second', 'once'])
  expect(report).toHaveBeenCalledWith(new Error('broken'))
  channel.trigger('event', 2)
  expect(told.slice(3)).toEqual(['first 2', 'late'])
})

test('a listener for once can leave before its time', () => {
  const channel = new EventChannel()
  const listener = jest.fn()
  channel.once('event', listener)
  channel.off('event', listener)
  channel.trigger('event')
  expect(listener).not.toHaveBeenCalled()
})
