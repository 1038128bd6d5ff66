/** What somebody wrote, inside a control: it shows, but a press on the control is reported without it. */
export const Written = ({ text }: { text?: string | null }) => text;
