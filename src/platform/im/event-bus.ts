const handlers = new Map<string, Set<(payload: never) => void>>();

/** Carries events between any two places of the app; nothing of it leaves the device. */
export const TUIEventBus = {
  /** Gives the function that ends the subscription. */
  subscribe<Payload>(event: string, handler: (payload: Payload) => void): () => void {
    const subscribed = handlers.get(event) ?? new Set();
    handlers.set(event, subscribed.add(handler));
    return () => {
      subscribed.delete(handler);
    };
  },

  emit(event: string, payload: unknown) {
    for (const handle of [...(handlers.get(event) ?? [])]) handle(payload as never);
  },
};
