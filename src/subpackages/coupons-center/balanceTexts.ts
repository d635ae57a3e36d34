import { dateFormat } from '@/common/pure/dates'

/** What is no time, such as the back end's "-", stays as it came. */
export const describeTime = (pattern: string, time?: string | null) =>
  dateFormat(pattern, time) || (time ?? '')

const escape = (text: string) => text.replace(/&/g, '&amp;').replace(/</g, '&lt;').replace(/>/g, '&gt;')

/** Operators write instructions as HTML or as plain lines. */
export const instructionsAsHtml = (text: string) =>
  /<[a-z][\s\S]*>/i.test(text)
    ? text
    : text
        .split(/\r?\n/)
        .map((line) => `<p>${escape(line)}</p>`)
        .join('')
