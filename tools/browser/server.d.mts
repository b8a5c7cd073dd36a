export function startServer(port: number): Promise<{ address: string; close(): Promise<void> }>;
