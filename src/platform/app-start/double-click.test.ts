import { ignoreStrayClicks } from './double-click';

const onPress = jest.fn();

function addButton(name: string) {
  const button = document.createElement('div');
  button.tabIndex = 0;
  button.innerHTML = '<span></span><span></span>';
  button.addEventListener('click', () => onPress(name));
  document.body.append(button);
  return [...button.children];
}

test('only the button that was pressed first gets the rest of a double click', () => {
  ignoreStrayClicks();
  const [icon, title] = addButton('这页');
  const [next] = addButton('下页');
  const click = (target: Element, detail: number) =>
    target.dispatchEvent(new MouseEvent('click', { bubbles: true, detail }));
  click(icon, 1);
  click(title, 2);
  click(next, 3);
  click(next, 4);
  click(next, 1);
  expect(onPress.mock.calls.flat()).toEqual(['这页', '这页', '下页']);
});
