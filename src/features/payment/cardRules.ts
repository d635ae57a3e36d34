import { getStructuresById } from '@/services/mall/structure'

const RULES_ID = 2022071

/** What a stored-value card can pay for, as the operator wrote it. */
export const loadCardRules = async () => (await getStructuresById(RULES_ID)).data.sections?.[0]?.contentOrText
