export const landingPage = '/subpackages/market/open-box/pages/open/index'
export const playPage = '/subpackages/market/open-box/pages/detail/index'
export const recordsPage = '/subpackages/market/open-box/pages/records/index'
