import type { MarketingDisplay, MarketingPageContent } from '../types';

interface Registration extends MarketingDisplay {
  /** Changes with each clearing, which content still on its way must not outlive. */
  turn: number;
  /** Cleared while another display of the name was in front, so that it missed the offers that followed. */
  isBehind: boolean;
}

/** Of several displays with one name, the last one registered gets the offers. */
export class Displays {
  private readonly byName = new Map<string, Registration[]>();

  has = (name: string | undefined): name is string => this.getFront(name) !== undefined;

  /** Gives a function that takes the display away; it tells whether the one behind it needs its content anew. */
  register(name: string, display: MarketingDisplay): () => boolean {
    const registration = { ...display, turn: 0, isBehind: false };
    this.byName.set(name, [...(this.byName.get(name) ?? []), registration]);
    return () => {
      const others = (this.byName.get(name) ?? []).filter((other) => other !== registration);
      registration.turn++;
      if (others.length) this.byName.set(name, others);
      else this.byName.delete(name);
      const front = this.getFront(name);
      const needsContent = front?.isBehind === true;
      if (front) front.isBehind = false;
      return needsContent;
    };
  }

  clear() {
    for (const registrations of this.byName.values()) {
      for (const registration of registrations) {
        if (!registration.clearContent) continue;
        registration.turn++;
        registration.isBehind = registration !== registrations.at(-1);
        registration.clearContent();
      }
    }
  }

  /** Gives the function that shows a page there, which does nothing once the display was cleared or has gone. */
  open(name: string | undefined): ((content: MarketingPageContent) => void) | undefined {
    const front = this.getFront(name);
    const turn = front?.turn;
    return front && ((content) => front.turn === turn && front.setContent(content));
  }

  private getFront = (name: string | undefined) => (name ? this.byName.get(name)?.at(-1) : undefined);
}
