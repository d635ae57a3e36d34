import { spawn } from 'node:child_process'

/** Runs a command line with the project's own programs on its path, and keeps what it says. */
export function runQuietly(commandLine: string, environment: Record<string, string> = {}) {
  return new Promise<{ failed: boolean; output: string }>((resolve) => {
    const child = spawn(commandLine, {
      shell: true,
      stdio: ['ignore', 'pipe', 'pipe'],
      env: { ...process.env, ...environment },
    })
    let output = ''
    const keep = (text: Buffer) => void (output += text.toString())
    child.stdout.on('data', keep)
    child.stderr.on('data', keep)
    child.on('close', (code) => resolve({ failed: code !== 0, output }))
  })
}
