import { getState } from '@/store/store'

import { type Answer, get } from '../client'

/** How the other systems of the group know the current mall. */
export const getMapping = async (): Promise<unknown> => {
  const id = getState().subsite.entity?.id ?? ''
  return (await get('/WEB-API/front/subsites/subsite_mapping/{id}', { id })).data
}

export const getSubsiteMoor = (): Answer => get('/WEB-API/front/subsites/subsite_moor')
