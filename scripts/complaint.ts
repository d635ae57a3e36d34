/** What stops a command and can be mended by whoever called it: only its message is shown. */
export class Complaint extends Error {
  override name = 'Complaint'
}
