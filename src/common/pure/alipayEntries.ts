interface Entry {
  operator?: { params?: { target?: string } }
  subEntities?: unknown
}

const needEnabling = ['service.parking', 'credit.businessCirclePoint', 'credit.quickPointMerchant']

const targetOf = (entry: Entry) => entry.operator?.params?.target ?? ''

/** The services of the member centre that an Alipay mini program may show. */
export const isAlipayMemberServiceWhiteList = (entry: Entry, enabled: string[]) =>
  needEnabling.includes(targetOf(entry)) && enabled.includes(targetOf(entry))

/** The tabs that an Alipay mini program may show. */
export function isTabBarAlipayTabBarWhiteList(entry: Entry, enabled: string[]) {
  const target = targetOf(entry)
  if (needEnabling.includes(target)) return enabled.includes(target)
  return target === 'memberCenter' || (entry.subEntities !== undefined && !entry.operator)
}
