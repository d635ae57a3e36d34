import type { Examples } from '../../scripts/pages/example'

export const examples: Examples = ['/subpackages/search-dimension/index']
