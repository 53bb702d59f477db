/*
 * Fetches, checks and saves a pilot's homepage, and pages through the reviews of a pilot. Answers
 * pass through the readers of the answers module; the own homepage also goes through readShown
 * with a message for failure, which the public one does not. Saving does not run the check itself,
 * so callers validate first and save only when no message comes back.
 */
import { request } from '@/core/http';
import { pageOf } from './paging';
import { toOwnHomepage, toPilotEvaluation, toPublicHomepage } from './pilot-homepage-answers';
import { readShown } from './read-shown';

export type PilotHomepage = ReturnType<typeof toPublicHomepage>;
export type PilotEvaluation = ReturnType<typeof toPilotEvaluation>;

interface HomepageUpdate {
  introduce: string;
  droneUrl: string[];
  /** Certificates stay as they are without it. */
  licenseUrl?: string[];
  serviceType: string[];
}

interface EvaluationQuery {
  pilotId: string;
  pageNum?: number;
  pageSize?: number;
}

/**
 * This limit and the one for photos are also written out in the messages below, so change both
 * places together.
 */
const MAX_INTRODUCTION_LENGTH = 500;
const MAX_DRONE_PHOTOS = 3;
const DEFAULT_PAGE_SIZE = 10;
const MAX_PAGE_SIZE = 50;

export async function fetchPilotHomepage() {
  const url = '/api/v1/user/pilot/homepage';
  const answer = await request(url, { method: 'POST', showLoading: false });
  return readShown(answer, toOwnHomepage, '获取主页信息失败');
}

export async function fetchPilotPublicHomepage(data: { userId: string }): Promise<PilotHomepage> {
  const url = '/api/v1/user/pilot/publicHomepage';
  return toPublicHomepage(await request(url, { method: 'POST', data, showLoading: false }));
}

/** The first thing that keeps a homepage from being saved. */
export function validateHomepageUpdateParams(update: HomepageUpdate): string | undefined {
  const introduction = update.introduce.trim();
  if (!introduction) return '请输入飞手简介';
  // Length counts UTF-16 units after trimming, so many emoji use up two or more of the 500.
  if (introduction.length > MAX_INTRODUCTION_LENGTH) return '飞手简介不能超过500字';
  // A missing list is treated like an empty one, here and for the service types.
  if (!update.droneUrl?.length) return '请上传无人机照片';
  if (update.droneUrl.length > MAX_DRONE_PHOTOS) return '无人机照片最多上传3张';
  if (!update.serviceType?.length) return '请选择服务类型';
  return undefined;
}

/**
 * Lists travel as JSON texts. An empty licenseUrl is still sent, as '[]', because an empty array
 * is truthy; only leaving it out keeps it from being turned into a text.
 */
export async function updatePilotHomepage(update: HomepageUpdate): Promise<void> {
  await request('/api/v1/user/pilot/homepage/update', {
    method: 'POST',
    data: {
      introduce: update.introduce.trim(),
      droneUrl: JSON.stringify(update.droneUrl),
      licenseUrl: update.licenseUrl && JSON.stringify(update.licenseUrl),
      serviceType: JSON.stringify(update.serviceType),
    },
    loadingText: '正在保存...',
  });
}

/**
 * A page number or size of 0 falls back like a missing one, to page 1 and 10 reviews. Larger sizes
 * are capped, so 100 asks for 50.
 */
export async function fetchPilotEvaluationList(query: EvaluationQuery) {
  const answer = await request('/api/v1/user/pilot/evaluation/list', {
    method: 'POST',
    data: {
      pilotId: query.pilotId,
      pageNum: query.pageNum || 1,
      pageSize: Math.min(query.pageSize || DEFAULT_PAGE_SIZE, MAX_PAGE_SIZE),
    },
    showLoading: false,
  });
  return pageOf(toPilotEvaluation)(answer);
}

export function getServiceTypeText(types?: string[]): string {
  return types?.length ? types.join('、') : '未选择服务类型';
}

export function getQuoteRuleText(rules?: string[]): string {
  return rules?.length ? rules.join('\n') : '未设置报价规则';
}
