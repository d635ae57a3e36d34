import { MemberError } from '../MemberError'

/** Puts a text on the system's clipboard. */
export async function setClipboard(text: string) {
  const { setStringAsync } = await import('expo-clipboard')
  if (!(await setStringAsync(text))) throw new MemberError('复制失败')
}
