import { escapeHtml } from '../http/escape-html';
import type { Account } from '../world/people';
import { drawAvatar } from './avatars';

const KINDS: Record<string, { title: string; scope: string; color: string }> = {
  1: { title: '无人机操控员合格证', scope: '多旋翼 · 超视距驾驶员', color: '#2F5D50' },
  2: { title: '植保作业培训证书', scope: '农药配制与飞防作业', color: '#AA501E' },
  3: { title: '吊运作业培训证书', scope: '山地吊运 · 载重 50 千克', color: '#34506B' },
  4: { title: '高空清洗作业证书', scope: '系留供水 · 外墙清洗', color: '#34506B' },
  5: { title: '航测作业培训证书', scope: '正射影像 · 三维建模', color: '#AA501E' },
};

/** A pilot's certificate, made out to its holder. */
export function drawCertificate(kind: string, holder: Account): string | undefined {
  if (!Object.hasOwn(KINDS, kind)) return undefined;
  const { title, scope, color } = KINDS[kind];
  // Each kind runs out in another year.
  const lastYear = Number(holder.createdAt.slice(0, 4)) + 2 + Number(kind);
  const lines = [
    ['姓　　名', escapeHtml(holder.cardName)],
    ['作业范围', scope],
    ['证书编号', `HY${String(holder.id).slice(-7)}${kind}`],
    ['有效期至', `${lastYear}${holder.createdAt.slice(4, 10)}`],
  ];
  return `<svg xmlns="http://www.w3.org/2000/svg" width="480" height="340" viewBox="0 0 480 340">
<path fill="#F8F4EC" d="M0 0h480v340H0z"/>
<path fill="none" stroke="${color}" stroke-width="2" d="M12 12h456v316H12z"/>
<path fill="none" stroke="${color}" stroke-opacity=".35" d="M18 18h444v304H18z"/>
<g fill="none" stroke="${color}" stroke-opacity=".1">${RINGS}</g>
<g font-family="PingFang SC, Noto Sans SC, Noto Sans CJK SC, Microsoft YaHei, sans-serif">
<text x="240" y="70" text-anchor="middle" font-size="30" font-weight="700" letter-spacing="2" fill="${color}">${title}</text>
${lines
  .map(
    (
      [label, text],
      line,
    ) => `<text x="176" y="${132 + line * 38}" font-size="16" fill="#7A756B">${label}</text>
<text x="256" y="${132 + line * 38}" font-size="17" fill="#1C1D20">${text}</text>`,
  )
  .join('')}
<text x="44" y="296" font-size="14" fill="#7A756B">禾翼飞手培训中心</text>
</g>
<svg x="44" y="108" width="112" height="140" viewBox="10 0 76 96">${drawAvatar(String(holder.id))}</svg>
<g fill="none" stroke="#C0392B" stroke-opacity=".75"><circle cx="404" cy="262" r="36" stroke-width="3"/>
<path fill="#C0392B" fill-opacity=".75" stroke="none" d="M404 242l5 14h15l-12 9 5 14-13-9-13 9 5-14-12-9h15z"/></g>
</svg>`;
}

const RINGS = Array.from(
  { length: 12 },
  (_, ring) => `<ellipse cx="240" cy="190" rx="${60 + ring * 14}" ry="${30 + ring * 9}"/>`,
).join('');
