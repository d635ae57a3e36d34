// A browser on a busy machine can miss a moment. What is really broken fails twice, and the first failure is told as well.
jest.retryTimes(1, { logErrorsBeforeRetry: true })
