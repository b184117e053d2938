import { palette } from '#/ui/core/palette';
import { taskGlyph } from '#/ui/tables/taskGlyph';

const plain = '#d2d6de';

/** Backgrounds of tasks in lists. Some differ on purpose from those that the task form offers. */
const backgrounds: Readonly<Record<string, string>> = {
  'fa-cutlery': palette.loss,
  'fa-venus-mars': '#0073b7',
  'fa-check': '#D81B60',
  'fa-birthday-cake': '#00a65a',
  'fa-balance-scale': '#fbb441',
  'fa-list-alt': '#ff851b',
  'fa-medkit': '#ff851b',
  'fa-inbox': '#605ca8',
  'fa-calendar': plain,
  'fa-heart': plain,
  'fa-asterisk': plain,
  'fa-bookmark': plain,
  'fa-eye': plain,
  'fa-flag': plain,
  'fa-paw': plain,
  'fa-trophy': plain,
};

/** How a list shows a task, by the icon class that the server keeps with it, such as "fa-cutlery bg-red". */
export function GetEventIconAndBackground(task: { icon?: string | null } | null | undefined, dark = false) {
  const [first = '', second = ''] = (task?.icon ?? '').split(' ');
  const type = first === 'fa' ? second : first;
  const background = backgrounds[type] ?? plain;
  return {
    icon: type in backgrounds ? taskGlyph(type) : 'list',
    background,
    color: background !== plain ? 'white' : dark ? 'black' : '#666666',
  };
}
