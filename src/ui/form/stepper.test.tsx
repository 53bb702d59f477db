/*
 * Runs the stepper inside a small parent that keeps its value, and records each `onChange` call in
 * an array. The checks therefore cover how often a number is reported as well as which one.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { type ComponentProps, useState } from 'react';
import { Stepper } from './stepper';

type Limits = Pick<ComponentProps<typeof Stepper>, 'min' | 'max' | 'step'>;

interface HolderProps {
  start: number;
  limits: Limits;
  reported: number[];
}

const box = () => screen.getByRole<HTMLInputElement>('textbox');
const button = (name: string) => screen.getByRole('button', { name });

/**
 * Hands each reported number back as `value`. With a fixed value the stepper would report the same
 * number again when the box is left.
 */
function Holder({ start, limits, reported }: HolderProps) {
  const [value, setValue] = useState(start);
  const change = (next: number) => {
    reported.push(next);
    setValue(next);
  };
  return <Stepper {...limits} label="面积" onChange={change} value={value} />;
}

function place(start: number, limits: Limits) {
  const reported: number[] = [];
  render(<Holder limits={limits} reported={reported} start={start} />);
  return reported;
}

// The box keeps what was typed, less all that is not a digit, while the parent gets the number
// within the limits. An empty text counts as 0 and is raised to 1.
test.each<[string, string, number[], string]>([
  ['12000', '12000', [9999], '9999'],
  ['', '', [1], '1'],
  ['0', '0', [1], '1'],
  ['-1.5 亩', '15', [15], '15'],
  ['007', '007', [7], '7'],
])('%j typed over a 5 shows %j, reports %j and ends as %s', (text, shown, expected, left) => {
  const reported = place(5, { min: 1 });
  fireEvent.focus(box());
  fireEvent.change(box(), { target: { value: text } });
  expect(box().value).toBe(shown);
  expect(reported).toEqual(expected);
  fireEvent.blur(box());
  expect(box().value).toBe(left);
  expect(reported).toEqual(expected);
});

test('the buttons go by the step up to the limits, also from a number that was typed', () => {
  const reported = place(9800, { min: 100, step: 100 });
  // The third press does nothing: 9800 goes to 9900, then 10000 is held to 9999 and the button is
  // disabled.
  for (let press = 0; press < 3; press++) fireEvent.click(button('增加面积'));
  expect(button('增加面积')).toHaveProperty('disabled', true);
  fireEvent.click(button('减少面积'));
  expect(reported).toEqual([9900, 9999, 9899]);

  fireEvent.focus(box());
  fireEvent.change(box(), { target: { value: '150' } });
  // From the typed 150 a step down would be 50, which is raised to 100.
  fireEvent.click(button('减少面积'));
  expect(box().value).toBe('100');
  expect(button('减少面积')).toHaveProperty('disabled', true);
  expect(reported.slice(3)).toEqual([150, 100]);
});
