import type { AgreementId } from '@/common/enums/member'

import { type Answer, get, type Id } from '../client'
import { type ContentStructure, getStructuresById } from '../mall/structure'

export interface Agreement {
  name: string | null
  /** Rich text. */
  content: string | null
}

export const getPrivacyAgreementById = (id: Id): Answer<Agreement | null> =>
  get('/WEB-API/public/privacy_agreements/{id}', { id })

/** The number of the version that is in force. */
export const getArticleVersionById = (id: AgreementId): Answer<Id> =>
  get('/WEB-API/public/articles/{id}/version', { id })

/** The structure that holds them all. */
export const AGREEMENTS = 20003

/** The texts of all agreements; the ids of the children are those of `AgreementId`. */
export const getAgreements = (): Answer<ContentStructure> => getStructuresById(AGREEMENTS)
