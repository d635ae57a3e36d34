import type { PopUpAd } from '@/services/mall/popUpAd'

import { pictureOf } from '../pictures/addresses'
import { type Domain, onTheWire, subsiteIdOf, type Told } from '../wire'

/** Once a day, and not in the mall that a newcomer sees first. */
const teaParty: Told<PopUpAd> = {
  id: 1,
  type: 'PICTURE',
  status: 'ENABLED',
  config: 'dayThreeTime',
  second: 1,
  targetShowPage: ['storePage'],
  pictures: [
    {
      url: pictureOf('poster', {
        title: '姑苏茶会',
        line: '周末午后 园里喝一盏春茶',
        things: '🍵',
        room: 'mist',
        width: 580,
        height: 720,
        radius: 40,
      }),
      link: { linkType: 'topic', linkParams: { id: 102 } },
    },
  ],
}

export const popUpAd: Domain = (mall) => {
  mall.get('/WEB-API/front/pop_up_ads', (context) =>
    context.json(
      onTheWire(context.req.query('scope') === 'SUBSITE' && subsiteIdOf(context) === 3 ? [teaParty] : []),
    ),
  )
}
