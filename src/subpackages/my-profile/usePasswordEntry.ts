import { useEffect, useState } from 'react'

import { useAction } from '@/components/hooks/useAction'
import { showDialog } from '@/platform/overlays/dialog'
import { showLoadingWhile } from '@/platform/overlays/loading'

export const PASSWORD_LENGTH = 6

/** Milliseconds that the newest digit can be read. */
const READABLE = 1000

interface Options {
  /** Turns a password down, and tells the member why. */
  refuses?: (password: string) => boolean
  /** Gives what leaves the page; nothing when the password was not saved, and the member has to begin anew. */
  save: (password: string) => Promise<(() => unknown) | undefined>
}

/** A new password of six digits, typed twice. The second time saves it. */
export function usePasswordEntry({ refuses, save }: Options) {
  const [value, setValue] = useState('')
  /** What was typed the first time. */
  const [password, setPassword] = useState<string>()
  const [isNewestReadable, setNewestReadable] = useState(false)

  useEffect(() => {
    if (!isNewestReadable) return
    const timer = setTimeout(() => setNewestReadable(false), READABLE)
    return () => clearTimeout(timer)
  }, [isNewestReadable, value])

  function begin(first?: string) {
    setPassword(first)
    setValue('')
  }

  const saving = useAction(async (typed: string) => {
    const leave = await showLoadingWhile({ title: '保存中' }, () => save(typed))
    if (!leave) begin()
    return leave
  })

  async function finish(typed: string) {
    if (refuses?.(typed)) begin()
    else if (password === undefined) begin(typed)
    else if (typed === password) await saving.run(typed)
    else {
      await showDialog({
        content: '两次密码输入不一致，请重新设置密码',
        showCancel: false,
        confirmText: '重新输入',
      })
      begin()
    }
  }

  function onChange(typed: string) {
    if (saving.running || /\D/.test(typed)) return
    setNewestReadable(typed.length > value.length)
    setValue(typed)
    if (typed.length === PASSWORD_LENGTH) void finish(typed)
  }

  const boxes = Array.from({ length: PASSWORD_LENGTH }, (_, index) => {
    if (index >= value.length) return ''
    return isNewestReadable && index === value.length - 1 ? value[index] : '*'
  })
  return { value, boxes, isRepeating: password !== undefined, onChange }
}
