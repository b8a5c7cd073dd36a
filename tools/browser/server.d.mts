/**
 * Types `startServer` for TypeScript callers: the promise gives the address and `close`.
 */
export function startServer(): Promise<{ address: string; close(): Promise<void> }>;
