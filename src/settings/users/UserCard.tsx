/*
 * Draws one user as a card with name, email, role and two yes-or-no facts, all taken from the
 * props; the menu press goes back to the caller.
 */
import { defaultPicture } from '#/api/images/defaultPicture';
import type { SubUser } from '#/api/users/SubUser';
import { FactCard } from '#/ui/cards/FactCard';
import type { Fact } from '#/ui/cards/FactRows';
import { palette } from '#/ui/core/palette';

type UserCardProps = { user: SubUser; role?: string | null; onMenuPress: () => void };

/**
 * The colour goes with the word: is_invited 1 gives a Yes in palette.primary, any other value a No
 * in palette.loss.
 */
const yesOrNo = (label: string, isSo: boolean): Fact =>
  isSo ? [label, 'Yes', palette.primary] : [label, 'No', palette.loss];

/** Somebody who works in the rabbitry too. */
export function UserCard({ user: { name, email, is_invited, user_id }, role, onMenuPress }: UserCardProps) {
  return (
    <FactCard
      facts={[
        ['Role:', role],
        yesOrNo('Invited:', is_invited === 1),
        yesOrNo('Registered:', Boolean(user_id)),
      ]}
      missing=""
      notes={[email]}
      photo={{ path: defaultPicture }}
      title={name}
      onMenuPress={onMenuPress}
    />
  );
}
