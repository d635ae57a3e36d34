/** An error that the person who called the command can correct: only its message is shown. */
export class Complaint extends Error {
  override name = 'Complaint'
}
