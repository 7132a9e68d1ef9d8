/*
 * Shows the wearer's slots, moves between them by click or swipe, and takes the shown piece off.
 * InitializeSlots subscribes once during preparation, while ShowSlots replaces the list on a
 * refresh, so the handlers read the list as it is when they fire. A filled slot leads to Refresh,
 * an empty open one to the change dialog, and a closed one to a toast. For a piece that nobody
 * wears, only the price is filled in.
 */
using Korvane.Town.Member;

namespace Korvane.Common.Equipment;

// Opened for a unit, the dialog shows all its slots and moves between them.
public sealed partial class CommonEquipmentDialogLayer
{
    public MemberEquipments memberEquipments = null!;
    public SwipeGesture swipeGesture = null!;
    public Text wearerText = null!;
    public Text slotCountText = null!;

    /// <summary>For a piece that nobody wears: what it would sell for.</summary>
    public Text salePriceText = null!;

    /// <summary>
    /// Position n - 1 holds the slot whose index is n. The list is empty until ShowSlots has found
    /// the wearer.
    /// </summary>
    IReadOnlyList<TeamUnitEquipment> slots = [];

    void InitializeSlots()
    {
        Node.SetState("worn", IsWorn);
        if (!IsWorn)
            return;
        // The message comes over a shared broker, so a dialog that is not active in the hierarchy
        // ignores it.
        Broker.Default.Receive<EquipmentSelectedMessage>().Where(_ => Node.ActiveInHierarchy)
            .Subscribe(message => SelectSlot(slots[message.EquippedIndex - 1])).AddTo(this);
        swipeGesture.OnSwipeLeft.AddListener(() => MoveOn(step: 1));
        // One step back is written as Count - 1 steps forward, which keeps the remainder in MoveOn
        // from going negative.
        swipeGesture.OnSwipeRight.AddListener(() => MoveOn(step: slots.Count - 1));
    }

    void ShowSlots()
    {
        salePriceText.Value = model.IsSalable
            ? LocalizationText.Format(model.grow_level > 0 ? "props.sells_polished" : "props.sells_for", model.SalePrice)
            : LocalizationText.Get("EquipmentCannotSaleMessage");
        // When the unit is not found, the slots of the last refresh stay as they were; the price
        // above is set either way.
        if (!IsWorn || EntityRepository.Get<PlayerUnitEntity>().GetSubUnit(model.player_sub_unit_id) is not { } unit)
            return;
        var wearer = TeamUnit.Create(unit, DeckConstants.EmptyDeckNumber);
        wearer.SetEquipments(Owned.Equipments);
        slots = wearer.Equipments;
        wearerText.Set(wearer.SubUnitAvatar?.Name);
        slotCountText.Format(slots.Count(slot => !slot.IsEmpty), slots.Count);
        memberEquipments.Setup(slots, disableBadge: true, isHideLevelText: true);
        memberEquipments.SetSelected(model.equipped_index);
    }

    void SelectSlot(TeamUnitEquipment slot)
    {
        if (slot.Equipment is { } piece)
            Refresh(piece, resetCustomizeTab: true);
        else if (slot.IsOpened)
            OpenChangeDialog(slot);
        else
            this.ShowLocalizedToast("TownMemberLayer-09");
    }

    /// <summary>
    /// Tries the positions in turn and takes the first filled one. With 6 slots, equipped_index 5
    /// and step 1 it tries 5, 0, 1, 2, 3, 4; with step 5 it tries 3, 2, 1, 0, 5, 4. The last try is
    /// the starting slot, so a piece with no neighbours is simply selected again.
    /// </summary>
    void MoveOn(int step) => SelectSlot(Enumerable.Range(1, slots.Count)
        .Select(steps => slots[(model.equipped_index - 1 + steps * step) % slots.Count])
        .First(slot => !slot.IsEmpty));

    void UnlessLocked(Action change)
    {
        if (model.IsLocked)
            this.ShowLocalizedToast("EquipmentLockingMessage");
        else
            change();
    }

    void Unequip()
    {
        // The entry gives the slot's index and names no piece, which is what empties the slot.
        var request = new UnitEquipmentOverwriteRequest
        {
            player_sub_unit_id = model.player_sub_unit_id,
            equipped_equipments = [new() { equipped_index = model.equipped_index }],
        };
        this.Send(request, _ =>
        {
            exitProperties.IsUpdated = true;
            SeType.EquipmentAttaching.Play();
            dialog.Close();
        });
    }

    /// <summary>
    /// EquipmentTargetSubUnitId holds a unit id in spite of its name, since ForUnit fills it from
    /// character.unit_id; that is why it can be passed on as EquipmentTargetUnitId.
    /// </summary>
    void OpenChangeDialog(TeamUnitEquipment slot) =>
        ViewDirector.Push("TownMemberEquipmentChangeDialog", new TownMemberEquipmentChangeDialogProperties
        {
            EquipmentTargetPlayerSubUnitId = Properties.EquipmentTargetPlayerSubUnitId,
            EquipmentTargetUnitId = Properties.EquipmentTargetSubUnitId,
            EquipableUnitType = slot.EquipableUnitType,
            EquipmentType = slot.EquipmentType,
            EquippedTargetIndex = slot.Index,
            SelectedPlayerEquipmentId = slot.PlayerEquipmentId,
        });
}
