const STEPS: Record<string, number> = { ArrowUp: -1, ArrowLeft: -1, ArrowDown: 1, ArrowRight: 1 };
const GROUP = '[role="radiogroup"], [role="tablist"], [role="toolbar"]';
const CHOICE = ':is([role="radio"], [role="tab"]):not([aria-disabled="true"])';
const CHOSEN = '[aria-checked="true"], [aria-selected="true"]';

/** Arrow keys move within a group of choices or tabs, which Tab passes in one step, however long it is. */
export function moveInGroup(event: KeyboardEvent) {
  const { key, target, altKey, ctrlKey, metaKey } = event;
  if (key === 'Tab') return setTabStops();
  const step = STEPS[key];
  if (!step || altKey || ctrlKey || metaKey || !(target instanceof HTMLElement)) return;
  const group = target.matches(CHOICE) && target.closest(GROUP);
  if (!group) return;
  const choices = findChoices(group);
  if (target.matches('[role="tab"]') && isColumn(choices) !== /Up|Down/.test(key)) return;
  event.preventDefault();
  choices.at((choices.indexOf(target) + step) % choices.length)?.focus();
}

/** Each group can be entered at the choice that has the focus or is made, else at the first one. */
function setTabStops() {
  for (const group of document.querySelectorAll(GROUP)) {
    const choices = findChoices(group);
    const focused = choices.find((choice) => choice === document.activeElement);
    const stop = focused ?? choices.find((choice) => choice.matches(CHOSEN)) ?? choices[0];
    for (const choice of choices) choice.tabIndex = choice === stop ? 0 : -1;
  }
}

const findChoices = (group: Element) => [...group.querySelectorAll<HTMLElement>(CHOICE)];

/** The keys across the tabs are left to scroll the page. */
const isColumn = ([first, second]: HTMLElement[]) => second?.offsetTop > first.offsetTop;
