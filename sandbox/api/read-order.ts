/*
 * Turns the body of a drone order into a checked request, or throws a refusal at the first thing
 * that does not fit. Who orders, the site and the service are settled first, because the specs are
 * compared with that service. Small readers then handle one wish each. Most leave a missing value
 * undefined, so that a wish left out stays apart from one that was answered, while channel,
 * appointment and specs must be there.
 */
import { type Fields, Refusal } from '../http/api-router';
import { readPicture, readText } from '../http/fields';
import { findOwnAddress } from '../world/addresses';
import { type Appointment, onDay, withinDays } from '../world/appointment';
import type { OrderRequest, OrderWishes } from '../world/drone-orders';
import { findById } from '../world/ids';
import type { Account } from '../world/people';
import type { ServiceItem } from '../world/services';
import type { World } from '../world/world';

const CHANNELS: readonly OrderRequest['channel'][] = ['default', 'code', 'bigadmin'];
const MAX_QUANTITY = 9999;
const MAX_REMARK_LENGTH = 200;
const MAX_PHOTOS = 9;
const DAY_LENGTH = 'yyyy-mm-dd'.length;

/** Checks what a user orders. */
export function readOrder(world: World, user: Account, body: Fields): OrderRequest {
  if (!user.realPerson) throw new Refusal('请先完成实名认证后再下单');
  const site = findOwnAddress(world.addresses, user, body.addressId);
  if (!site) throw new Refusal('作业地址不存在，请重新选择');
  const service = findById(world.services, body.serviceItemId);
  if (!service) throw new Refusal('服务不存在或已下架，请重新选择');
  return {
    user,
    ...readChannel(user, body),
    site,
    service,
    wantedPilot: readPilot(world, user, body.pilotId),
    userSignature: readPicture(world, body.userSignature, '合同签名'),
    wishes: {
      customSpecsSnap: readSpecs(service, body.customSpecsSnap),
      ...readAppointment(body),
      accompanying: readFlag(body.accompanying),
      meal: readFlag(body.meal),
      stay: readFlag(body.stay),
      remark: readRemark(body.remark),
      workSceneImages: readPhotos(world, body.workSceneImages),
      staySceneImages: readPhotos(world, body.staySceneImages),
      amount: readOffer(body.amount),
    },
  };
}

/**
 * Only 'bigadmin' carries a kaId, and it must equal the one on the user's account, so nobody
 * orders under that of another. The other channels drop a kaId that was sent.
 */
function readChannel(user: Account, body: Fields): Pick<OrderRequest, 'channel' | 'kaId'> {
  const channel = CHANNELS.find((known) => known === body.channel);
  if (!channel) throw new Refusal('下单渠道有误');
  if (channel !== 'bigadmin') return { channel };
  const kaId = readText(body.kaId);
  if (!kaId || kaId !== user.kaId) throw new Refusal('大客户信息有误，请重新登录后再试');
  return { channel, kaId };
}

function readPilot({ accounts, pilots }: World, user: Account, id: unknown): Account | undefined {
  if (id === undefined) return undefined;
  const pilot = findById(accounts, id);
  if (!pilot || !pilots.has(pilot)) throw new Refusal('飞手不存在或尚未通过审核，请重新选择');
  // Compares the objects themselves, so the user has to be the very account held in the world's
  // list.
  if (pilot === user) throw new Refusal('不能指定自己为飞手');
  return pilot;
}

