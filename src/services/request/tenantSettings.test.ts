import type { InternalAxiosRequestConfig } from 'axios'

import { TENANT_SAVE } from '@/store/slices/tenant'
import { dispatch, getState } from '@/store/store'
import { getExtConfig } from '@/store/tenant'

import { get } from '../client'
import { getErrorMessage, RequestErrorCode } from './errorMessages'
import { getInitRequestOptions, initRequest } from './initRequest'

jest.mock('../../../tenant.json', () => ({
  ...jest.requireActual('../../../tenant.json'),
  header: { region: 'east' },
  locale: 'en-GB',
  miniProgramType: 2,
}))

test('the optional settings of tenant.json reach the calls, their messages and the store', async () => {
  const adapter = jest.fn(async (config: InternalAxiosRequestConfig) => ({
    data: {},
    status: 200,
    statusText: '',
    headers: {},
    config,
  }))
  initRequest({ ...getInitRequestOptions(), adapter, logoutMember: jest.fn() })
  dispatch({ type: TENANT_SAVE, payload: (await getExtConfig()).extConfig })
  await get('/orders')
  expect(adapter.mock.calls[0]![0].headers.get('region')).toBe('east')
  expect(getErrorMessage(RequestErrorCode.Expiration, 'Please log in again')).toBe('Please log in again')
  expect(getState().tenant.entity?.miniProgramType).toBe(2)
})
