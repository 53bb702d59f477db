/*
 * Assembles the whole map page as one text at import: the drawn map, the searchable places, the
 * legend and an answer for each zone. A zone's index in ZONES ties them together: polygons and
 * place buttons carry it as data-zone, answers as data-answer, and the script shows the answer
 * that equals what was tapped or chosen. The empty string plays the same part for spots outside
 * the zones. Everything placed on the map goes through toPoint or smoothPath, so it shares one
 * grid of 10 m steps.
 */
import { barePage } from '../page';
import { smoothPath, toPoint } from './geometry';
import { CITIES, DISTRICTS, LAND } from './land';
import { NO_FLY_MAP_SCRIPT } from './script';
import { NO_FLY_MAP_STYLE } from './style';
import { findZone, RUNWAY, ZONE_KINDS, ZONES } from './zones';

/**
 * Kinds are painted in the order of LAND's keys, later ones over earlier ones.
 */
const land = Object.entries(LAND).map(([kind, shapes]) => {
  // These kinds are areas and get a closed outline; any other kind is drawn as an open line. A new
  // kind of area has to be added here as well as in the style.
  const closed = ['wood', 'town', 'lake'].includes(kind);
  return shapes.map((shape) => `<path class="${kind}" d="${smoothPath(shape, closed)}"/>`).join('');
});

// The first zone counts, so it lies on top.
const zones = ZONES.map(
  ({ kind, outline }, index) =>
    `<polygon class="zone ${kind}" data-zone="${index}" points="${outline.join(' ')}"/>`,
).reverse();

const [runwayX, runwayY] = toPoint(RUNWAY.middle);
/**
 * 100 steps of 10 m make a kilometre: a halfKm of 1.5 draws from -150 to 150, which is 3 km. The
 * line is drawn north to south around the origin, turned clockwise by the heading and only then
 * moved, as SVG applies the rightmost transform first. In the other order it would swing around
 * the middle of the map.
 */
const runway = `<path class="runway" d="M0 ${-100 * RUNWAY.halfKm}V${100 * RUNWAY.halfKm}" transform="translate(${runwayX} ${runwayY}) rotate(${RUNWAY.heading})"/>`;

/** Each name stands below its spot, which a pin may mark. */
const label = (kind: string, name: string, lon: number, lat: number) => {
  const [x, y] = toPoint([lon, lat]);
  return `<text class="${kind}" x="${x}" y="${y}" dy="0.9em">${name}</text>`;
};
/**
 * The first entry of each district is the district itself, labelled with its key; the rest are
 * towns. The classes decide at which zoom a name shows: 'near' only close up, 'far' only from
 * afar, and 'inner' everywhere but from afar, where the city's name takes over.
 */
const labels = [
  label('water', '巢湖', 117.57, 31.52),
  label('city far', '合肥市', 117.27, 31.84),
  ...CITIES.map(([name, lon, lat]) => label('city', name, lon, lat)),
  ...Object.entries(DISTRICTS).flatMap(([district, [[, lon, lat], ...towns]]) => [
    label(district.endsWith('区') ? 'district inner' : 'district', district, lon, lat),
    ...towns.map(([town, ...spot]) =>
      label(town.endsWith('机场') ? 'airport' : 'near', town, ...spot),
    ),
  ]),
];

/**
 * Unlike the labels, this keeps each district's first entry under its own name, so districts can
 * be searched too.
 */
const places = Object.entries(DISTRICTS).flatMap(([district, towns]) =>
  towns.map(([town, ...spot]) => {
    // indexOf compares by identity, so findZone must return the very object from ZONES; a copy
    // would give -1, which matches no answer.
    const zone = findZone(spot);
    const [x, y] = toPoint(spot);
    // The search compares the button's whole text, so the district and the name of the zone kind
    // match as well as the town. Only the span's text is shown later as the chosen place.
    return `<button type="button" data-x="${x}" data-y="${y}" data-zone="${zone ? ZONES.indexOf(zone) : ''}">
<span><small>${district}</small>${town}</span>
<em class="${zone?.kind ?? 'free'}">${zone ? ZONE_KINDS[zone.kind].name : '不在禁飞区'}</em>
</button>`;
  }),
);

/**
 * The class sets --kind, from which the style draws the coloured square.
 */
const legend = Object.entries(ZONE_KINDS).map(
  ([kind, { name }]) => `<li class="${kind}">${name}</li>`,
);

/**
 * The indexes match those of the polygons, which were numbered before their order was reversed.
 * All start hidden; the script unhides one at a time.
 */
const answers = ZONES.map(
  ({ name, kind, height, time, advice }, index) => `
<div data-answer="${index}" hidden>
<p class="verdict ${kind}">该位置在${ZONE_KINDS[kind].name}内</p>
<h1>${name}</h1>
<dl><dt>高度</dt><dd>${height}</dd><dt>时间</dt><dd>${time}</dd></dl>
<p>${advice}</p>
</div>`,
);

/**
 * In the SVG, later parts cover earlier ones: land, zones, runway, names, then the pin. The script
 * comes last because it looks up these elements and draws at once.
 */
export const noFlyMapPage = barePage({
  title: '禁飞区域查询',
  fillsScreen: true,
  style: NO_FLY_MAP_STYLE,
  body: `
<svg tabindex="0" role="application" aria-label="合肥市禁飞区域地图，方向键移动，加号和减号缩放">
${land.join('')}${zones.join('')}${runway}${labels.join('')}
<g class="pin" hidden><g><path d="M0 0C-4 -8 -12 -13 -12 -22A12 12 0 0 1 12 -22C12 -13 4 -8 0 0Z"/><circle cy="-22" r="4.5"/></g></g>
</svg>
<form role="search">
<input type="search" aria-label="搜索区县、乡镇" placeholder="搜索区县、乡镇" autocomplete="off" enterkeyhint="search">
<div class="places">
${places.join('')}
<p hidden>没有找到这个地点。可以换成合肥市的区县或乡镇名称，也可以直接点地图上的位置。</p>
</div>
</form>
<ul class="legend" aria-label="图例">${legend.join('')}</ul>
<section>
<div class="zoom"><button type="button" aria-label="放大">+</button><button type="button" aria-label="缩小">−</button></div>
<button type="button" class="close" aria-label="关闭" hidden>×</button>
<div role="status">
<p class="place" hidden></p>
<div data-answer="start">
<h1>这里能飞吗？</h1>
<p>点一下地图上的位置，或搜索区县、乡镇，查看是否在禁飞区内。</p>
</div>
<div data-answer="" hidden>
<p class="verdict free">该位置不在禁飞区内</p>
<p>真高 120 米以下可以飞行。起飞前请留意周围的人群、高压线和临时通知。</p>
</div>
${answers.join('')}
</div>
<p class="note">本页是本机试用的示例数据，不能代替官方查询。飞行前请以民航主管部门公布的空域为准。</p>
</section>
<script>${NO_FLY_MAP_SCRIPT}</script>`,
});
