/*
 * Renders QuoteSection with made-up templates and compares the whole text of the document, so that
 * labels, numbers, order and left-out parts are checked at once.
 */
import { render } from '@testing-library/react';
import type { PilotHomepage } from '@/services/api/pilot-homepage';
import { QuoteSection } from './quote-section';

type Quote = PilotHomepage['quoteAgri'][number];

/**
 * Spread last, so a case can replace the empty quoteRule too.
 */
const quote = (id: number, templateName: string, rest: Partial<Quote> = {}): Quote => ({
  id,
  templateName,
  quoteRule: [],
  ...rest,
});

/**
 * Texts run together without separators: "1水稻农业植保" is number, name and kind.
 */
const shownText = () => document.body.textContent;

test('templates are numbered within their kind of work', () => {
  render(
    <QuoteSection
      quoteAgri={[quote(1, '水稻'), quote(2, '油菜')]}
      quoteHighAlt={[]}
      quoteTransport={[quote(3, '果筐')]}
    />,
  );
  expect(shownText()).toBe('1水稻农业植保2油菜农业植保1果筐吊运作业');
});

test('without any template visitors are told to ask', () => {
  render(<QuoteSection />);
  expect(shownText()).toBe('飞手暂未设置报价您可以联系飞手了解具体报价信息');
});

// Ranges of zeros and empty names add no text, but 0-50 is shown. Ladder steps come as objects or
// JSON text; cut-off JSON, 'null' and '' give no row.
test.each<[Partial<Quote>, string]>([
  [{ heightDiffMin: 0, heightDiffMax: 0, distanceMin: 0, distanceMax: 0, cropName: '' }, ''],
  [{ heightDiffMin: 0, heightDiffMax: 50 }, '高低落差0-50米'],
  [
    { heightDiffMin: 10, heightDiffMax: 20, distanceMin: 1, distanceMax: 3.5 },
    '高低落差10-20米，运距1-3.5公里',
  ],
  [{ cropName: '水稻' }, '适用：水稻'],
  [{ remark: '含药剂' }, '含药剂'],
  [
    {
      quoteRule: [
        { min: 0, max: 50, unit: '平米', price: 12.5 },
        '{"min":50,"max":200,"unit":"平米","price":"9"}',
        '{"min":',
        'null',
        '',
      ],
    },
    '0-50 平米¥12.5/平米50-200 平米¥9/平米',
  ],
])('of %j a card says "%s"', (fields, text) => {
  render(<QuoteSection quoteHighAlt={[quote(1, '外墙', fields)]} />);
  expect(shownText()).toBe(`1外墙高空清洗${text}`);
});
