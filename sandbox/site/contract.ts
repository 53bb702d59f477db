/*
 * Renders a signed order as a contract page. The customer's side and the terms come from the
 * order, the pilot's side from the acceptance, so the page needs both. Most values pass through
 * toRows, which escapes them and drops empty ones, so optional terms can be handed over without a
 * check. Card numbers are masked and times cut to the day before they get there.
 */
import { escapeHtml } from '../http/escape-html';
import type { Acceptance, DroneOrder } from '../world/drone-orders';
import { page } from './page';

const STYLE = `
dl { display: grid; grid-template-columns: auto 1fr; gap: 4px 16px; }
dt { color: #5F636A; font-weight: normal; }
dd { margin: 0; color: inherit; }
.signatures { display: grid; grid-template-columns: 1fr 1fr; gap: 12px; }
figure { margin: 0; padding: 10px 12px; border-radius: 12px; background: #FFFFFF; }
figcaption { color: #5F636A; font-size: 13px; }
figure img { display: block; width: 100%; height: 72px; object-fit: contain; }
`;

/** What both sides have signed, in short. */
export function contractPage(order: DroneOrder, acceptance: Acceptance, imagesUrl: string): string {
  const { terms, userSignature } = order;
  const { pilotName, pilotCardNo, pilotSignature, acceptAt } = acceptance;
  // join writes nothing for an undefined part, so a missing district leaves no gap. If all four
  // are missing, the text is empty and toRows drops the row.
  const site = [terms.provinceName, terms.cityName, terms.districtName, terms.address].join('');
  // Empty times must go before readDay, which can't split undefined. A fixed time alone gives one
  // day; a start and an end give two, which the row below joins into a span.
  const days = [terms.fixedTime, terms.startTime, terms.endTime].filter(Boolean).map(readDay);
  // The key is appended directly, so imagesUrl has to end with its own separator.
  const signature = (party: string, key: string, time: string) => `
<figure>
<img src="${escapeHtml(imagesUrl + key)}" alt="${party}签名">
<figcaption>${party} · ${readDay(time)}</figcaption>
</figure>`;
  // The amount counts hundredths of a yuan: 12345 becomes 123.45 元. An amount that is undefined or
  // 0 falls through the && unformatted, and toRows then returns nothing for the section, leaving
  // only its paragraph.
  return page({
    title: '用户与飞手服务合同',
    subtitle: `合同编号 ${order.id}`,
    body: `
<style>${STYLE}</style>
<h2>一、签约双方</h2>
${toRows({
  甲方: `${terms.userName}（身份证号 ${maskCardNo(terms.userCardNo)}）`,
  乙方: `${pilotName}（身份证号 ${maskCardNo(pilotCardNo)}）`,
})}

<h2>二、作业内容</h2>
${toRows({
  服务项目: `${terms.categoryName} · ${terms.itemName}`,
  作业量: terms.customSpecsSnap
    .map(({ desc, value, unit }) => `${desc} ${value} ${unit}`)
    .join('，'),
  作业地点: site,
  预约时间: days.join(' 至 '),
  作业要求: terms.remark,
})}

<h2>三、费用与结算</h2>
${toRows({ 甲方出价: terms.amount && `${(terms.amount / 100).toFixed(2)} 元` })}
<p>乙方按实际完成的作业量分阶段提交账单，甲方在平台核对、确认后付款。</p>

<h2>四、双方约定</h2>
<ul>
<li>甲方保证作业地点和现场情况属实，作业期间清场并提醒周边人员。</li>
<li>乙方持有效执照作业，遵守空域和飞行安全规定；天气或场地不符合安全条件时，可以改期。</li>
<li>双方不绕开平台私下交易。发生争议时先协商，协商不成的，提交有管辖权的人民法院。</li>
</ul>

<h2>五、签署</h2>
<div class="signatures">
${signature('甲方', userSignature, order.createdAt)}
${signature('乙方', pilotSignature, acceptAt)}
</div>
<div class="note"><p>本页是合同摘要，合同自双方签署之日起成立。</p></div>
`,
  });
}

/** Leaves out what the order doesn't say. */
function toRows(rows: Record<string, string | number | undefined>): string {
  // Drops undefined, the empty string and the number 0 alike.
  const filled = Object.entries(rows).filter(([, text]) => text);
  // Values are escaped here, so callers pass them raw, or they would be escaped twice. Names go in
  // as they are and have to be fixed labels.
  const lines = filled.map(
    ([name, text]) => `<dt>${name}</dt><dd>${escapeHtml(String(text))}</dd>`,
  );
  // With no rows left there is no list element either.
  return lines.length > 0 ? `<dl>${lines.join('')}</dl>` : '';
}

/**
 * Takes '2030-05-01 08:30:00' to '2030-05-01'; a text without a space comes back whole.
 */
const readDay = (time: string) => time.split(' ')[0];

/**
 * Keeps the first and last four characters: '123456789012345678' becomes '1234**********5678'. The
 * mask is ten asterisks whatever it replaces, and the pattern needs at least eight characters to
 * match.
 */
const maskCardNo = (cardNo: string) => cardNo.replace(/(?<=^.{4}).*(?=.{4}$)/, '**********');
