const STEPS: Record<string, number> = { ArrowUp: -1, ArrowLeft: -1, ArrowDown: 1, ArrowRight: 1 };
const RADIO = '[role="radio"]:not([aria-disabled="true"])';

/** Arrow keys move within a group of choices, which Tab passes in one step, however long it is. */
export function moveInRadioGroup(event: KeyboardEvent) {
  const { key, target, altKey, ctrlKey, metaKey } = event;
  if (key === 'Tab') return setTabStops();
  const step = STEPS[key];
  if (!step || altKey || ctrlKey || metaKey || !(target instanceof HTMLElement)) return;
  const group = target.matches(RADIO) && target.closest('[role="radiogroup"]');
  if (!group) return;
  event.preventDefault();
  const radios = findRadios(group);
  radios.at((radios.indexOf(target) + step) % radios.length)?.focus();
}

/** Each group can be entered at the choice that has the focus or is made, else at the first one. */
function setTabStops() {
  for (const group of document.querySelectorAll('[role="radiogroup"]')) {
    const radios = findRadios(group);
    const focused = radios.find((radio) => radio === document.activeElement);
    const checked = radios.find((radio) => radio.matches('[aria-checked="true"]'));
    const stop = focused ?? checked ?? radios[0];
    for (const radio of radios) radio.tabIndex = radio === stop ? 0 : -1;
  }
}

const findRadios = (group: Element) => [...group.querySelectorAll<HTMLElement>(RADIO)];
