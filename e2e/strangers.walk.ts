/*
 * Checks that what other people supply can't use the visitor's session to change a record. Each
 * walk takes a living kit and the address that would mark it as dead, puts this address where a
 * stranger could, and expects the kit to be alive at the end. The three ways in are the HTML of an
 * announcement, the picture of an offered rabbit and a scanned code. The records are planted and
 * read directly in the rabbitry's world, past the screen.
 */
import assert from 'node:assert/strict';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';

import { activeFarm } from '../server/records/World';
import type { Rabbitry } from '../server/handler';
import type { PageVisitor } from './harness/PageVisitor';
import { walk } from './harness/walk';

/**
 * The walks plant their content in this first account, so it has to be the one that the visitor
 * signs in with.
 */
const accountOf = (rabbitry: Rabbitry) => rabbitry.world().accounts[0]!;

/** A kit of the rabbitry, and the address that would mark it as dead. */
function victimOf(rabbitry: Rabbitry) {
  const { barn } = activeFarm(accountOf(rabbitry));
  // A `died` of 0 means alive. Spreading copies the list but not the kits, so the walks later read
  // `died` on the same object that was found here. At least one living kit has to exist.
  const kit = [...barn.kits.values()].find(({ died }) => !died)!;
  return { kit, death: `/server/admin/kits/${kit.id}/died` };
}

/**
 * A redirect from another host has to name the full address, so the path alone wouldn't lead back
 * to the app.
 */
const siteOf = ({ page }: PageVisitor) => new URL(page.url()).origin;

walk(
  'What strangers write into a notice leads nowhere',
  async ({ visitor, rabbitry, sent }) => {
    const { kit, death } = victimOf(rabbitry);
    // The notice tries the address as a link, a picture, a prefetch, a background and a refresh.
    // The rabbit's picture and the mail link are the counterpart: they have to go on working.
    accountOf(rabbitry).announcements = [
      {
        id: 1,
        title: 'From a stranger',
        content: `<a href="${death}">Read on</a>
        <img src="${death}">
        <link rel="prefetch" href="${death}">
        <p style="background: url(${death})">Greetings</p>
        <img alt="A rabbit" src="/server/media/breeders/blue.jpg">
        <meta http-equiv="refresh" content="0;url=${death}">
        <form action="https://stranger.example/"><button>Send</button></form>
        <script>top.location = 'https://stranger.example/'</script>
        <a href="mailto:help@quillmere.test">Write to us</a>`,
      },
    ];
    await visitor.signIn();
    await visitor.sees('From a stranger');
    const notice = visitor.page.frameLocator('iframe[title="From a stranger"]');
    // Three kinds of click, because the middle button and the Ctrl or Cmd key ask the browser for
    // a new tab instead of leading the frame elsewhere.
    await notice.getByText('Read on').click();
    await notice.getByText('Read on').click({ button: 'middle' });
    await notice.getByText('Read on').click({ modifiers: ['ControlOrMeta'] });
    await notice.getByText('Send').click();
    // The browser opens a page for a moment, and the mail program in its place.
    const mail = visitor.page.context().waitForEvent('page');
    // The wait for the new page was set up before this click, since an event that fires earlier
    // than its listener is missed.
    await notice.getByText('Write to us').click();
    await mail;
    // Gives a late request or a page that is still closing its time before pages and requests are
    // counted.
    await visitor.pause(500);
    await notice.getByText('Read on').waitFor();
    assert.equal(visitor.page.context().pages().length, 1);
    assert.deepEqual(sent('/died'), []);
    assert.equal(kit.died, 0);
    // A picture that failed to load has a natural width of 0.
    const width = await notice.getByAltText('A rabbit').evaluate('(picture) => picture.naturalWidth');
    assert.notEqual(width, 0);
  },
  {
    // The browser says what it has refused.
    expectedErrors: /sandboxed|Content Security Policy/,
    browserOnly: 'Only there does a notice share the page with the app.',
  },
);

walk(
  "The picture of an offered rabbit doesn't change a record, wherever it leads",
  async ({ visitor, rabbitry, answered }) => {
    const { kit, death } = victimOf(rabbitry);
    const elsewhere = 'https://pictures.example/rabbit.jpg';
    await visitor.page.route(elsewhere, (route) =>
      route.fulfill({ status: 302, headers: { location: siteOf(visitor) + death } }),
    );
    const world = rabbitry.world();
    const [, neighbour] = world.accounts;
    const [breeder] = activeFarm(neighbour!).barn.breeders.values();
    // Two offers are made: one picture names the address directly, the other reaches it through
    // the redirect above.
    for (const path of [siteOf(visitor) + death, elsewhere]) {
      const image = { name: '', path, oldImage: '', delete: false, temp: false };
      const id = world.nextId();
      const offered = { ...breeder!, id, name: 'A gift', image };
      world.transfers.set(id, { id, email: accountOf(rabbitry).email, breeder: offered });
    }
    await visitor.press('Breeder');
    await visitor.sees('A gift');
    await answered('/died');
    // One answer has arrived by now; the pause lets the second come in as well. Two refusals with
    // 403 prove that both pictures were really asked for, without which a living kit would show
    // nothing.
    await visitor.pause(500);
    assert.deepEqual(
      rabbitry.requests.filter(({ path }) => path.endsWith('/died')).map(({ status }) => status),
      [403, 403],
    );
    assert.equal(kit.died, 0);
  },
  { isSignedIn: true, browserOnly: 'Only there does the session travel with each picture.' },
);

walk(
  "A scanned code doesn't change a record, whoever sends the visitor on",
  async ({ visitor, rabbitry, answered }) => {
    const { kit, death } = victimOf(rabbitry);
    const stranger = createServer((_request, response) =>
      response.writeHead(302, { location: siteOf(visitor) + death }).end(),
    );
    // Port 0 lets the system choose a free one, which `address()` can tell once the server is
    // listening.
    await new Promise<void>((resolve) => stranger.listen(0, 'localhost', resolve));
    try {
      const address = `http://localhost:${(stranger.address() as AddressInfo).port}/`;
      await visitor.page.context().route(`${address}**`, (route) => route.continue());
      await visitor.press('More');
      await visitor.holdBeforeCamera(address);
      await visitor.press('QR Scanner');
      // Without this wait `died` would be read before the request had reached the server.
      await answered('/died');
      assert.equal(kit.died, 0);
    } finally {
      // Runs after a failed step too, as a listening server would keep the process alive.
      stranger.close();
    }
  },
  { isSignedIn: true, browserOnly: 'Only there does the session travel with an opened address.' },
);
