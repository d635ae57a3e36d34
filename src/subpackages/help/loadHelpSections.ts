import { getStructuresHelpById } from '@/services/mall/structure'

const HELP_STRUCTURE = 10024

/** The common questions, each with its answer. */
export const loadHelpSections = async () => (await getStructuresHelpById(HELP_STRUCTURE)).data
