import { Events } from '@/app/store/events'
import {
  FLOATING_ACTION_BUTTON_SAVE,
  type FloatingActionButton,
} from '@/app/store/slices/floatingActionButton'
import type { Deferred } from '@/app/store/store'
import { eventCenter } from '@/platform/events'
import { type Answer, get } from '@/services/client'

export const getPublicFloatingActionButton = (): Answer<FloatingActionButton[]> =>
  get('/WEB-API/public/floating_action_button')

export const initFloatingActionButton = (): Deferred<Promise<void>> => async (dispatch) => {
  const { data } = await getPublicFloatingActionButton()
  dispatch({ type: FLOATING_ACTION_BUTTON_SAVE, payload: data })
  eventCenter.trigger(Events.FloatingActionButtonChange)
}
