import { createMarks } from '../../marks'
import { memberIds } from '../../member/memberIds'

/** The merchants that members follow. */
export const merchantFollows = createMarks({ [memberIds.linXia]: [103, 107], [memberIds.guBei]: [101] })
