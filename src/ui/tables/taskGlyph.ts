const others: Readonly<Record<string, string>> = { 'fa-cutlery': 'utensils', 'fa-calendar': 'calendar-alt' };

/** The glyph of our icon font for an icon class of the server, such as "fa-heart". */
export function taskGlyph(type: string) {
  return others[type] ?? type.replace('fa-', '');
}
