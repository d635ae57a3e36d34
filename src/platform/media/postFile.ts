import { asFormFile } from './files'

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
    request.open('POST', address)
    request.timeout = timeout
    request.addEventListener('load', () => resolve(request.status))
    for (const failure of ['error', 'timeout', 'abort'])
      request.addEventListener(failure, () => reject(new Error(`The upload has ended with "${failure}"`)))
    request.send(form)
  })
}
