/**
 * Defines the events that the demo pages send each other: the names they go by, and a factory that
 * stamps each one with its sender and time.
 */
export type DemoPage = 'demo1' | 'demo2' | 'demo3';

/**
 * These differ from the type inside an event: 'app:counter' is the name, 'counter' the type.
 */
export const EventNames = {
  MESSAGE: 'app:message',
  COUNTER: 'app:counter',
  DATA_UPDATE: 'app:data:update',
  USER_LOGIN: 'app:user:login',
  NAVIGATION: 'app:navigation',
} as const;

/**
 * The fields are spread after type and from and would overwrite them if they used those names; the
 * timestamp comes last and cannot be replaced.
 */
const build = <Type extends string, Fields extends object>(
  type: Type,
  from: DemoPage,
  fields: Fields,
) => ({ type, from, ...fields, timestamp: Date.now() });

export const EventFactory = {
  createMessage: (from: DemoPage, message: string) => build('message', from, { message }),
  createCounter: (from: DemoPage, count: number) => build('counter', from, { count }),
  createDataUpdate: (from: DemoPage, dataType: string, data: unknown) =>
    build('data:update', from, { dataType, data }),
  createUserLogin: (from: DemoPage, userId: string, username: string) =>
    build('user:login', from, { userId, username }),
  createNavigation: (from: DemoPage, target: string, params: Record<string, unknown>) =>
    build('navigation', from, { target, params }),
};

/**
 * Taken from the factory, so a changed field there reaches the readers of the event as a type
 * error.
 */
export type MessageEvent = ReturnType<typeof EventFactory.createMessage>;
export type CounterEvent = ReturnType<typeof EventFactory.createCounter>;
