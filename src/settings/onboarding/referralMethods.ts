/** How people find us, each with what we ask next. */
export const referralMethods = [
  { label: 'Existing Customer', prompt: 'Name' },
  { label: 'Other Person', prompt: 'Name' },
  { label: 'Google', prompt: 'What did you search to find us?' },
  { label: 'Facebook', prompt: 'Which page or group?' },
  { label: 'Other social media', prompt: 'Which platform?' },
  { label: 'Article or Review', prompt: 'Which site or publication?' },
  { label: 'Advertisement', prompt: 'Where was it?' },
  { label: 'Show or Convention', prompt: 'Which Show or Convention?' },
  { label: 'Rabbit Transfer/Sale', prompt: 'Which Rabbit Transfer or Sale?' },
  { label: 'Other', prompt: 'Details?' },
] as const;
