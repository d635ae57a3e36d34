export enum FeedbackStatus {
  UnFinished = 'UNFINISHED',
  Finished = 'FINISHED',
}

export enum FeedbackTypes {
  Message = 'MESSAGE',
  Complain = 'COMPLAIN',
  Suggest = 'SUGGEST',
  Praise = 'PRAISE',
}
