import { readCampaignQuery } from './useCampaignQuery'

test('a scene takes the place of the plain values, under their whole names', () => {
  expect(readCampaignQuery({ id: '1', isOpenAudio: 'true', scene: 'id=12&u=34&s=5&sc=AB' })).toEqual({
    id: '12',
    helpMemberId: '34',
    subsiteId: '5',
    shareCode: 'AB',
  })
})
