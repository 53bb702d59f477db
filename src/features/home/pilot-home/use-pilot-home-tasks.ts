/*
 * Asks for the first two tasks of the chosen tab and maps open orders and the pilot's own orders
 * to one task shape. The tab selects a function in `FETCHES`, which `useRecord` runs. `refresh`
 * then chooses between the record's two ways of loading again.
 */
import {
  mapPendingOrderToHomeTask,
  mapPilotOrderToHomeTask,
  type PilotHomeTask,
} from '@/features/pilot-workbench/tasks/pilot-home-task';
import { useRecord } from '@/hooks/use-record';
import { fetchPendingOrderList } from '@/services/api/open-order';
import { fetchPilotOrderList } from '@/services/api/pilot-order';

export interface PilotHomeTasks {
  tasks: PilotHomeTask[];
  loading: boolean;
  /** Stands in place of the tasks. */
  error?: string;
  /** Completes with `false` when the load failed; a silent one keeps what is shown. */
  refresh: (options?: { silent?: boolean }) => Promise<boolean>;
}

/** A first look at the tasks of one state. */
export function usePilotHomeTasks(tab: PilotHomeTask['status']): PilotHomeTasks {
  const { data, loading, error, ...record } = useRecord(() => FETCHES[tab](), [tab], {
    about: 'orders',
    failureText: '加载任务失败',
  });
  const refresh: PilotHomeTasks['refresh'] = ({ silent } = {}) =>
    silent ? record.refresh() : record.reload();

  // The list is empty while there is no data, so a caller has to look at `loading` and `error`
  // before reading that as no tasks.
  return { tasks: data ?? [], loading, error, refresh };
}

const PILOT_HOME_TASK_PREVIEW_SIZE = 2;
const PREVIEW = { pageNum: 1, pageSize: PILOT_HOME_TASK_PREVIEW_SIZE };

const FETCHES: Record<PilotHomeTask['status'], () => Promise<PilotHomeTask[]>> = {
  new: async () => (await fetchPendingOrderList(PREVIEW)).list.map(mapPendingOrderToHomeTask),
  pending: () => fetchOwnTasks('accepted', 'pending'),
  working: () => fetchOwnTasks('progress', 'working'),
};

/**
 * Both names of the state are needed: `status` selects the orders in the request, `tab` goes to
 * the mapper.
 */
async function fetchOwnTasks(status: string, tab: 'pending' | 'working') {
  const { list } = await fetchPilotOrderList({ status, ...PREVIEW }, { showLoading: false });
  return list.map((order) => mapPilotOrderToHomeTask(order, tab));
}
