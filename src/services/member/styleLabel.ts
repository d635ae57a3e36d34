import { type Answer, getList, type Id } from '../client'

/** A style that new members can say they like. */
export interface StyleLabel {
  id: Id
  name: string | null
  pictureUrl: string | null
}

export const getStyleLabels = (query: { subsiteId: Id }): Answer<StyleLabel[]> =>
  getList('/MEMBER-CENTER/public/style_labels', query)
