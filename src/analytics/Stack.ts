/** The names of the screens that the user went through, newest last. */
export class Stack {
  private names: string[] = [];

  get isEmpty(): boolean {
    return this.names.length === 0;
  }

  push(name: string) {
    this.names.push(name);
  }

  peek(): string | undefined {
    return this.names.at(-1);
  }

  /** The name below the newest. */
  take(): string | undefined {
    return this.names.at(-2);
  }
}
