import { showDialog } from './dialog'

/** Few computers can dial: the member sees the number, and a browser that can is asked to. */
export async function callPhone(phoneNumber: string) {
  const number = phoneNumber.replace(/[^\d+*#,;]/g, '')
  if (!number) throw new Error('电话号码无效')
  const { confirm } = await showDialog({ title: phoneNumber, confirmText: '呼叫' })
  if (confirm) window.location.href = `tel:${encodeURIComponent(number)}`
}
