import { block, pageDocument } from './designer/document'
import { tabBar } from './tabBar'

/** The mall's own page and a topic, under one switch. */
export const aggregationPage = () =>
  pageDocument({
    tabBar,
    blocks: [
      block('aggregation', {
        entities: [
          { title: '西湖店', pageType: { params: { target: 'storePage' } }, subsite: { id: 1 } },
          { title: '滨江店', pageType: { params: { target: 'topic', id: 104 } }, subsite: { id: 2 } },
        ],
        style: { backgroundColor: '#007046' },
        title: { style: { color: '#ffffff' } },
      }),
    ],
  })
