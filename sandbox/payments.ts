/** What people owe, and the payments that are on their way. */
export class Payments {}