/** A quantity for each of the service's own, in their order; without them the app names its own. */
function readSpecs({ customSpecs }: ServiceItem, value: unknown): OrderWishes['customSpecsSnap'] {
  // Anything but a list becomes one empty spec, whose value turns into NaN and fails the check
  // below. A null entry fails in the same way instead of throwing.
  const specs = (Array.isArray(value) ? value : [{}]).map((spec: Fields | null) => ({
    desc: readText(spec?.desc),
    value: Number(spec?.value),
    unit: readText(spec?.unit),
  }));
  const isWhole = specs.every(
    (it) =>
      it.desc && it.unit && Number.isInteger(it.value) && it.value > 0 && it.value <= MAX_QUANTITY,
  );
  // Compared place by place: the same specs in another order are refused. A service without specs
  // of its own accepts the names that were sent.
  const fits =
    customSpecs.length === 0 ||
    (specs.length === customSpecs.length &&
      customSpecs.every(({ desc, unit }, i) => specs[i].desc === desc && specs[i].unit === unit));
  if (!isWhole || !fits) throw new Refusal('服务规格有误，请重新选择服务');
  return specs;
}

function readAppointment({ appointmentType, ...body }: Fields): Appointment {
  if (appointmentType === 'fixed') {
    const fixedTime = readText(body.fixedTime);
    checkDay(fixedTime.slice(0, DAY_LENGTH));
    // What follows the ten characters of the day must be a space and a full time: ' 08:30:00'
    // passes, ' 24:00:00' and ' 08:30' do not.
    if (!/^ ([01]\d|2[0-3])(:[0-5]\d){2}$/.test(fixedTime.slice(DAY_LENGTH))) {
      throw new Refusal('作业时间格式有误');
    }
    return onDay(fixedTime);
  }
  if (appointmentType !== 'interval') throw new Refusal('预约方式有误');
  const [firstDay, lastDay] = [readText(body.startTime), readText(body.endTime)];
  checkDay(firstDay);
  checkDay(lastDay);
  // Days written year first compare as text in the order of time. The same day twice is a range of
  // one day.
  if (lastDay < firstDay) throw new Refusal('结束时间不能早于开始时间');
  return withinDays(firstDay, lastDay);
}

/** Today is over when it is over everywhere: whoever tries the app may live in any time zone. */
function checkDay(day: string) {
  const date = new Date(`${day}T00:00:00Z`);
  // A day such as 30 February may roll over into March, so the date is written out again and
  // compared. NaN has to be ruled out first, as toISOString throws on an invalid date.
  const exists = !Number.isNaN(date.getTime()) && date.toISOString().startsWith(`${day}T`);
  if (!exists) throw new Refusal('作业时间格式有误');
  // Twelve hours back is the clock of the zone furthest behind UTC. At 09:00 UTC it is 21:00 of
  // the day before there, so that day still passes; at 13:00 UTC it no longer does.
  const halfADayAgo = new Date(Date.now() - 12 * 3600_000);
  if (day < halfADayAgo.toISOString().slice(0, DAY_LENGTH))
    throw new Refusal('作业时间不能早于今天');
}

function readFlag(value: unknown): number | undefined {
  // Only the numbers themselves count: true or '1' is refused.
  if (value !== undefined && value !== 0 && value !== 1) throw new Refusal('作业条件有误');
  return value;
}

function readRemark(value: unknown): string | undefined {
  if (value === undefined) return undefined;
  const remark = String(value);
  if (remark.length > MAX_REMARK_LENGTH) throw new Refusal('需求描述不能超过 200 字');
  return remark;
}

function readPhotos(world: World, value: unknown): string[] | undefined {
  if (value === undefined) return undefined;
  // An empty list is allowed and stays an empty list.
  if (!Array.isArray(value) || value.length > MAX_PHOTOS) throw new Refusal('照片最多 9 张');
  return value.map((key) => readPicture(world, key, '现场照片'));
}

function readOffer(value: unknown): number | undefined {
  if (value === undefined) return undefined;
  const text = readText(value);
  // Whole fen without sign, point or leading zero: '150' gives 150, while '1.5', '0' and '015'
  // give 0 and are refused. Numbers too large to be held exactly are refused as well.
  const fen = /^[1-9]\d*$/.test(text) ? Number(text) : 0;
  if (fen === 0 || !Number.isSafeInteger(fen)) throw new Refusal('出价金额有误');
  return fen;
}
