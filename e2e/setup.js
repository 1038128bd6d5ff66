// A browser without a graphics card can be late on a busy machine. The first failure stays in the log.
jest.retryTimes(1, { logErrorsBeforeRetry: true });
