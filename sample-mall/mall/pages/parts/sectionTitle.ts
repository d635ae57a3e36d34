import { block, nowhere, type Operator } from '../designer/document'

/** The line above a part of a page. */
export const sectionTitle = (content: string, operator?: Operator) =>
  block('text', {
    content,
    style: { paddingTop: 36, paddingBottom: 20, color: '#333333', fontSize: 34, fontWeight: 'bold' },
    more: { enabled: !!operator, content: '更多', operator: operator ?? nowhere },
  })
