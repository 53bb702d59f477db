/*
 * Builds the map page's stylesheet, which works closely with the page's script. The script sets
 * --step and data-zoom on the svg: sizes multiplied by --step cancel the zoom, so at 15 steps per
 * pixel a 12px name is 180 steps high and still looks 12 pixels tall, while data-zoom picks the
 * names to show. The svg turns touch-action off, without which the browser would take over drags
 * and pinches. The list of places is open only while something in the form has focus, which is why
 * the script closes it with blur.
 */
import { ZONE_KINDS } from './zones';

/**
 * One rule for each zone kind, setting variables instead of colours, so that the same class serves
 * a polygon's fill, a legend square and a coloured text. --text mixes in 22% black to make the
 * words darker than the areas. The keys of ZONE_KINDS become class names here and in the page, so
 * they must be valid as such and differ from the classes already in use, such as 'town', 'near' or
 * 'free'. The key 'temporary' also gets a dashed outline below; renaming it would lose that.
 */
const colours = Object.entries(ZONE_KINDS).map(
  ([kind, { colour }]) =>
    `.${kind} { --kind: ${colour}; --text: color-mix(in srgb, ${colour} 78%, black); }`,
);

/** `--step` is how many of the map's steps one pixel covers: texts keep their size at any zoom. */
export const NO_FLY_MAP_STYLE = `
:root { color-scheme: light; --top: calc(env(safe-area-inset-top) + 8px); }
* { box-sizing: border-box; }
[hidden] { display: none !important; }
body { margin: 0; overflow: hidden; touch-action: pan-y; color: #1C1D20; font: 14px/1.6 -apple-system, 'PingFang SC', 'Noto Sans SC', 'Microsoft YaHei', sans-serif; }
button, input { border: 0; background: none; color: inherit; font: inherit; }
button { cursor: pointer; }
p, ul, dl, h1 { margin: 0; padding: 0; }
:focus-visible { outline: 2px solid #C9652A; outline-offset: -2px; }
${colours.join('\n')}
.free { --text: #1B6B3C; }

svg { position: fixed; inset: 0; width: 100%; height: 100%; outline: 0; background: #F1EEE7; cursor: grab; touch-action: none; user-select: none; -webkit-user-select: none; }
svg path { fill: none; stroke-linecap: round; stroke-linejoin: round; vector-effect: non-scaling-stroke; }
svg .wood { fill: #E3E8D8; }
svg .town { fill: #E6E0D5; }
svg .lake { fill: #C5D9E1; }
svg .stream { stroke: #C5D9E1; stroke-width: 2.5px; }
svg .yangtze { stroke: #C5D9E1; stroke-width: 160px; vector-effect: none; }
svg .road { stroke: #FFFFFF; stroke-width: 3px; }
svg .runway { stroke: #1C1D20; stroke-width: 4px; stroke-linecap: butt; }
.zone { fill: var(--kind); fill-opacity: 0.2; stroke: var(--kind); stroke-width: 1.5px; vector-effect: non-scaling-stroke; }
.zone.temporary { stroke-dasharray: 5 4; }
.zone.chosen { fill-opacity: 0.36; stroke-width: 3px; }
text { fill: #44474D; font-size: calc(var(--step) * 12px); text-anchor: middle; dominant-baseline: central; paint-order: stroke; stroke: #FAF8F4; stroke-width: 0.25em; stroke-linejoin: round; pointer-events: none; }
.airport { fill: #8E1F19; font-weight: 600; transform: translateY(calc(var(--step) * 14px)); }
.district, .city { fill: #1C1D20; font-size: calc(var(--step) * 13px); font-weight: 600; }
.city { fill: #6A6D73; }
.city.far { fill: #1C1D20; font-size: calc(var(--step) * 16px); }
.water { fill: #55808F; stroke: none; letter-spacing: 0.4em; }
svg:not([data-zoom=far]) .far, svg[data-zoom=far] .inner, svg:not([data-zoom=near]) .near { display: none; }
svg .pin path { fill: #C9652A; stroke: #FFFFFF; stroke-width: 2px; }
.pin g { fill: #FFFFFF; transform: scale(var(--step)); pointer-events: none; }

form, .legend, section { position: fixed; left: 16px; width: calc(100% - 32px); max-width: 398px; }
/* The app's back button floats to the left of the field. */
form { top: var(--top); z-index: 1; pointer-events: none; }
form > * { pointer-events: auto; }
input, .places, .legend, section, .zoom { background: #FFFFFF; box-shadow: 0 2px 12px rgb(17 19 24 / 0.14); }
input { display: block; width: calc(100% - 56px); height: 44px; margin-left: 56px; padding: 0 16px; border-radius: 22px; font-size: 16px; -webkit-appearance: none; }
input::placeholder { color: #6A6D73; }
input::-webkit-search-cancel-button { filter: grayscale(1); }
.places { display: none; max-height: 46vh; margin-top: 10px; padding: 6px 0; overflow-y: auto; overscroll-behavior: contain; border-radius: 16px; }
form:focus-within .places { display: block; }
.places button { display: flex; align-items: center; justify-content: space-between; width: 100%; min-height: 46px; padding: 0 16px; font-size: 15px; text-align: left; }
.places button:hover { background: #F5F5F3; }
.places small { display: inline-block; width: 56px; color: #6A6D73; font-size: 13px; }
.places em { color: var(--text); font-size: 13px; font-style: normal; }
.places p { padding: 14px 16px; color: #5F636A; }

.legend { top: calc(var(--top) + 54px); display: flex; justify-content: space-between; width: auto; gap: clamp(6px, 2.4vw, 12px); padding: 6px 14px; border-radius: 16px; font-size: 12px; list-style: none; }
.legend li::before { content: ''; display: inline-block; width: 10px; height: 10px; margin-right: 5px; border: 1.5px solid var(--kind); border-radius: 3px; background: color-mix(in srgb, var(--kind) 30%, transparent); vertical-align: -1px; }

section { bottom: calc(env(safe-area-inset-bottom) + 16px); padding: 16px; border-radius: 20px; }
h1 { padding-right: 32px; font-size: 17px; line-height: 1.5; }
h1 + p, .free + p { margin-top: 4px; }
.place { padding-right: 32px; color: #5F636A; font-size: 13px; }
.verdict { padding-right: 32px; color: var(--text); font-weight: 600; }
.verdict.free { font-size: 17px; }
dl { display: grid; grid-template-columns: auto 1fr; gap: 2px 12px; margin: 6px 0; }
dt { color: #5F636A; }
dd { margin: 0; }
.note { margin-top: 12px; padding-top: 10px; border-top: 1px solid #ECEBE7; color: #6A6D73; font-size: 12px; }
.close { position: absolute; top: 6px; right: 6px; width: 44px; height: 44px; color: #5F636A; font-size: 24px; line-height: 1; }
.zoom { position: absolute; right: 0; bottom: calc(100% + 12px); display: grid; width: 44px; border-radius: 14px; }
.zoom button { height: 44px; font-size: 22px; line-height: 1; }
.zoom button + button { border-top: 1px solid #ECEBE7; }
`;
