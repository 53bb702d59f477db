import { readdirSync, readFileSync } from 'node:fs';
import { dayText } from '../date-time-text';

/** One message of the texts in the folder `talks`. */
export interface Line {
  /** The two who talk, or the group's name alone. */
  circle: string[];
  /** Seconds. */
  time: number;
  from: string;
  /** For `readWords`. */
  words: string;
  /** A piece of an earlier line that it answers. */
  quoted?: string;
  isRevoked: boolean;
  /** Who hasn't read it yet. */
  unreadBy: string[];
}

const FOLDER = 'sandbox/world/chats/talks';
/** Between two messages in a row. */
const SECONDS_TO_TYPE = 20;

/** All talks, the oldest message first. */
export function readTalks(): Line[] {
  return readdirSync(FOLDER)
    .flatMap((name) => readFileSync(`${FOLDER}/${name}`, 'utf8').split(/^== /m).slice(1))
    .flatMap(readTalk)
    .sort((one, other) => one.time - other.time);
}

/**
 * Its first line names the circle. Then come times, each with what was said from then on, and before
 * the first new message a line that begins with "~" and names those who haven't been there since.
 * What is said can begin with 【撤回】, when it was taken back, or with 「a piece of what it answers」.
 */
function readTalk(talk: string): Line[] {
  const [names, ...rows] = talk.split('\n').filter(Boolean);
  const lines: Line[] = [];
  let time = 0;
  let unreadBy: string[] = [];
  for (const row of rows) {
    const [, head, text = ''] = row.match(/^(.+?)：(.+)$/) ?? [];
    if (!head) time = readTime(row);
    else if (head.startsWith('~')) unreadBy = text.split('、');
    else {
      const [, revoked, quoted, words] = text.match(/^(【撤回】)?(?:「(.+?)」)?(.+)$/) ?? [];
      const isRevoked = revoked !== undefined;
      lines.push({
        circle: names.split('、'),
        time,
        from: head,
        words,
        quoted,
        isRevoked,
        unreadBy,
      });
      time += SECONDS_TO_TYPE;
    }
  }
  return lines;
}

/** "42分钟前", or "3天前 18:05" on Chinese clocks. */
function readTime(text: string): number {
  const [, count, unit, clock] = text.match(/^(\d+)(分钟|天)前(?: (\d\d:\d\d))?$/) ?? [];
  if (!count) throw new Error(`No time of a talk: ${text}`);
  const now = Date.now() / 1000;
  if (unit === '分钟') return now - Number(count) * 60;
  const day = dayText(new Date((now - Number(count) * 24 * 3600) * 1000));
  return Date.parse(`${day}T${clock}:00+08:00`) / 1000;
}
