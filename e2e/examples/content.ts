import type { Examples } from '../../scripts/pages/example'

export const examples: Examples = ['/subpackages/live-list/index']
