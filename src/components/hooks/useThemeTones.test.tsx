import { act, render, screen } from '@testing-library/react-native'
import { memo } from 'react'
import { Text } from 'react-native'
import { Provider } from 'react-redux'

import { type Theme, THEME_SAVE } from '@/store/slices/theme'
import { dispatch, store } from '@/store/store'

import { useButtonStyle, useThemeTones } from './useThemeTones'

/** Nothing but the theme draws it anew. */
const Swatch = memo(function Swatch() {
  const { primary, secondary, accent } = useThemeTones()
  const { color = 'unset' } = useButtonStyle('text')
  return <Text testID="swatch">{[primary, secondary, accent, color].join(' ')}</Text>
})

const shown = () => screen.getByTestId('swatch').props.children
const save = (theme?: Theme) => act(async () => dispatch({ type: THEME_SAVE, payload: theme }))

test('what is drawn follows a theme that comes late, changes, or lacks a colour', async () => {
  render(
    <Provider store={store}>
      <Swatch />
    </Provider>,
  )
  expect(shown()).toBe('#007046 #ab8e66 #ff3b30 unset')
  await save({ styleMode: 0, color: { primary: '#111111', secondary: '#222222' } })
  expect(shown()).toBe('#111111 #222222 #ff3b30 #111111')
  await save({ styleMode: 1, color: { primary: '#333333' } })
  expect(shown()).toBe('#333333 #ab8e66 #333333 #333333')
})
