/**
 * Keeps a short log in memory and writes its entries as text. The level methods all go through
 * add, which stamps the time and drops the oldest entry beyond the limit; the readers work on the
 * same list. The shared instance at the end is what the app logs to, while tests can make their
 * own.
 */
type LogLevel = 'info' | 'warn' | 'error' | 'debug';

interface LogEntry {
  level: LogLevel;
  message: string;
  /** Milliseconds since the epoch. */
  timestamp: number;
  extra?: unknown;
}

const MAX_ENTRIES = 100;

/** The last log entries, in memory only. */
export class Logger {
  private entries: LogEntry[] = [];

  info = (message: string, extra?: unknown) => this.add('info', message, extra);
  warn = (message: string, extra?: unknown) => this.add('warn', message, extra);
  error = (message: string, extra?: unknown) => this.add('error', message, extra);
  debug = (message: string, extra?: unknown) => this.add('debug', message, extra);

  /** Requests and answers hold tokens and personal data, so they are never kept. */
  http(): void {}

  getLogs(): LogEntry[] {
    // A copy, so that a caller who sorts or cuts the list doesn't change the log; the entries in
    // it are shared.
    return [...this.entries];
  }

  clearLogs(): void {
    this.entries = [];
  }

  getRecentErrors(count = 10): LogEntry[] {
    const errors = this.entries.filter(({ level }) => level === 'error');
    // Without the lower bound, 6 errors and a count of 10 would give slice(-4), which drops the
    // two oldest.
    return errors.slice(Math.max(0, errors.length - count));
  }

  formatMessage({ level, message, timestamp, extra }: LogEntry): string {
    const line = `[${new Date(timestamp).toISOString()}] [${level.toUpperCase()}] ${message}`;
    return extra === undefined ? line : `${line}\n${toText(extra)}`;
  }

  private add(level: LogLevel, message: string, extra: unknown): void {
    this.entries.push({ level, message, timestamp: Date.now(), extra });
    if (this.entries.length > MAX_ENTRIES) this.entries.shift();
  }
}

function toText(extra: unknown): string {
  try {
    return JSON.stringify(extra, null, 2);
  } catch {
    return String(extra);
  }
}

export const logger = new Logger();
