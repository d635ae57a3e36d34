import { Complaint } from './complaint'
import { host } from './host'
import { startProcess } from './processes'

/** Starts the server that bundles the app from its sources, and resolves to its address once it answers. */
export function startDevelopmentServer(
  port: number,
  mallUrl: string | undefined,
  tell?: (text: string) => void,
) {
  return new Promise<string>((resolve, reject) => {
    let output = ''
    let ready = false
    const environment = {
      // Under CI it would not notice changes.
      CI: undefined,
      EXPO_NO_TELEMETRY: '1',
      EXPO_OFFLINE: '1',
      // Keeps it from fetching a debugger of its own.
      EXPO_UNSTABLE_HEADLESS: '1',
      EXPO_PUBLIC_MALL_URL: mallUrl,
    }
    const server = startProcess(
      `expo start --${host === 'localhost' ? host : 'lan'} --port ${port}`,
      environment,
      (text) => {
        if (ready) return tell?.(text)
        output += text
        if (!output.includes('Logs for your project')) return
        ready = true
        resolve(`http://${host}:${port}`)
      },
    )
    server.on('close', () => {
      reject(new Complaint(`The development server did not start:\n${output}`))
      if (ready) process.exit(1)
    })
  })
}
