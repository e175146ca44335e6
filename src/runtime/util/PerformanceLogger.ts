/** Times the steps of the start. One instance serves the process. */
class Marks {
  private readonly timestamps = new Map<string, number>();
  private readonly durations = new Map<string, number>();

  markStart(name: string): void {
    this.timestamps.set(name, Date.now());
  }

  markEnd(name: string): void {
    const startedAt = this.timestamps.get(name);
    if (startedAt !== undefined) this.durations.set(name, Date.now() - startedAt);
  }

  getAllMetrics(): Record<string, number> {
    return Object.fromEntries(this.durations);
  }
}

export const PerformanceLogger = new Marks();
