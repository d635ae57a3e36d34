import { refuse } from '../../wire'

export type HelpKind = 'LOTTERY_CODE' | 'CARD_COLLECTION' | 'OPEN_BOX' | 'BARGAIN'

export interface Help {
  kind: HelpKind
  activityId: number
  sharerId: number
  helperId: number
}

export const helps: Help[] = []

export const helpsFor = (kind: HelpKind, activityId: number, sharerId: number) =>
  helps.filter((help) => help.kind === kind && help.activityId === activityId && help.sharerId === sharerId)

/** What a help earns in each kind of activity. It is told before the help counts, and may refuse it. */
export const helpRules: Partial<Record<HelpKind, (help: Help) => void>> = {}

export function recordHelp(help: Help) {
  const { kind, activityId, sharerId, helperId } = help
  if (sharerId === helperId) refuse(400, '不能为自己助力哦')
  if (helpsFor(kind, activityId, sharerId).some((earlier) => earlier.helperId === helperId)) {
    refuse(400, '您已经为TA助力过了')
  }
  const reward = Object.hasOwn(helpRules, kind) ? helpRules[kind] : undefined
  if (!reward) refuse(404, '活动不存在', 404)
  reward(help)
  helps.push(help)
}
