import { type Answer, get, type Id, post } from '../client'

/** What the mall gives the member once a year. */
export const getAnnualWelfare = (): Answer => get('/NUBRA-MEMBER/front/point_accounts/mine/annual_welfare')

export const receiveBalance = (): Answer => post('/NUBRA-MEMBER/front/point_accounts/mine/annual_welfare')

export const getAnnualWelfareDetail = (id: Id): Answer => get('/WEB-API/front/articles/{id}', { id })
