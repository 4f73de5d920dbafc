export function SideModal(_: { modalOpen: boolean; setModalOpen: (open: boolean) => void }) {
  return null;
}
