import type { Domain } from '../wire'

/** One provider names the place as `e` in the query, the other as `sid` behind the "#". */
const page = `<!doctype html>
<meta charset="utf-8"><meta name="viewport" content="width=device-width, initial-scale=1"><title>室内地图</title>
<body style="margin:0;font:16px sans-serif;text-align:center;color:#1d3a2e;background:#f4f7f5">
<svg viewBox="0 0 360 420" role="img" aria-label="楼层平面图">
<rect x="20" y="30" width="320" height="360" rx="28" fill="#fff"/>
<path d="M40 50h90v110H40zM140 50h80v70h-80zM230 50h90v110h-90zM40 250h110v120H40zM210 250h110v120H210z" fill="#dcebe3"/>
<path d="M180 385V205h95v-80" fill="none" stroke="#007046" stroke-width="5" stroke-dasharray="8 7"/>
<circle cx="275" cy="110" r="13" fill="#e4393c"/></svg>
<p id="place"></p>
<script>
const query = new URLSearchParams(location.search || location.hash.split('?')[1])
document.getElementById('place').textContent = '目的地 ' + (query.get('e') || query.get('sid') || '中庭')
</script>`

/** Stands in for the map providers' own sites. */
export const indoorMap: Domain = (mall) => {
  for (const path of ['/sites/indoor-map', '/sites/web/']) mall.get(path, (context) => context.html(page))
}
