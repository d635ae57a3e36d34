import { MemberError } from '../MemberError'
import { limitTime } from '../timeLimit'
import { asFormFile } from './files'

/** The `errCode` when the upload has taken too long. The error's `message` is for the member. */
export const UPLOAD_TIMED_OUT = 'timeout'

/** Posts a file to a host that is not the mall's, as a form with the file last. Gives the answer's status. */
export async function postFile(
  address: string,
  fields: Record<string, string>,
  path: string,
  timeout: number,
) {
  const form = new FormData()
  for (const [name, value] of Object.entries(fields)) form.append(name, value)
  form.append('file', await asFormFile(path))
  return new Promise<number>((resolve, reject) => {
    const request = new XMLHttpRequest()
    const limit = limitTime(timeout, () => request.abort())
    request.open('POST', address)
    request.timeout = limit.ofSystem
    request.addEventListener('load', () => resolve(request.status))
    for (const failure of ['error', 'abort', 'timeout'])
      request.addEventListener(failure, () =>
        reject(
          limit.isOver()
            ? Object.assign(new MemberError('上传超时，请检查网络后重试'), { errCode: UPLOAD_TIMED_OUT })
            : new Error(`The upload has ended with "${failure}"`),
        ),
      )
    request.addEventListener('loadend', limit.clear)
    request.send(form)
  })
}
