import { type Answer, get, type Id } from '../client'

/** A style that new members can say they like. */
export interface StyleLabel {
  id: Id
  name: string
  pictureUrl: string
}

export const getStyleLabels = (query: { subsiteId: Id }): Answer<StyleLabel[]> =>
  get('/MEMBER-CENTER/public/style_labels', query)
