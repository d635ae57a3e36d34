import { parsePageDocument } from '@/common/pure/pageDocument'
import type { GamePicture } from '@/services/games/lottery'

/** The pictures that an operator has chosen for a page: `PagePictures<'backgroundPicture' | 'rewardPicture'>`. */
export type PagePictures<Name extends string> = { [Key in Name]?: GamePicture | null }

/** What an operator has configured as a JSON text. A text that holds no record counts as absent. */
export function readPageConfig<Config extends object>(text?: string | null): Config | undefined {
  try {
    const config = parsePageDocument<Config | undefined>(text || 'null')
    return config && typeof config === 'object' ? config : undefined
  } catch {
    return undefined
  }
}
