export const selfCreditingPages = {
  main: '/subpackages/self-crediting/pages/main/index',
  record: '/subpackages/self-crediting/pages/record/index',
  detail: '/subpackages/self-crediting/pages/detail/index',
  result: '/subpackages/self-crediting/pages/result/index',
} as const
