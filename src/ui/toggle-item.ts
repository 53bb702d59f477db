/** Takes the item out of what is chosen, or puts it at the end. */
export const toggleItem = <Item>(chosen: readonly Item[], item: Item): Item[] =>
  chosen.includes(item) ? chosen.filter((other) => other !== item) : [...chosen, item];
