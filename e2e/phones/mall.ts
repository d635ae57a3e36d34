import { prepareFreshMalls } from '../../scripts/pages/freshMalls'

// Modules that Jest has loaded stay in its memory, also the isolated ones.
const freshWorld = prepareFreshMalls()

let mall: ReturnType<ReturnType<typeof freshWorld>['createMall']>
let session: string | undefined
let underWay = 0

export const isCalling = () => underWay > 0

/** Puts a mall that nobody has touched behind the app, and gives what a member's phone remembers. */
export function renewMall() {
  const world = freshWorld()
  mall = world.createMall()
  const memories = world.memories({ member: true })
  session = memories['secure/member']?.userSession
  return memories
}

/** A session that is good with every mall that is to come. */
export const lastingSession = 'the-member'

globalThis.fetch = async (input, options) => {
  const request = new Request(input, options)
  if (new URL(request.url).hostname !== 'localhost') return Response.json({})
  if (session && request.headers.get('usersession') === lastingSession)
    request.headers.set('usersession', session)
  underWay += 1
  try {
    const answer = await mall.request(request)
    if (answer.status === 404) {
      const { message } = await answer.clone().json()
      if (String(message).startsWith('The sample mall has no')) console.error(message)
    }
    return answer
  } finally {
    underWay -= 1
  }
}
