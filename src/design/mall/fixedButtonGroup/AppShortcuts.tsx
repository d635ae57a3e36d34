import { ActionButtonType } from '@/common/enums/setting'
import { useStore } from '@/store/store'

import type { ActionButton } from './buttons'
import { FloatingButtons } from './FloatingButtons'

interface Props {
  /** Missing while the member is near the top. */
  onToTop?: () => void
}

/** The way back to the top of a long page, and the shortcuts that the operator wants beside it. */
export function AppShortcuts({ onToTop }: Props) {
  const buttons = useStore((state) => state.floatingActionButton.entities) as ActionButton[]
  return (
    <FloatingButtons
      config={{
        entities: buttons.filter(({ type }) => type !== ActionButtonType.ToTop),
        staticEntities: [{ type: ActionButtonType.ToTop }],
      }}
      scrollTop={onToTop && Infinity}
      onToTop={onToTop}
    />
  )
}
