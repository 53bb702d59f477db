/*
 * Draws a training certificate as SVG text from a table of kinds and the holder's account. An
 * unknown kind gives undefined. The number and the last day of validity are computed from the
 * account and the kind, so the same holder gets the same paper each time. The portrait is drawn
 * from the account's id.
 */
import { escapeHtml } from '../http/escape-html';
import type { Account } from '../world/people';
import { drawAvatar } from './avatars';

/**
 * Keys must stay numeric, since the kind is also added to the year of expiry: kind 3 ends five
 * years after the account was created.
 */
const KINDS: Record<string, { title: string; scope: string; color: string }> = {
  1: { title: '无人机操控员执照', scope: '多旋翼 · 超视距', color: '#2F5D50' },
  2: { title: '植保作业培训证书', scope: '农药配制与飞防作业', color: '#AA501E' },
  3: { title: '吊运作业培训证书', scope: '山地吊运 · 载重 50 公斤', color: '#34506B' },
  4: { title: '高空清洗作业证书', scope: '系留供水 · 外墙清洗', color: '#34506B' },
  5: { title: '航测作业培训证书', scope: '正射影像 · 三维建模', color: '#AA501E' },
};

/**
 * A pilot's certificate, made out to its holder. The margin is as wide as what a square or a 4:3
 * thumbnail cuts off.
 */
export function drawCertificate(kind: string, holder: Account): string | undefined {
  // Leaves out names that each object inherits, which a plain lookup would find.
  if (!Object.hasOwn(KINDS, kind)) return undefined;
  const { title, scope, color } = KINDS[kind];
  // Each kind runs out in another year.
  const lastYear = Number(holder.createdAt.slice(0, 4)) + 2 + Number(kind);
  // The name is escaped because it goes into markup as it stands in the account. The certificate
  // number joins the last seven digits of the id and the kind: id 10000123 with kind 2 gives
  // HY00001232.
  const lines = [
    ['姓　　名', escapeHtml(holder.cardName)],
    ['作业范围', scope],
    ['证书编号', `HY${String(holder.id).slice(-7)}${kind}`],
    ['有效期至', `${lastYear}${holder.createdAt.slice(4, 10)}`],
  ];
  // Both sizes are 1.2 times the view box. Rows are 42 apart, so the fourth label stands at 108 +
  // 3 * 42 = 234, clear of the line at 296.
  return `<svg xmlns="http://www.w3.org/2000/svg" width="480" height="415" viewBox="0 0 400 346">
<path fill="#F8F4EC" d="M0 0h400v346H0z"/>
<path fill="none" stroke="${color}" stroke-width="3" d="M32 28h336v290H32z"/>
<path fill="none" stroke="${color}" stroke-opacity=".35" d="M38 34h324v278H38z"/>
<g fill="none" stroke="${color}" stroke-opacity=".1">${RINGS}</g>
<g font-family="PingFang SC, Noto Sans SC, Noto Sans CJK SC, Microsoft YaHei, sans-serif">
<text x="200" y="78" text-anchor="middle" font-size="29" font-weight="700" fill="${color}">${title}</text>
${lines
  .map(
    (
      [label, text],
      line,
    ) => `<text x="162" y="${108 + line * 42}" font-size="13" fill="#7A756B">${label}</text>
<text x="162" y="${127 + line * 42}" font-size="16" fill="#1C1D20">${text}</text>`,
  )
  .join('')}
<text x="50" y="296" font-size="14" fill="#7A756B">禾翼飞手培训中心</text>
</g>
<svg x="50" y="98" width="96" height="120" viewBox="10 0 76 96">${drawAvatar(String(holder.id))}</svg>
<g fill="none" stroke="#C0392B" stroke-opacity=".75"><circle cx="322" cy="272" r="31" stroke-width="3"/>
<path fill="#C0392B" fill-opacity=".75" stroke="none" d="M322 254l5 13h14l-11 8 4 13-12-8-12 8 4-13-11-8h14z"/></g>
</svg>`;
}

/**
 * Faint ellipses behind the text. The largest has radii of 145 and 112 and so stays inside the
 * frame.
 */
const RINGS = Array.from(
  { length: 12 },
  (_, ring) => `<ellipse cx="200" cy="180" rx="${46 + ring * 9}" ry="${24 + ring * 8}"/>`,
).join('');
