import { THEME_SAVE, type Theme } from './slices/theme'
import { dispatch } from './store'
import {
  formatClassNamesByTheme,
  getColorByTheme,
  getImageUrlByTheme,
  isClassicTheme,
  isSimplicityTheme,
} from './theme'
import {
  getBackgroundStyleByTheme,
  getButtonStyleByTheme,
  getGhostStyleByTheme,
  getIconStyleByTheme,
  getSimplicityBackgroundStyleByTheme,
} from './themeStyles'

const save = (theme: Theme | undefined) => dispatch({ type: THEME_SAVE, payload: theme })
const gradient = { from: '#f00', to: '#00f', direction: 'vertical' }
const color = { primary: '#123456' }

afterEach(() => save(undefined))

test('before a theme is there, the tenant has its own colours', () => {
  expect(getColorByTheme('primary')).toBe('#007046')
  expect(isClassicTheme()).toBe(true)
  expect(getButtonStyleByTheme('primary')).toEqual({})
  expect(getImageUrlByTheme('icon.png')).toMatch(/\/vexa\/icon\.png$/)
})

test.each<Theme>([{}, { styleMode: 0 }, { styleMode: 1 }, { styleMode: 1, button: {}, pageBackground: {} }])(
  'a theme that lacks parts still gives colours and styles: %j',
  (theme) => {
    save(theme)
    expect(getColorByTheme('primary')).toBe('#007046')
    expect(() => [
      getButtonStyleByTheme('primary'),
      getGhostStyleByTheme(),
      getBackgroundStyleByTheme(),
    ]).not.toThrow()
  },
)

test.each([
  [0, 'pure', 'primary', { backgroundColor: '#f00', color: '#fff', borderColor: '#f00' }],
  [0, 'pure', 'default', { backgroundColor: 'transparent', color: '#f00', borderColor: '#f00' }],
  [1, 'gradient', 'primary', { background: 'linear-gradient(180deg, #f00 0%, #00f 100%)', color: '#000' }],
  [1, 'pure', 'default', { backgroundColor: 'transparent', color: '#000', borderColor: '#000' }],
  [1, 'pure', 'text', { backgroundColor: 'transparent', color: '#123456', borderColor: '#123456' }],
] as const)(
  'in style %d with a %s button, "%s" looks as the operator set it',
  (styleMode, colorType, type, style) => {
    save({ styleMode, color, button: { colorType, gradient } })
    expect(getButtonStyleByTheme(type)).toMatchObject(style)
  },
)

test('the simplicity look lets the page show through, and marks class names once', () => {
  save({ styleMode: 1 })
  expect(isSimplicityTheme()).toBe(true)
  expect(getSimplicityBackgroundStyleByTheme()).toEqual({ backgroundColor: 'transparent' })
  expect(getSimplicityBackgroundStyleByTheme({ backgroundColor: '#f5f5f5' })).toEqual({
    backgroundColor: '#f5f5f5',
  })
  const names = { card: 'card card--big' }
  expect(formatClassNamesByTheme(formatClassNamesByTheme(names))).toBe(names)
  expect(names.card).toBe('card card--big card--simplicity')
})

test('an icon is painted through a mask, or laid over a colour', () => {
  save({ color })
  expect(getIconStyleByTheme('a.png')).toMatchObject({
    backgroundColor: '#123456',
    'mask-image': 'url(a.png)',
  })
  expect(getIconStyleByTheme('a.png', 'background', 'red')).toMatchObject({
    backgroundColor: 'red',
    backgroundImage: 'url(a.png)',
  })
  expect(getIconStyleByTheme('a.png', 'other')).toEqual({})
})
