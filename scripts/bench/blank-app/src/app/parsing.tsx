/*
 * Times two parsers on the same text during the first render and shows the ratio of their total
 * times, which the bench script reads from the status element.
 */
import { useState } from 'react';
import { Text } from 'react-native';
import { parseResponseJson } from '../../../../../src/core/http/id-safe-json';

const ROWS = 5200;
const RUNS = 40;

/** Shows how much longer the id-safe parsing of a 1 MB answer takes than plain parsing. */
export default function Parsing() {
  const [factor] = useState(measureFactor);
  return <Text role="status">{factor.toFixed(2)}</Text>;
}

function measureFactor() {
  // The long id is put in as text: it exceeds what a JavaScript number holds exactly, so stringify
  // couldn't write it from one.
  const text = JSON.stringify(Array(ROWS).fill(ROW)).replace(/Id":0/g, 'Id":1873920456132732832');
  let safe = 0;
  let plain = 0;
  for (let run = 0; run < RUNS; run++) {
    safe += timeOf(() => parseResponseJson(text));
    plain += timeOf(() => JSON.parse(text));
  }
  return safe / plain;
}

function timeOf(work: () => void) {
  const start = performance.now();
  work();
  return performance.now() - start;
}

const ROW = {
  orderId: 0,
  userId: 0,
  title: '春耕水稻田植保作业',
  address: '安徽省安庆市桐城市新渡镇',
  amount: 12800,
  images: ['drone/1.webp', 'drone/2.webp'],
  distance: 3.25,
};
