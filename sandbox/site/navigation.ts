import { escapeHtml } from '../http/escape-html';
import { page } from './page';

const WAYS = new Map([
  ['0', '公交'],
  ['1', '驾车'],
  ['2', '步行'],
]);

/** Stands in for the map vendor's page; its `to` is longitude, latitude and name. */
export function navigationPage(query: URLSearchParams): string {
  const [longitude, latitude, ...name] = (query.get('to') ?? '').split(',');
  const way = WAYS.get(query.get('mode') ?? '') ?? '公交';
  return page({
    title: `前往 ${escapeHtml(name.join(',') || '目的地')}`,
    subtitle: `${way}路线`,
    body: `
<div class="note"><p>正式版本从这里打开地图服务商的网页，由它规划路线。您打开的是在本机运行的试用版本，因此由本页代替。</p></div>

<h2>目的地坐标</h2>
<dl>
<dt>经度</dt><dd>${escapeHtml(longitude ?? '')}</dd>
<dt>纬度</dt><dd>${escapeHtml(latitude ?? '')}</dd>
</dl>
`,
  });
}
