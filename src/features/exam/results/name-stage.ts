/*
 * Names a stage by its bank: whatever isn't theory becomes 综合问答.
 */
import type { ExamStageResult } from '@/services/api/caac';

export const nameStage = ({ bank }: Pick<ExamStageResult, 'bank'>) =>
  bank === 'theory' ? '理论机考' : '综合问答';
