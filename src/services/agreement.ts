import type { AgreementId } from '@/common/enums/member'

import { type Answer, get, type Id } from './client'

export interface Agreement {
  name: string
  /** Rich text. */
  content: string
}

export const getPrivacyAgreementById = (id: Id): Answer<Agreement> =>
  get('/WEB-API/public/privacy_agreements/{id}', { id })

/** The number of the version that is in force. */
export const getArticleVersionById = (id: AgreementId): Answer<Id> =>
  get('/WEB-API/public/articles/{id}/version', { id })
