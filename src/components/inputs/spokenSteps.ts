import type { AccessibilityActionEvent } from 'react-native'

/**
 * For what the screen reader of a phone turns up and down. Android's offers that by these words.
 *
 *     <View accessible role="slider" {...spokenSteps('下一页', '上一页', (by) => turnTo(page + by))}>
 */
export const spokenSteps = (up: string, down: string, step: (by: 1 | -1) => void) => ({
  accessibilityActions: [
    { name: 'increment', label: up },
    { name: 'decrement', label: down },
  ],
  onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) =>
    step(nativeEvent.actionName === 'increment' ? 1 : -1),
})
