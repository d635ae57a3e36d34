// oxfmt-ignore
const shortNames = {
  北京: '京', 天津: '津', 上海: '沪', 重庆: '渝', 河北: '冀', 河南: '豫', 云南: '云', 辽宁: '辽', 黑龙江: '黑', 湖南: '湘',
  安徽: '皖', 山东: '鲁', 新疆: '新', 江苏: '苏', 浙江: '浙', 江西: '赣', 湖北: '鄂', 广西: '桂', 甘肃: '甘', 山西: '晋',
  内蒙古: '蒙', 陕西: '陕', 吉林: '吉', 福建: '闽', 贵州: '贵', 广东: '粤', 青海: '青', 西藏: '藏', 四川: '川', 宁夏: '宁',
  海南: '琼',
}

export const DEFAULT_REGION = '京'

export const regions = Object.values(shortNames)

/** What the plates of a province begin with, whether it is written "浙江" or "浙江省". */
export function getRegion(province?: string | null) {
  if (!province) return ''
  return Object.entries(shortNames).find(([name]) => province.startsWith(name))?.[1] ?? DEFAULT_REGION
}
