/** Collapses whitespace and breaks lines as a browser does. */
export class WhitespaceCollapser {
  /** The latest piece of text; undefined at the start of a block. */
  private last?: { text: string };

  constructor(private readonly add: (text: { text: string }) => void) {}

  write(raw: string) {
    const text = raw.replace(/[ \t\r\n\f]+/g, ' ');
    this.put(!this.last || /[ \n]$/.test(this.last.text) ? text.replace(/^ /, '') : text);
  }

  /** An empty line holds a zero-width space, without which some platforms wouldn't show the line. */
  break() {
    if (!this.last || this.last.text === '\n') this.put('\u200b');
    this.put('\n');
  }

  end() {
    if (this.last) this.last.text = this.last.text.replace(/[ \n]$/, '');
    this.last = undefined;
  }

  private put(text: string) {
    if (text === '') return;
    this.last = { text };
    this.add(this.last);
  }
}
