import { useState } from 'react';

import type { ChainPreview } from '#/api/breeding/ChainPreview';
import type { Day } from '#/core/dates/Day';
import { PickerButton } from '#/ui/buttons/PickerButton';
import { ChoiceDialog } from '#/ui/dialogs/ChoiceDialog';
import { LoadFailure } from '#/ui/lists/LoadFailure';
import { NoRecordsView } from '#/ui/lists/NoRecordsView';
import { ChainTaskRow } from './ChainTaskRow';
import { tasksFrom } from './tasksFrom';

type ChainFieldProps = {
  kind?: keyof typeof words;
  chains: readonly ChainPreview[];
  chain: ChainPreview | undefined;
  /** The day from which the tasks count. */
  start: Day | null;
  onChange: (chain: ChainPreview) => void;
  /** Set when the chains couldn't be loaded. */
  onRetry?: () => void;
};

const words = {
  breed: { title: 'Breed Templates', empty: 'There are no templates available' },
  litter: { title: 'Litter Templates', empty: 'No litter chain found add first' },
};

/** The template of a breeding or a litter, and the tasks that it brings. */
export function ChainField({ kind = 'breed', chains, chain, start, onChange, onRetry }: ChainFieldProps) {
  const { title, empty } = words[kind];
  const [isOpen, setOpen] = useState(false);
  const [marked, setMarked] = useState(chain);
  const close = () => setOpen(false);
  const tasks = chain ? tasksFrom(chain, start) : [];
  return (
    <>
      <PickerButton
        title={title}
        value={chain?.breed_chain.name}
        onPress={() => {
          setMarked(chain);
          setOpen(true);
        }}
      />
      {tasks.map((task, index) => (
        <ChainTaskRow
          key={index}
          hasCard
          due={task.date}
          isFirst={index === 0}
          isLast={index === tasks.length - 1}
          task={task}
        />
      ))}
      <ChoiceDialog
        autoDismiss={false}
        empty={
          onRetry ? (
            <LoadFailure empty={empty} what="The list" onRetry={onRetry} />
          ) : (
            <NoRecordsView showInfo={false} title={empty} />
          )
        }
        footerButtons={[
          { title: 'Cancel', onPress: close },
          {
            title: 'Ok',
            onPress: () => {
              if (marked) onChange(marked);
              close();
            },
          },
        ]}
        isChosen={({ breed_chain }) => breed_chain.id === marked?.breed_chain.id}
        label={({ breed_chain }) => breed_chain.name}
        rows={chains}
        title={`Select ${title}`}
        visible={isOpen}
        onClose={close}
        onPick={setMarked}
      />
    </>
  );
}
