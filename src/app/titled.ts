/** The window settings of a page that scrolls its own list, column or form. */
export const titled = (navigationBarTitleText: string, backgroundColor = '#f6f6f6') => ({
  navigationBarTitleText,
  backgroundColor,
  disableScroll: true,
})
