import { html } from 'hono/html'

export type Markup = ReturnType<typeof html>

/** A page of a partner's web site. */
export const sitePage = (title: string, body: Markup) =>
  html`<!doctype html>
    <html lang="zh-CN">
      <meta charset="utf-8" />
      <meta name="viewport" content="width=device-width, initial-scale=1" />
      <title>${title}</title>
      <style>
        body {
          margin: 0;
          padding: 16px;
          background: #f3f6f4;
          color: #222;
          font: 15px/1.6 sans-serif;
        }
        section {
          margin-bottom: 12px;
          padding: 16px;
          border-radius: 12px;
          background: #fff;
        }
        h1 {
          margin: 0;
          font-size: 20px;
          color: #007046;
        }
        p {
          margin: 4px 0 0;
          overflow-wrap: anywhere;
        }
        button {
          margin: 0 8px 8px 0;
          padding: 8px 14px;
          border: 0;
          border-radius: 22px;
          background: #fff;
          color: #007046;
          font: inherit;
          text-align: left;
        }
      </style>
      ${body}
    </html>`
