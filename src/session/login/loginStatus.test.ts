jest.mock('./loginPage', () => ({ navigateToLoginByTenant: jest.fn() }))
jest.useFakeTimers()

/** The app as it is before anybody knows whether a member is logged in. */
function restart() {
  jest.resetModules()
  const { eventCenter: events } = jest.requireActual<typeof import('@/platform/events')>('@/platform/events')
  const { navigateToLoginByTenant } = jest.requireMock<{ navigateToLoginByTenant: jest.Mock }>('./loginPage')
  navigateToLoginByTenant.mockClear()
  const status = jest.requireActual<typeof import('./loginStatus')>('./loginStatus')
  return { ...status, events, openLoginPage: navigateToLoginByTenant }
}

test('an action that needs a login waits for the start, then for the login, and runs once', () => {
  const { doneAfterLogin, changeLoginStatus, openLoginPage } = restart()
  const [replaced, action] = [jest.fn(), jest.fn()]
  doneAfterLogin(replaced)
  doneAfterLogin(action)
  expect(openLoginPage).not.toHaveBeenCalled()
  changeLoginStatus(false)
  expect(openLoginPage).toHaveBeenCalledTimes(1)
  changeLoginStatus(true)
  changeLoginStatus(true)
  expect(action).toHaveBeenCalledTimes(1)
  expect(replaced).not.toHaveBeenCalled()
})

test('what waits for the start runs once; what is for every login runs at each', () => {
  const { addLoginCallback, deleteLoginCallback, doneAfterMemberInit, changeLoginStatus } = restart()
  const [first, each] = [jest.fn(), jest.fn()]
  doneAfterMemberInit(first)
  addLoginCallback(each)
  addLoginCallback(each)
  changeLoginStatus(true)
  changeLoginStatus(false)
  changeLoginStatus(true)
  expect(first).toHaveBeenCalledTimes(1)
  expect(each).toHaveBeenCalledTimes(2)
  deleteLoginCallback(each)
  changeLoginStatus(true)
  expect(each).toHaveBeenCalledTimes(2)
})

test('an action that throws stops neither the login nor the next one', () => {
  jest.spyOn(console, 'warn').mockImplementation()
  const { addLoginCallback, changeLoginStatus, isMemberLogin } = restart()
  const next = jest.fn()
  addLoginCallback(() => {
    throw new Error('broken')
  })
  addLoginCallback(next)
  changeLoginStatus(true)
  expect(isMemberLogin()).toBe(true)
  expect(next).toHaveBeenCalled()
})

describe('a visitor who was sent to log in', () => {
  const page = { router: { onShow: 'page/1/show' } }

  function send() {
    const app = restart()
    const [action, failed] = [jest.fn(), jest.fn()]
    app.changeLoginStatus(false)
    app.doneAfterLogin(action, failed, page)
    app.events.trigger(page.router.onShow)
    jest.runAllTimers()
    const comeBack = () => {
      app.events.trigger(page.router.onShow)
      jest.runAllTimers()
    }
    return { ...app, action, failed, comeBack }
  }

  test('and comes back without a login gives up the action', () => {
    const { action, failed, comeBack, changeLoginStatus } = send()
    expect(failed).not.toHaveBeenCalled()
    comeBack()
    comeBack()
    expect(failed).toHaveBeenCalledTimes(1)
    changeLoginStatus(true)
    expect(action).not.toHaveBeenCalled()
  })

  test('and comes back logged in has had the action', () => {
    const { action, failed, comeBack, changeLoginStatus } = send()
    changeLoginStatus(true)
    comeBack()
    expect(action).toHaveBeenCalledTimes(1)
    expect(failed).not.toHaveBeenCalled()
  })
})
