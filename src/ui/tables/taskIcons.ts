import { palette } from '#/ui/core/palette';
import { taskGlyph } from '#/ui/tables/taskGlyph';

/** `style` is what a task stores: the class that names the icon and a colour class. */
type TaskIcon = { type: string; style: string; icon: string; color: string };

function taskIcon(style: string, color: string): TaskIcon {
  const type = style.split(' ', 1).join();
  return { type, style, icon: taskGlyph(type), color };
}

/** The kinds of a task; the first is the default. `value` is the kind by which the server filters. */
export const TaskIconsNew: readonly (TaskIcon & { title: string; value: string })[] = [
  { ...taskIcon('fa-venus-mars bg-blue', '#0073b7'), title: 'Breed', value: 'breed' },
  { ...taskIcon('fa-check bg-maroon', '#D81B60'), title: 'Pregnancy Check', value: 'check' },
  { ...taskIcon('fa-inbox bg-purple', '#605ca8'), title: 'Nest Box', value: 'nest' },
  { ...taskIcon('fa-birthday-cake bg-green', '#00a65a'), title: 'Kindle / Birth', value: 'birth' },
  { ...taskIcon('fa-balance-scale bg-yellow', '#f39c12'), title: 'Weight', value: 'weigh' },
  { ...taskIcon('fa-medkit bg-orange', '#ff6900'), title: 'Medical', value: 'medical' },
  { ...taskIcon('fa-cutlery bg-red', palette.loss), title: 'Butcher', value: 'butch' },
  { ...taskIcon('fa-calendar bg-gray', 'black'), title: 'Custom - Calender', value: 'calender' },
  { ...taskIcon('fa-heart bg-gray', 'black'), title: 'Custom - Heart', value: 'heart' },
  { ...taskIcon('fa-asterisk bg-gray', 'black'), title: 'Custom - Asterisk', value: 'star' },
  { ...taskIcon('fa-bookmark bg-gray', 'black'), title: 'Custom - Bookmark', value: 'bookmark' },
  { ...taskIcon('fa-eye bg-gray', 'black'), title: 'Custom - Eye', value: 'eye' },
  { ...taskIcon('fa-flag bg-gray', 'black'), title: 'Custom - Flag', value: 'flag' },
  { ...taskIcon('fa-paw bg-gray', 'black'), title: 'Custom - Paw', value: 'paw' },
  { ...taskIcon('fa-trophy bg-gray', 'black'), title: 'Custom - Trophy', value: 'trophy' },
];

/** The icons of the older task form; the first is the default. Some colours and the medical style differ on purpose. */
export const TaskIcons: readonly TaskIcon[] = [
  taskIcon('fa-cutlery bg-red', palette.loss),
  taskIcon('fa-venus-mars bg-blue', '#0073b7'),
  taskIcon('fa-check bg-maroon', '#D81B60'),
  taskIcon('fa-birthday-cake bg-green', '#00a65a'),
  taskIcon('fa-balance-scale bg-yellow', '#f39c12'),
  taskIcon('fa-calendar bg-gray', 'black'),
  taskIcon('fa-heart bg-gray', 'black'),
  taskIcon('fa-asterisk bg-gray', 'black'),
  taskIcon('fa-bookmark bg-gray', 'black'),
  taskIcon('fa-eye bg-gray', 'black'),
  taskIcon('fa-flag bg-gray', 'black'),
  taskIcon('fa-medkit bg-gray', 'black'),
  taskIcon('fa-paw bg-gray', 'black'),
  taskIcon('fa-trophy bg-gray', 'black'),
  taskIcon('fa-inbox bg-purple', '#605ca8'),
  taskIcon('fa-list-alt bg-orange', '#FF851B'),
];

/** The row of the icon that a task has stored; its colour class doesn't count. */
export function getTaskIcon<Row extends TaskIcon>(rows: readonly Row[], style: string | null | undefined) {
  const stored = style?.toLowerCase() ?? '';
  return rows.find(({ type }) => stored.includes(type));
}
