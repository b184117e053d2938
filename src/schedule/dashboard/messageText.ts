export type DashboardMessageLink = {
  /** Leads to a screen of the app; else the target is an address. */
  isInternal: boolean;
  label: string;
  target: string;
};

/** From the first "##" of a line to its last: links parted by "##,##". What follows on that line isn't shown. */
const linkBlock = /##(.*)##.*/;

/** Parts a message into what can be read and the links at its end. */
export function messageText(message: string): { text: string; links: DashboardMessageLink[] } {
  const block = linkBlock.exec(message)?.[1];
  if (block === undefined) return { text: message, links: [] };
  const links = block.split('##,##').map((link) => {
    const [kind, label = '', target = ''] = link.split('||');
    return { isInternal: kind === 'internal', label, target };
  });
  return { text: message.replace(linkBlock, ''), links };
}
