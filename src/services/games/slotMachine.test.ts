import { TENANT_SAVE, type Tenant } from '@/store/slices/tenant'
import { dispatch } from '@/store/store'

import { backEndAnswers } from '../testing/backEnd'
import { getDrawDetail, getSlotMachineMine } from './slotMachine'

const machineOf = (activityRewards?: object[]) => ({ activityVo: { rewardConfig: { activityRewards } } })

test.each([
  [
    machineOf([
      { assetRewards: [{ sequence: 1 }] },
      {},
      { assetRewards: [{ sequence: 5 }, { sequence: 3 }] },
    ]),
    [5, 3, 1],
  ],
  [machineOf([{ assetRewards: null }]), []],
  [machineOf(), []],
  [{}, []],
])('all rewards of a machine stand in one list, the highest first', async (machine, sequences) => {
  backEndAnswers(machine)
  const { data } = await getDrawDetail(1)
  expect(data.rewards.map(({ sequence }) => sequence)).toEqual(sequences)
})

test('a mall without the slot machine is not asked for its coupons', async () => {
  const open = (...registeredModules: string[]) =>
    dispatch({ type: TENANT_SAVE, payload: { registeredModules } as Partial<Tenant> as Tenant })
  const coupons = [{ id: 1 }]
  const calls = backEndAnswers({ result: coupons })
  open('content')
  expect(await getSlotMachineMine()).toEqual({ data: [] })
  expect(calls).toEqual([])
  open('slot-machine')
  expect(await getSlotMachineMine()).toEqual({ data: coupons })
})
