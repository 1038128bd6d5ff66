const RETRIES = 5;

const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/** Fetches a part of the map. A short loss of the connection is no failure yet. */
export async function load(url: string, signal?: AbortSignal): Promise<Response> {
  for (let attempt = 0; ; attempt++) {
    try {
      const answer = await fetch(url, { signal });
      // Where there is nothing to draw, there is no tile.
      if (answer.ok || answer.status === 404) return answer;
      throw new Error(`The map answered with ${answer.status}`);
    } catch (error) {
      if (signal?.aborted || attempt === RETRIES) throw error;
      await wait(1000 * 2 ** attempt);
    }
  }
}

export async function loadJson<Data>(url: string): Promise<Data> {
  const answer = await load(url);
  if (!answer.ok) throw new Error(`The map answered with ${answer.status}`);
  return answer.json();
}
