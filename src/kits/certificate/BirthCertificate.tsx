import type { Id } from '#/api/records';
import { PlainPart } from '#/ui/core/PlainPart';

export type BirthCertificateProps = {
  /** Of a breeder, or of a kit. */
  id: Id;
  isKit?: boolean;
  title?: string;
};

/** Not built yet. */
export function BirthCertificate(_props: BirthCertificateProps) {
  return <PlainPart title="BirthCertificate" />;
}
