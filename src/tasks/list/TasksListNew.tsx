import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { holderOf } from '#/api/tasks/holderOf';
import type { Task } from '#/api/tasks/Task';
import { QuickActionItemType } from '#/core/enums/buttons';
import { useToday } from '#/core/hooks/useToday';
import { GlobalSettings } from '#/core/settings/GlobalSettings';
import { useAppSelector } from '#/state/store';
import { isSearch, type TaskTab } from '#/state/tasks/TaskQuestion';
import { QuickActionButton } from '#/ui/actions/QuickActionButton';
import { HelpButton } from '#/ui/buttons/HelpButton';
import { ProgressIndicator } from '#/ui/buttons/ProgressIndicator';
import { AppText } from '#/ui/core/AppText';
import { palette } from '#/ui/core/palette';
import { DeleteConfirmationModal } from '#/ui/dialogs/DeleteConfirmationModal';
import { HeaderTab } from '#/ui/headers/HeaderTab';
import { FilterTags } from '#/ui/lists/FilterTags';
import { ListSearch } from '#/ui/lists/ListSearch';
import { ListToolbar } from '#/ui/lists/ListToolbar';
import { PagedList } from '#/ui/lists/PagedList';
import { isClosed, type TaskRemoval } from '#/tasks/taskFacts';
import { TaskWorkSheets } from '#/tasks/doing/TaskWorkSheets';
import { useTaskWork } from '#/tasks/doing/useTaskWork';
import { wasWeighed } from '#/tasks/doing/wasWeighed';
import { workOf } from '#/tasks/doing/workOf';
import { TaskCard } from './TaskCard';
import { TaskFilterModal } from './TaskFilterModal';
import { TaskMenu } from './TaskMenu';
import { useTaskList } from './useTaskList';

const tabs: { title: string; tab: TaskTab }[] = [
  { title: 'Active', tab: 'active' },
  { title: 'General', tab: 'general' },
  { title: 'Breeders', tab: 'breeder' },
  { title: 'Litters', tab: 'litter' },
  { title: 'Archived', tab: 'archived' },
];

type TasksListNewProps = { searchKeyword?: string };

/** The tasks of the rabbitry, with or without a network. */
export function TasksListNew({ searchKeyword = '' }: TasksListNewProps) {
  const { scheduleEdit, scheduleDelete } = useAppSelector((state) => state.hideView);
  const tasks = useTaskList(searchKeyword);
  const { question: shown } = tasks;
  const today = useToday();
  const work = useTaskWork({
    place: 'list',
    reload: tasks.reload,
    async afterWork(task, dialog) {
      // A birth brings the litter's tasks, and mostly takes along those of its breeding, this one too.
      if (dialog === 'birth') await tasks.reload();
      if (tasks.isKnown(task)) await tasks.closeEvent(task);
    },
  });
  const [menuOf, setMenuOf] = useState<Task | null>(null);
  const [question, setQuestion] = useState<TaskRemoval | null>(null);
  const [isFiltering, setFiltering] = useState(false);

  /** Work that is recorded in a dialog counts as done when that is saved. What is on record needs no second time. */
  function complete(task: Task) {
    if (!isClosed(task) && workOf(task, 'list') && !wasWeighed(task)) work.perform(task);
    else void tasks.closeEvent(task);
  }

  async function confirm({ task, about }: TaskRemoval) {
    await (about === 'delete' ? tasks.deleteTask(task) : tasks.unArchive(task));
    setQuestion(null);
  }

  const list = (
    <PagedList
      // The key remounts the list for another tab, search or filter, so that it starts at its top.
      key={[shown.tab, shown.keyword, shown.breed, shown.subtype].join()}
      empty={isSearch(shown) ? 'No tasks found!' : 'No tasks yet!'}
      emptyInfo={
        !isSearch(shown) &&
        (tasks.isOnline || 'Tasks that you have seen online are shown here without a network too')
      }
      list={tasks.list}
      moreTitle="Load More"
      renderRow={(task) => (
        <TaskCard
          canDelete={scheduleDelete}
          canEdit={scheduleEdit}
          isArchive={shown.tab === 'archived'}
          isBusy={tasks.isBusy(task)}
          task={task}
          today={today}
          onDelete={() => setQuestion({ task, about: 'delete' })}
          onDone={() => complete(task)}
          onEdit={() => work.edit(task)}
          onMenuPress={() => setMenuOf(task)}
          onPress={() => work.perform(task)}
          onUnarchive={() => setQuestion({ task, about: 'unarchive' })}
        />
      )}
    />
  );

  return (
    <View style={styles.space}>
      <ListSearch ground="green" onCancel={tasks.cancelSearch} onSearch={tasks.search} />
      <ListToolbar title="Tasks" onFilter={() => setFiltering(true)}>
        {tasks.isSyncing && (
          <View role="status" style={styles.syncing}>
            <AppText style={styles.syncingText}>Syncing</AppText>
            <ProgressIndicator size="small" />
          </View>
        )}
      </ListToolbar>
      <FilterTags
        tags={[
          { key: 'breed' as const, title: shown.breed && `Breed: ${shown.breed}` },
          { key: 'subtype' as const, title: shown.subtype && `Task Type: ${shown.subtype}` },
        ].filter(({ title }) => title)}
        onRemove={(key) => tasks.filter({ breed: shown.breed, subtype: shown.subtype, [key]: '' })}
      />
      <HeaderTab
        tabBarStyle={styles.tabs}
        tabs={tabs.map(({ title, tab }) => ({
          title,
          isSelected: tab === shown.tab,
          screen: list,
          onPress: () => tasks.showTab(tab),
        }))}
      />
      <HelpButton address={GlobalSettings.HelpSection?.schedule_help} title="Schedule Help" />
      {tasks.isOnline && scheduleEdit && (
        <QuickActionButton
          actions={[{ itemType: QuickActionItemType.Add, title: 'Add Task', onPress: () => work.create() }]}
        />
      )}

      <TaskMenu
        task={menuOf}
        onClose={() => setMenuOf(null)}
        onDelete={(task) => setQuestion({ task, about: 'delete' })}
        onDone={complete}
        onEdit={work.edit}
        onPerform={work.perform}
      />
      <DeleteConfirmationModal
        highlightMessage={question?.task.name}
        subject={question && holderOf(question.task)}
        visible={question !== null}
        onCancel={() => setQuestion(null)}
        onDelete={() => question && void confirm(question)}
        {...(question?.about === 'unarchive'
          ? { message: 'unarchive', deleteTitle: 'Unarchive', deletingTitle: 'Unarchiving...' }
          : { message: 'delete' })}
      />
      <TaskFilterModal
        filterOptions={shown}
        visible={isFiltering}
        closeModal={() => setFiltering(false)}
        onSubmit={tasks.filter}
      />
      <TaskWorkSheets work={work} />
    </View>
  );
}

const styles = StyleSheet.create({
  space: { flex: 1 },
  syncing: { flexDirection: 'row', alignItems: 'center', gap: 6, marginLeft: 'auto' },
  syncingText: { fontSize: 13, color: palette.muted },
  tabs: { marginTop: 0 },
});
