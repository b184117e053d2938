/*
 * Starts with an empty account and builds it up: registration, two breeders, a breeding, its
 * litter, and a sale. Several tabs are opened while they are still empty and visited again at the
 * end, to show that changes made elsewhere have reached them. Each stage needs the one before,
 * since the breeding uses the new pair, the litter comes from the breeding, and its kits become a
 * breeder and a sale.
 */
import { walk, type Walk } from './harness/walk';

type Visitor = Walk['visitor'];

async function addBreeder(visitor: Visitor, name: string, sex: string, cage: string) {
  await visitor.press('Add');
  // The whole label must be ADD, with room for signs or spaces around it but for no other letters,
  // so longer entries are not matched.
  await visitor.press(/^\W*ADD\W*$/);
  await visitor.type(/^Name$/, name);
  await visitor.press(sex);
  await visitor.type('Cage', cage);
  await visitor.press('Save');
  await visitor.reads('New Breeder Added Successfully');
}

async function chooseParent(visitor: Visitor, field: RegExp, name: string) {
  await visitor.press(field);
  // The ' : ' after the name keeps out longer names that begin the same way. The name goes into
  // the pattern unescaped, so it must hold no special characters.
  await visitor.choose(new RegExp(`^${name} : `));
  await visitor.press('Save Selection');
  await visitor.missesNow('Save Selection');
}

// Unlike walks that begin with an account, this one does not set isSignedIn, because it has to
// start from Register.
walk(
  'A new rabbitry grows from nothing, and what is open in other tabs follows',
  async ({ visitor, answered }) => {
    await visitor.press('Register');
    await visitor.type('Full Name', 'Ann Barn');
    await visitor.type(/^Email$/, 'new@barn.example');
    await visitor.type('Email Confirmation', 'new@barn.example');
    await visitor.type(/^Password$/, 'clover');
    await visitor.type('Password Confirmation', 'clover');
    await visitor.press('Sign up');
    await visitor.press('Google:');
    // Only the answers close the wizard, so there is nothing to ask about.
    await visitor.goBack();
    await visitor.type('What did you search to find us?', 'rabbit records');
    await visitor.press('Save');
    await visitor.reads('Your settings have been saved.');

    // Cages, the ledger and the breeders are opened while empty, so that each has something
    // outdated to replace later.
    await visitor.pressLast('Litter');
    await visitor.press('Cages');
    await visitor.sees('No cages yet!');
    await visitor.pressLast('More');
    await visitor.press('Ledger');
    await visitor.sees('No ledgers yet!');
    await visitor.pressLast('Breeder');
    await visitor.sees('No breeders yet!');
    await addBreeder(visitor, 'Clover', 'Doe', 'A1');
    await addBreeder(visitor, 'Duke', 'Buck', 'B1');

    await visitor.pressLast('Dashboard');
    await visitor.press('Add');
    await visitor.press(/^\W*Breed\W*$/);
    await chooseParent(visitor, /^Buck/, 'Duke');
    await chooseParent(visitor, /^Doe/, 'Clover');
    await visitor.press('Breeding has already occurred');
    await visitor.press('SAVE');
    await visitor.reads('Breeding has been scheduled.');

    await visitor.pressLast('Tasks');
    await visitor.press('Kindle');
    // The litter's ID comes from the server.
    await answered(/users.nextLitterId/);
    await visitor.type('#Born Live Kits', '5');
    await visitor.type('#Born Dead Kits', '0');
    await visitor.press('SAVE');
    await visitor.reads('Litter added successfully');

    await visitor.pressLast('Litter');
    // A1 is the cage entered for Clover, so the litter has taken over the cage of its doe.
    await visitor.sees('Cage # A1');
    await visitor.press('Kits');
    await visitor.press('Menu of 101');
    await visitor.pressInDialog(/Breeder/);
    await visitor.press('Yes');
    // 101 leaves the kits here and is looked for among the breeders at the end.
    await visitor.missesNow('101');
    await visitor.press('Menu of 102');
    await visitor.pressInDialog(/Sell/);
    await visitor.type(/^Sale Price/, '25');
    await visitor.press('Mark as Sold');
    await visitor.press('Confirm');
    await visitor.reads('102 has been sold.');

    await visitor.pressLast('Breeder');
    await visitor.sees('ID: 101');
    await visitor.pressLast('More');
    // The ledger was left open under More with nothing in it; the sale must stand there without
    // any entry having been typed.
    await visitor.sees('Sale of 102');
    await visitor.pressLast('Dashboard');
    // The price typed as 25 is shown with two decimals.
    await visitor.sees('25.00');
  },
);
