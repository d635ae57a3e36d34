import { useStore } from '@/store/store'
import { isSimplicityTheme } from '@/store/theme'

import { BackgroundImage } from './BackgroundImage'

/** The simplicity look's picture behind a page that draws its own navigation bar. It goes first among the children. */
export function CustomPagebackground({ resizeMode = 'contain' }: { resizeMode?: 'contain' | 'cover' }) {
  const isSimple = useStore(isSimplicityTheme)
  const picture = useStore((state) => state.theme.entity?.pageBackground?.backgroundImage)
  return isSimple && <BackgroundImage src={picture ?? undefined} resizeMode={resizeMode} />
}
