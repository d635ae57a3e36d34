const newNonce = () => Math.random().toString(36).slice(2)

/**
 * A page around a piece of markup. Only our own script runs in it; it reports with `tell(value)`.
 * The markup's own scripts and handlers are refused by the page's policy, whatever it holds. Its pictures are asked for
 * without naming the app, as phones do: hosts of public accounts refuse them to other sites.
 */
export function htmlPage(markup: string, script = '') {
  const nonce = newNonce()
  const tell = `const tell = (value) => window.ReactNativeWebView
    ? window.ReactNativeWebView.postMessage(String(value)) : parent.postMessage(String(value), '*')`
  return `<!doctype html><html><head><meta charset="utf-8">
<meta http-equiv="Content-Security-Policy" content="script-src 'nonce-${nonce}'; object-src 'none'; base-uri 'none'">
<meta name="referrer" content="no-referrer">
<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1"></head>
<body>${markup}<script nonce="${nonce}">${tell};${script}</script></body></html>`
}
