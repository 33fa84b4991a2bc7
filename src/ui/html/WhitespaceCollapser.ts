/** Collapses whitespace and breaks lines as a browser does. */
export class WhitespaceCollapser {
  /** The end of the text since the last block. */
  private last?: { text: string };

  constructor(private readonly add: (text: { text: string }) => void) {}

  write(raw: string) {
    const text = raw.replace(/[ \t\r\n\f]+/g, ' ');
    this.put(!this.last || /[ \n]$/.test(this.last.text) ? text.replace(/^ /, '') : text);
  }

  /** An empty line holds a zero-width space: platforms differ on whether they show one without. */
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
