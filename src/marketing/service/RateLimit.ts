/** Stops what sets itself off again and again by ways that nobody foresaw. */
export class RateLimit {
  private times: number[] = [];

  constructor(
    private readonly most: number,
    private readonly withinMs: number,
  ) {}

  allows(): boolean {
    const now = Date.now();
    this.times = this.times.filter((time) => now - time < this.withinMs);
    if (this.times.length >= this.most) return false;
    this.times.push(now);
    return true;
  }
}
