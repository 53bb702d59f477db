/*
 * Checks label and offered actions together for each status, with and without a deletion time. A
 * deletion time wins over the status: it changes the label and takes both actions away.
 */
import {
  canPilotAbandonStage,
  canPilotResubmitStage,
  getPilotStageStatusLabel,
} from './pilot-stage';

test.each([
  ['pilot_submitted', '', '待用户确认', '废弃'],
  ['user_rejected', '', '已驳回', '废弃 重提'],
  ['user_rejected', '2025-03-07 10:00:00', '已废弃', ''],
  ['pilot_submitted', '2025-03-07 10:00:00', '已废弃', ''],
  ['user_confirmed', '', '待支付', ''],
  ['paid', '', '已支付', ''],
  ['refunding', '', 'refunding', ''],
  ['', '', '-', ''],
  [undefined, undefined, '-', ''],
])('"%s", given up at "%s", reads "%s" and offers "%s"', (status, deletedAt, label, actions) => {
  const stage = { stageId: '1', status, deletedAt };
  expect(getPilotStageStatusLabel(stage)).toBe(label);
  // An action that isn't allowed leaves `false`, which is filtered out before joining.
  const offered = [canPilotAbandonStage(stage) && '废弃', canPilotResubmitStage(stage) && '重提'];
  expect(offered.filter(Boolean).join(' ')).toBe(actions);
});
