import type { Send } from './eventQueue'

export enum Platform {
  weapp = 'weapp',
  alipay = 'alipay',
  douyin = 'douyin',
}

export interface MiniProgramPage {
  route?: string
  options?: object
  config?: { navigationBarTitleText?: string }
}

/** What the three mini-program hosts have in common. */
interface MiniProgramHost {
  request: (options: object) => { abort: () => void }
  getSystemInfo: (options: { success: (info: object) => void }) => void
  getEnterOptionsSync: () => object
  onAppShow: (listener: () => void) => void
  onAppHide: (listener: () => void) => void
}

type PageOptions = Record<string, unknown>

/** Where each host puts itself, and the functions by which its pages are made and found. */
type Globals = Partial<Record<string, MiniProgramHost>> & {
  Page: (options: PageOptions) => void
  getCurrentPages: () => MiniProgramPage[]
}

export const globals = globalThis as unknown as Globals

const hosts = {
  [Platform.weapp]: { global: 'wx', eventPrefix: 'EI-WMP' },
  [Platform.alipay]: { global: 'my', eventPrefix: 'EI-AMP' },
  [Platform.douyin]: { global: 'tt', eventPrefix: 'EI-TMP' },
}

export const isMiniProgram = (platform: string): platform is Platform => Object.hasOwn(hosts, platform)

export function getMiniProgram(platform: Platform) {
  const { global, eventPrefix } = hosts[platform]
  const host = globals[global]
  if (!host) throw new Error(`This is no ${platform} mini program`)
  return { host, eventPrefix, showTrigger: `${global}.onAppShow` }
}

export const sendFrom =
  (host: MiniProgramHost): Send =>
  ({ url, data, fail }) => {
    let timer: ReturnType<typeof setTimeout> | undefined
    const task = host.request({ url, method: 'POST', data, fail, complete: () => clearTimeout(timer) })
    return (milliseconds) => {
      timer = setTimeout(() => task.abort(), milliseconds)
    }
  }
