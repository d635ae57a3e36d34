import { useRef, useState } from 'react'
import { Text } from 'react-native'

import { calcRemainingTime } from '@/common/pure/durations'
import { sleep } from '@/common/pure/promises'
import { useAction } from '@/components/hooks/useAction'
import { useDeadline } from '@/components/hooks/useDeadline'
import { useLoad } from '@/components/hooks/useLoad'
import { useThrottled } from '@/components/hooks/useThrottled'
import { ThemeButton } from '@/components/inputs/ThemeButton'
import { createLook } from '@/components/look'
import { LoadFailure } from '@/components/states/LoadFailure'
import { appRouter } from '@/platform/navigation/appRouter'
import { usePageEvents, usePageInstance } from '@/platform/navigation/PageHost'
import { pageUrl } from '@/platform/navigation/url'
import { usePageQuery } from '@/platform/navigation/usePageQuery'

import { Sample, Section } from './Section'

/** The hooks that pages are built on. */
export const Mechanisms = () => (
  <Section title="页面机制">
    <FailingLoad />
    <SlowAction />
    <Throttled />
    <Deadline />
    <Address />
    <Shows />
  </Section>
)

function Example({
  title,
  action,
  onPress,
  result,
}: Record<'title' | 'action' | 'result', string> & { onPress: () => void }) {
  const look = useLook()
  return (
    <Sample title={title}>
      <ThemeButton style={look.button} onPress={onPress}>
        {action}
      </ThemeButton>
      <Text style={look.result}>{result}</Text>
    </Sample>
  )
}

function FailingLoad() {
  const look = useLook()
  const [round, setRound] = useState(0)
  const failedRound = useRef(0)
  async function load() {
    await sleep(300)
    if (failedRound.current === round) return '营业时间 10:00–22:00'
    failedRound.current = round
    throw new Error('The network is down')
  }
  const hours = useLoad(load, [round], () => undefined)
  if (hours.failed) return <LoadFailure error={hours.error} onRetry={hours.reload} style={look.failure} />
  return (
    <Example
      title="加载：失败后可以重试"
      action="模拟断网"
      onPress={() => setRound(round + 1)}
      result={hours.data ?? '读取中'}
    />
  )
}

function SlowAction() {
  const [sent, setSent] = useState(0)
  const claim = useAction(async () => {
    setSent((count) => count + 1)
    await sleep(2000)
  })
  const result = `已发出 ${sent} 个请求${claim.running ? '，等待回应' : ''}`
  return <Example title="操作：连点只发一次" action="慢速请求" onPress={claim.run} result={result} />
}

function Throttled() {
  const [count, setCount] = useState(0)
  const add = useThrottled(() => setCount(count + 1), 1000)
  return <Example title="节流：每秒至多一次" action="加一" onPress={add} result={`计数 ${count}`} />
}

function Deadline() {
  const [end, setEnd] = useState<number>()
  const [isOver, setOver] = useState(false)
  const { minute, second } = calcRemainingTime(useDeadline(end, () => setOver(true)))
  function start() {
    setOver(false)
    setEnd(Date.now() + 10_000)
  }
  const result = isOver ? '时间到' : `${minute}:${second}`
  return <Example title="倒计时：离开页面也会到点" action="计时十秒" onPress={start} result={result} />
}

function Address() {
  const { path } = usePageInstance()
  const { text } = usePageQuery()
  const open = () => appRouter.navigateTo({ url: pageUrl(path, { text: 'H&M 100% 专场#1' }) })
  return <Example title="地址：文字原样送达" action="带参打开" onPress={open} result={text ?? '没有参数'} />
}

function Shows() {
  const look = useLook()
  const [shows, setShows] = useState(0)
  usePageEvents({ show: () => setShows((count) => count + 1) })
  return (
    <Sample title="页面事件">
      <Text style={look.result}>本页已显示 {shows} 次</Text>
    </Sample>
  )
}

const useLook = createLook({
  button: { width: 200, height: 72 },
  result: { flexShrink: 1, fontSize: 28, color: '#333' },
  failure: { paddingVertical: 32 },
})
