import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Attachment } from '#/api/breeders/Attachment';
import { BreederService } from '#/api/breeders/BreederService';
import type { Id } from '#/api/records';
import { AttachmentSorting } from '#/core/enums/listChoices';
import { usePagedList } from '#/core/hooks/usePagedList';
import { useAppSelector } from '#/state/store';
import { QuickActionButton } from '#/ui/actions/QuickActionButton';
import { DeleteConfirmationModal } from '#/ui/dialogs/DeleteConfirmationModal';
import { useConfirmedAction } from '#/ui/dialogs/useConfirmedAction';
import { BusyOverlay } from '#/ui/forms/BusyOverlay';
import { ListSearch } from '#/ui/lists/ListSearch';
import { ListToolbar } from '#/ui/lists/ListToolbar';
import { PagedList } from '#/ui/lists/PagedList';
import type { AppNavigation } from '#/ui/navigation/AppNavigation';
import { ActionMenuSheet } from '#/ui/sheets/ActionMenuSheet';
import { AttachmentCard } from './AttachmentCard';
import { attachmentSource } from './attachmentSource';
import { useAttachmentDownload } from './useAttachmentDownload';

type BreederAttachmentsTabProps = { id: Id; navigation: AppNavigation };

/** The documents kept with a breeder. */
export function BreederAttachmentsTab({ id, navigation }: BreederAttachmentsTabProps) {
  const { attachmentEdit, attachmentDelete } = useAppSelector((state) => state.hideView);
  const [search, setSearch] = useState('');
  const [sorting, setSorting] = useState<AttachmentSorting>(AttachmentSorting.Enum.TitleAscending);
  const list = usePagedList(attachmentSource, { breederId: id, search, sorting });
  const [menuOf, setMenuOf] = useState<Attachment | null>(null);
  const { isDownloading, download } = useAttachmentDownload();
  const removal = useConfirmedAction({ run: remove, onDone: ({ id }) => list.takeOut(id) });

  const openEditor = (attachment?: Attachment) =>
    navigation.navigate('CreateOrUpdateAttachment', {
      associatedId: id,
      attachment,
      onCompleted: list.reload,
    });
  const onMenuOf = (action: (attachment: Attachment) => unknown) => () => void (menuOf && action(menuOf));

  return (
    <View style={styles.tab}>
      <ListSearch onCancel={() => setSearch('')} onSearch={(text) => text.trim() && setSearch(text)} />
      <ListToolbar
        sort={{ items: AttachmentSorting.Types, selectedItem: sorting, onChange: setSorting }}
        title="Attachments"
      />
      <PagedList
        contentStyle={styles.rows}
        empty="There are no attachments for this rabbit."
        emptyInfo={search === ''}
        list={list}
        renderRow={(attachment) => (
          <AttachmentCard
            key={attachment.id}
            attachment={attachment}
            onDelete={() => removal.ask(attachment)}
            onDownload={() => void download(attachment)}
            onEdit={() => openEditor(attachment)}
            onMenuPress={() => setMenuOf(attachment)}
          />
        )}
      />
      {attachmentEdit && <QuickActionButton onPress={() => openEditor()} />}

      <ActionMenuSheet
        backCloses={false}
        subject={menuOf?.title}
        visible={menuOf !== null}
        rows={[
          { icon: 'pencil-alt', label: 'Edit', hidden: !attachmentEdit, onPress: onMenuOf(openEditor) },
          { icon: 'download', label: 'Download', onPress: onMenuOf(download) },
          { icon: 'trash-alt', label: 'Delete', hidden: !attachmentDelete, onPress: onMenuOf(removal.ask) },
        ]}
        onClose={() => setMenuOf(null)}
      />
      <DeleteConfirmationModal {...removal.deletion} deletingTitle="Saving..." message="delete attachment" />
      <BusyOverlay text="Downloading..." visible={isDownloading} />
    </View>
  );
}

/** An accepted request may still have deleted nothing. */
async function remove({ id }: Attachment) {
  const answer = await BreederService.deleteAttachment(id);
  return { ...answer, ok: answer.ok && answer.data?.result === true };
}

const styles = StyleSheet.create({
  tab: { flex: 1 },
  rows: { paddingTop: 0 },
});
