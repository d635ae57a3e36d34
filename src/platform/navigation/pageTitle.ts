import { getCurrentPages } from './router'

/** The title that the page on top was registered with, whatever its navigation bar shows by now. */
export const titleProxy = {
  get val() {
    return getCurrentPages().at(-1)?.config.navigationBarTitleText ?? ''
  },
}
