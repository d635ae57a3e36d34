const { default: TestRunner } = require('jest-runner')

const isFailed = ({ status }) => status === 'failed'

/** The second try's result, in which a journey also counts as passed if it passed the first time. */
function bestOf(first, second) {
  if (second.testExecError || first.testResults.length !== second.testResults.length) return first
  const testResults = second.testResults.map((result, index) => {
    const before = first.testResults[index]
    if (isFailed(result)) return before
    // Jest tells these in its output, and `npm test` by name.
    return isFailed(before) ? { ...result, retryReasons: before.failureMessages } : result
  })
  const numFailingTests = testResults.filter(isFailed).length
  return {
    ...second,
    testResults,
    numFailingTests,
    numPassingTests: testResults.filter(({ status }) => status === 'passed').length,
    failureMessage: numFailingTests ? first.failureMessage : null,
  }
}

/**
 * A browser on a busy machine can miss a moment: what is really broken fails twice. The second try takes the whole
 * file, since only a file that is loaded anew has an untouched mall, and its journeys may build on each other.
 */
module.exports = class RetryingRunner {
  constructor(globalConfig, context) {
    this.createRunner = () => new TestRunner(globalConfig, context)
  }

  async runTests(files, watcher, onStart, onResult, onFailure, options) {
    const runOnce = async (someFiles, onEnd) => {
      const runner = this.createRunner()
      runner.on('test-file-start', ([file]) => onStart(file))
      runner.on('test-file-failure', ([file, error]) => onFailure(file, error))
      runner.on('test-file-success', ([file, result]) => onEnd(file, result))
      await runner.runTests(someFiles, watcher, options)
    }

    const failures = new Map()
    await runOnce(files, async (file, result) => {
      if (!result.testResults.some(isFailed)) return onResult(file, result)
      console.error(`FIRST TRY FAILED ${file.path}\n${result.failureMessage}`)
      failures.set(file, result)
    })
    if (failures.size) {
      await runOnce([...failures.keys()], (file, result) =>
        onResult(file, bestOf(failures.get(file), result)),
      )
    }
  }
}
