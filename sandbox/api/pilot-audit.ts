/*
 * Takes a person from applying as a pilot to the verdict. The pre-check fills the form with what
 * is known, the submit route tests the account's conditions before it reads and sends the
 * application, and a try call judges a waiting one. The account's pilotAuditStatus decides whether
 * a new application may be sent.
 */
import { type ApiRouter, type Fields, Refusal } from '../http/api-router';
import {
  findByPhone,
  readLimitedText,
  readPhone,
  readPicture,
  readText,
  readTexts,
} from '../http/fields';
import type { TryCalls } from '../http/try-calls';
import { findRegion } from '../world/addresses';
import type { Application } from '../world/applications';
import type { Account } from '../world/people';
import { quotesOf } from '../world/quotes';
import type { World } from '../world/world';

export function registerPilotAudit(router: ApiRouter, world: World, tryCalls: TryCalls) {
  const { applications, pilots, quotes } = world;

  router.post('/api/v1/user/profile/pilotPreCheck', ({ account }) => {
    const { application, auditReason = '' } = applications.find(account);
    // An application goes before the approved profile. With neither, the drone's type and name
    // stay undefined and both picture lists travel as "[]".
    const shown = application ?? pilots.get(account);
    return {
      auditStatus: account.pilotAuditStatus,
      auditReason,
      cardName: account.cardName,
      phone: application?.phone ?? account.phone,
      droneType: shown?.droneType,
      droneName: shown?.droneName,
      // Lists travel as JSON text.
      droneUrl: JSON.stringify(shown?.droneUrl ?? []),
      licenseUrl: JSON.stringify(shown?.licenseUrl ?? []),
    };
  });

  router.post('/api/v1/user/profile/pilotAuditSubmit', ({ account, body }) => {
    if (!account.realPerson) throw new Refusal('请先完成实名认证');
    if (quotesOf(quotes, account).length === 0) throw new Refusal('请先添加至少一条作业报价');
    // Statuses 1 and 2 block a new application; any other value goes on to the reading of the
    // body.
    if (account.pilotAuditStatus === 1) throw new Refusal('申请正在审核中，请勿重复提交');
    if (account.pilotAuditStatus === 2) throw new Refusal('您已通过飞手认证');
    // The body is read in full before send is called, so a refused field leaves the applications
    // as they were.
    applications.send(account, readApplication(world, account, body));
  });

  tryCalls.add(
    'pilot/judge',
    'A pilot\'s application is judged at once: approved, or refused with the "reason" that you give',
    { phone: '13800000007', reason: '执照照片不清晰，请重新拍摄后提交' },
    ({ body }) => {
      const account = findByPhone(world, body.phone);
      // A falsy answer from judge means that nothing was waiting for a verdict, and it becomes a
      // refusal instead of passing silently.
      if (!applications.judge(account, readText(body.reason))) {
        throw new Refusal('这位用户没有待审核的申请');
      }
    },
  );
}

function readApplication(world: World, account: Account, body: Fields): Application {
  const regionId = Number(body.regionId);
  if (!findRegion(regionId)) throw new Refusal('服务地区不存在，请重新选择');

  // Who applies again may send the pictures of the last time.
  const { application } = world.applications.find(account);
  // Keys from both earlier lists form one pool, which is handed over for drone and licence
  // pictures alike; without an earlier application it is empty.
  const known = [...(application?.droneUrl ?? []), ...(application?.licenseUrl ?? [])];
  const readPictures = (value: unknown, name: string) =>
    readTexts(value, name).map((key) => readPicture(world, key, name, known));
  return {
    phone: readPhone(body.phone),
    regionId,
    droneType: Number(body.droneType),
    droneName: readLimitedText(body.droneName, '无人机名称', 50),
    droneUrl: readPictures(body.droneUrl, '无人机照片'),
    licenseUrl: readPictures(body.licenseUrl, '执照照片'),
    serviceType: readTexts(body.serviceType, '服务类型'),
  };
}
