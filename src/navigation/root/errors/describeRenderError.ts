const TOLD_BY_NAME = ['message', 'name', 'stack'];

/** What a render error's report says beside the error itself. */
export function describeRenderError(error: Error, componentStack?: string | null) {
  const lines = (componentStack ?? '')
    .split('\n')
    .map((line) => line.trim())
    .filter(Boolean);
  const params: Record<string, unknown> = {
    message: error?.message,
    name: error?.name,
    stack: error?.stack,
    componentStack,
    componentStackArray: lines,
    errorComponent: lines[0]?.replace('in ', '') || 'Unknown',
  };
  for (const key of Object.getOwnPropertyNames(error ?? {})) {
    if (TOLD_BY_NAME.includes(key)) continue;
    try {
      const value = (error as unknown as Record<string, unknown>)[key];
      if (value !== undefined && value !== null && typeof value !== 'function')
        params[`error_${key}`] = value;
    } catch {
      // A property that can't be read is left out.
    }
  }
  return params;
}
