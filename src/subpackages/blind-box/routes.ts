export const DETAIL_PAGE = '/subpackages/blind-box/pages/detail/index'
export const LIST_PAGE = '/subpackages/blind-box/pages/list/index'
