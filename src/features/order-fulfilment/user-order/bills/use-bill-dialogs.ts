import { useEffect, useState } from 'react';
import type { OrderStage } from '@/services/api/drone-order';
import { getConfirmableStages } from './stage-kinds';

/** Which of the bills are open in a dialog. They follow the order while it is. */
export function useBillDialogs(stages: OrderStage[]) {
  /** The bills as they were at the opening: they can change just before a press. */
  const [read, setRead] = useState(stages);
  const [confirmId, setConfirmId] = useState<string>();
  const [batchConfirmVisible, setBatchConfirmVisible] = useState(false);
  const [hasChanged, setHasChanged] = useState(false);

  function readNow(bills: OrderStage[], isChanged: boolean) {
    setRead(bills);
    setHasChanged(isChanged);
  }

  const confirmableStages = getConfirmableStages(stages);
  const confirmStage = confirmableStages.find(({ stageId }) => stageId === confirmId);
  useEffect(() => {
    // Else the dialog would open by itself when the pilot pushes the bill anew.
    if (!confirmStage) setConfirmId(undefined);
  }, [confirmStage]);

  return {
    confirmableStages,
    confirmStage,
    batchConfirmVisible,
    /** What the open dialog shows isn't what the person had read before. */
    hasChanged,
    openOne({ stageId }: OrderStage) {
      readNow(stages, false);
      setConfirmId(stageId);
    },
    openAll() {
      readNow(stages, false);
      setBatchConfirmVisible(confirmableStages.length > 0);
    },
    close() {
      setConfirmId(undefined);
      setBatchConfirmVisible(false);
    },
    /** Has the person read the bills again, and tells whether a dialog still shows them. */
    showAnew(bills: OrderStage[]): boolean {
      readNow(bills, true);
      const isOpen = ({ stageId }: OrderStage) => stageId === confirmId;
      return batchConfirmVisible || getConfirmableStages(bills).some(isOpen);
    },
    /** The bills as the person has read them. One that came later was never read. */
    asRead: (bills: OrderStage[]): OrderStage[] =>
      bills.map(({ stageId }) => read.find((bill) => bill.stageId === stageId) ?? { stageId }),
  };
}
