/*
 * Finds the first mistake in a template form and shows it as a toast. The checks run from the name
 * through the ranges, for lifting only, to the rows of the ladder. Each helper returns a message,
 * or undefined when it has nothing to object to.
 */
import { toast } from '@/core/toast';
import { parseNum } from './parse-num';
import { getFilledRows, type LadderFormRow, type QuoteForm } from './quote-form-state';
import { LIFTING } from './quote-types';

/** Tells the first mistake in a toast, and whether there was none. */
export function validateQuoteForm(quoteType: number, form: QuoteForm): boolean {
  const mistake = findMistake(quoteType, form);
  if (mistake) toast.error(mistake);
  return !mistake;
}

const HEIGHT_MISTAKES: RangeMistakes = {
  noStart: '请填写完整的高低落差',
  noEnd: '请填写完整的高低落差',
  negative: '高低落差不能为负数',
  reversed: '高低落差最低值不能大于最高值',
};
const DISTANCE_MISTAKES: RangeMistakes = {
  noStart: '请填写完整的运距',
  noEnd: '请填写完整的运距',
  negative: '运距不能为负数',
  reversed: '运距最小值不能大于最大值',
};
const QUANTITY_MISTAKES: RangeMistakes = {
  noStart: '请输入起始值',
  noEnd: '请输入结束值',
  negative: '区间值不能为负数',
  reversed: '起始值不能大于结束值',
};

function findMistake(quoteType: number, form: QuoteForm): string | undefined {
  if (!form.name.trim()) return '请输入模板名称';
  // For other kinds of work the ranges are ignored, whatever they hold.
  if (quoteType === LIFTING.quoteType) {
    const mistake =
      findRangeMistake(form.heightStart, form.heightEnd, HEIGHT_MISTAKES) ??
      findRangeMistake(form.distStart, form.distEnd, DISTANCE_MISTAKES);
    if (mistake) return mistake;
  }
  const rows = getFilledRows(form.ladder);
  if (rows.length === 0) return '请至少填写一条阶梯报价';
  const mistakes = rows.map(findRowMistake);
  // The position counts filled rows only: with a blank row first and a faulty one second, the
  // message speaks of step 1.
  const position = mistakes.findIndex(Boolean);
  return position < 0 ? undefined : `第${position + 1}条阶梯：${mistakes[position]}`;
}

function findRowMistake({ start, end, unit, price }: LadderFormRow): string | undefined {
  const mistake = findRangeMistake(start, end, QUANTITY_MISTAKES);
  if (mistake) return mistake;
  if (!unit.trim()) return '请输入单位';
  // A price that cannot be read counts as 0 and is refused like one.
  if (!((parseNum(price) ?? 0) > 0)) return '请输入有效的单价';
}

type RangeMistakes = Record<'noStart' | 'noEnd' | 'negative' | 'reversed', string>;

/**
 * Both ends must be readable before they are compared. Zero is allowed, and so are equal ends such
 * as 3 to 3.
 */
function findRangeMistake(start: string, end: string, mistakes: RangeMistakes) {
  const from = parseNum(start);
  const to = parseNum(end);
  if (from === undefined) return mistakes.noStart;
  if (to === undefined) return mistakes.noEnd;
  if (from < 0 || to < 0) return mistakes.negative;
  if (from > to) return mistakes.reversed;
}
