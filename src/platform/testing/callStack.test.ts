import { runInThisContext } from 'node:vm'

test.each(['(function open(work) { return work() })', '(work) => work()'])(
  'the preset finds the file of %s in a folder whose name has brackets',
  (code) => {
    const fileName = '/mall-app (1)/page.js'
    const call = runInThisContext(code, { filename: fileName })
    const files = call(jest.requireActual('stacktrace-js').getSync)
    expect(files).toContainEqual(expect.objectContaining({ fileName }))
  },
)
