import type { Position } from '../world/distance';
import { type Account, accountByPhone } from '../world/people';
import type { World } from '../world/world';
import { type Fields, Refusal } from './api-router';

export const readText = (value: unknown): string => String(value ?? '').trim();

/** A text that must not be empty; the refusal names it. */
export function readLimitedText(value: unknown, name: string, maxLength: number): string {
  const text = readText(value);
  const { length } = [...text];
  if (length === 0 || length > maxLength) throw new Refusal(`${name}须为 1 到 ${maxLength} 字`);
  return text;
}

/** A list of texts travels as its JSON text. */
export function readTexts(value: unknown, name: string): string[] {
  try {
    const list: unknown = JSON.parse(String(value));
    if (Array.isArray(list) && list.every((item) => item && typeof item === 'string')) return list;
  } catch {}
  throw new Refusal(`${name}格式有误`);
}

export function readCount(value: unknown, otherwise: number): number {
  const count = Number(value ?? otherwise);
  if (!Number.isInteger(count) || count < 1) throw new Refusal('查询数量有误');
  return count;
}

export function readPhone(value: unknown): string {
  const phone = readText(value);
  if (!/^1[3-9]\d{9}$/.test(phone)) throw new Refusal('手机号格式有误');
  return phone;
}

/** Degrees come as numbers or as their texts. */
export function readPosition(fields: Fields): Position {
  const lon = Number(readText(fields.lon) || Number.NaN);
  const lat = Number(readText(fields.lat) || Number.NaN);
  if (!(Math.abs(lon) <= 180 && Math.abs(lat) <= 90)) throw new Refusal('位置坐标有误');
  return { lon, lat };
}

/** The key of a picture that was uploaded, or of one that was there before. */
export function readPicture(
  { objects }: World,
  value: unknown,
  name: string,
  known: readonly string[] = [],
): string {
  const key = readText(value);
  if (!objects.has(key) && !known.includes(key)) throw new Refusal(`${name}不存在，请重新上传`);
  return key;
}

/** Whoever tries the app names a person by the login phone. */
export function findByPhone(world: World, phone: unknown): Account {
  const account = accountByPhone(world.accounts, phone);
  if (!account) throw new Refusal('没有这个手机号的用户');
  return account;
}
