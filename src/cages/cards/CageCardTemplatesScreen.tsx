import { useState } from 'react';

import { CageCardService } from '#/api/cages/CageCardService';
import type { CageCardTemplate, CageCardTemplatePage } from '#/api/cages/CageCardTemplate';
import { getTemplateList, setTemplateList } from '#/api/LocalCache';
import { ScanQRCodeMenuScreen } from '#/cages/ScanQRCodeMenuScreen';
import { QuickActionItemType, QuickActionType } from '#/core/enums/buttons';
import { EventSubscription } from '#/core/events';
import type { PagedSource } from '#/core/hooks/PagedLoader';
import { useAppEvent } from '#/core/hooks/useAppEvent';
import { usePagedList } from '#/core/hooks/usePagedList';
import { useSave } from '#/core/hooks/useSave';
import { openAddress } from '#/core/openAddress';
import { GlobalSettings } from '#/core/settings/GlobalSettings';
import { BackArrowIcon } from '#/images/icons/BackArrowIcon';
import { useAppSelector } from '#/state/store';
import { QuickActionButton } from '#/ui/actions/QuickActionButton';
import { AppIcon } from '#/ui/core/AppIcon';
import { MasterView } from '#/ui/core/MasterView';
import { palette } from '#/ui/core/palette';
import { DeleteConfirmationModal } from '#/ui/dialogs/DeleteConfirmationModal';
import { useConfirmedAction } from '#/ui/dialogs/useConfirmedAction';
import { BusyOverlay } from '#/ui/forms/BusyOverlay';
import { HeaderTabNew } from '#/ui/headers/HeaderTabNew';
import { IconHeader } from '#/ui/headers/IconHeader';
import { PagedList } from '#/ui/lists/PagedList';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';
import { TemplateRow } from './TemplateRow';

const source: PagedSource<CageCardTemplate, undefined, CageCardTemplatePage> = {
  pageSize: 10,
  endThreshold: 1,
  ask: (_, page) => CageCardService.getTemplates(page),
  pageOf: ({ templates, totalPages }) => ({ data: templates, last_page: totalPages }),
  copyOf: () => ({ read: getTemplateList, write: setTemplateList }),
};

/** The templates of the cage cards, and the scanner for their codes. In this stack its route is called "Contacts". */
export function CageCardTemplatesScreen({ navigation }: ScreenProps<'Contacts'>) {
  const { cageCardEdit, cageCardDelete } = useAppSelector((state) => state.hideView);
  const [isScanning, setScanning] = useState(false);
  const list = usePagedList(source);
  useAppEvent(EventSubscription.CageCardEvents, list.reload);
  const copying = useSave<CageCardTemplate>({
    request: ({ id }) => CageCardService.copy(id),
    after: list.reload,
  });
  const deleting = useConfirmedAction<CageCardTemplate>({
    run: ({ id }) => CageCardService.delete(id),
    onDone: ({ id }) => list.takeOut(id),
  });

  function edit(template?: CageCardTemplate) {
    navigation.navigate('CreateOrUpdateCageCard', {
      template,
      onSave(saved) {
        list.change(saved.id, saved);
        list.reload();
      },
    });
  }

  const templates = (
    <>
      <PagedList
        empty="No templates yet!"
        emptyInfo="Tab the below action to get started"
        list={list}
        renderRow={(template) => (
          <TemplateRow
            canDelete={cageCardDelete}
            canEdit={cageCardEdit}
            template={template}
            onCopy={() => void copying.save(template)}
            onDelete={() => deleting.ask(template)}
            onEdit={() => edit(template)}
            onPrint={() =>
              navigation.navigate('PrintCageCard', { selectedTemplate: template, taskType: template.type })
            }
          />
        )}
      />
      {cageCardEdit && (
        <QuickActionButton
          actions={[
            { itemType: QuickActionItemType.Add, title: 'Add New', onPress: () => edit() },
            {
              itemType: QuickActionItemType.Print,
              title: 'Print Batch',
              onPress: () => navigation.navigate('PrintCageCard'),
            },
          ]}
          actiontype={QuickActionType.Edit}
        />
      )}
    </>
  );

  const help = !isScanning && GlobalSettings.HelpSection?.cage_help;
  return (
    <MasterView>
      <IconHeader
        leftIcon={<BackArrowIcon />}
        leftIconLabel="Back"
        leftIconPress={navigation.goBack}
        rightIcon2={help && <AppIcon color={palette.white} name="book" size={20} />}
        rightIconLabel2="Help"
        rightIconPress2={() => help && void openAddress(help)}
        title="Cage Cards"
      />
      <HeaderTabNew
        tabs={[
          {
            title: 'Templates',
            isSelected: !isScanning,
            screen: templates,
            onPress: () => setScanning(false),
          },
          {
            title: 'QR Scan',
            isSelected: isScanning,
            screen: <ScanQRCodeMenuScreen isTab navigation={navigation} />,
            onPress: () => setScanning(true),
          },
        ]}
      />
      <BusyOverlay text="Copying..." visible={copying.isSaving} />
      <DeleteConfirmationModal hideHeader {...deleting.deletion} highlightMessage={deleting.target?.name} />
    </MasterView>
  );
}
