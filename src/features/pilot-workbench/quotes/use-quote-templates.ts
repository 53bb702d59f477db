import { useEffectEvent, useRef } from 'react';
import { getErrorText } from '@/core/http';
import { toast } from '@/core/toast';
import { useOnReturn } from '@/hooks/use-on-return';
import { useOneTimeCall } from '@/hooks/use-one-time-call';
import { useRecord } from '@/hooks/use-record';
import { useSingleRun } from '@/hooks/use-single-run';
import { showAlert } from '@/platform/alert';
import { deletePilotQuote, fetchPilotQuoteList } from '@/services/api/pilot-quote';

/** The pilot's templates for one kind of work. */
export function useQuoteTemplates(quoteType: number) {
  const lastLoad = useRef(0);
  const { data: quotes, ...record } = useRecord(async () => {
    lastLoad.current += 1;
    const load = lastLoad.current;
    try {
      return (await fetchPilotQuoteList({ quoteType })).list;
    } catch (error) {
      // Nobody waits any more for one that another load has followed.
      if (load === lastLoad.current) toast.error('加载失败', getErrorText(error, '请稍后重试'));
      throw error;
    }
  }, [quoteType]);
  const { refresh, reload, change } = record;
  const { isRunning, run } = useSingleRun();
  const deleteOnce = useOneTimeCall();

  // "None" would deny the first template, which was saved a moment ago.
  useOnReturn(() => (quotes?.length ? refresh() : reload()));

  /** In the list that shows by now: the kind of work may have changed since the press. */
  const takeOut = useEffectEvent((id: string) => {
    change((list) => list.filter((quote) => String(quote.id) !== id));
    refresh();
  });

  async function remove(id: string) {
    try {
      await deleteOnce(
        () => deletePilotQuote({ id }),
        async () => {
          const { list } = await fetchPilotQuoteList({ quoteType });
          return !list.some((quote) => String(quote.id) === id);
        },
      );
    } catch (error) {
      toast.error('删除失败', getErrorText(error, '请稍后重试'));
      refresh();
      return;
    }
    toast.success('删除成功');
    takeOut(id);
  }

  function askToRemove(id: string) {
    if (isRunning()) return;
    showAlert('确认删除', '确定要删除该报价模板吗？删除后不可恢复。', [
      { text: '取消', style: 'cancel' },
      { text: '删除', style: 'destructive', onPress: () => run(() => remove(id)) },
    ]);
  }

  return { ...record, quotes, askToRemove };
}
