/*
 * Unpicks single pieces that are held in a row of thumbnail slots. The slots themselves are the
 * selection: TargetEquipments and the ids are read from their models each time. Propose and the
 * picker's answer both go through Fill, and a click on a filled slot empties it; each way ends in
 * UpdateSelection, which refreshes the proceeds and the button. Remake asks its questions and then
 * lets SendRemake send the ids.
 */
using Korvane.Common.Equipment;

namespace Korvane.Town.Inventory;

/// <summary>Unpicks up to ten props at a time. It proposes the least of them, and the player takes out and puts in.</summary>
public sealed class TownInventoryRemakeDialogLayer : ItemSheetLayer
{
    /// <summary>
    /// The picker uses the same number as its limit, so its answer and the proposal stay within one
    /// size.
    /// </summary>
    public const int RemakeSelectableCount = 10;

    [Below] public List<RemakeThumbnail> thumbnails = [];
    public RemakeYield proceeds = null!;

    protected override WalletItem[] Wallet => [new(ItemType.money), new(ItemType.remake_point)];

    EquipmentEquipment[] TargetEquipments => [.. thumbnails.Select(slot => slot.Model).OfType<EquipmentEquipment>()];
    int[] SelectionPlayerEquipmentIds => Array.ConvertAll(TargetEquipments, piece => piece.player_equipment_id);

    protected override bool Prepare()
    {
        thumbnails.ForEach(slot => slot.button.OnClickUp.AddListener(() => OnClickSlot(slot)));
        dialog.OnAnswer(ButtonType.Normal1, Remake);
        dialog.OnAnswer(ButtonType.Normal2, () => ViewDirector.Push("TownInventoryRemakeBundleDialog"));
        Propose();
        return true;
    }

    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        // Unpicking whole grades may have taken pieces from the slots, so the proposal is made
        // anew. The picker's answer counts only if it was confirmed; otherwise the slots stay as
        // they are.
        if (viewName == "TownInventoryRemakeBundleDialog")
            Propose();
        else if (properties is PopTownInventoryRemakeSelectProperties { IsOk: true } chosen)
            Fill([.. chosen.SelectedPlayerEquipmentIds.Select(Owned.Get)]);
    }

    /// <summary>
    /// Locked pieces are dropped before Take. If 2 of the first 10 among 12 are locked, this still
    /// gives 10, where the reverse order would give 8.
    /// </summary>
    void Propose() => Fill([.. Owned.Equipments.RemakeSourceSelections().Where(piece => !piece.IsLocked).Take(RemakeSelectableCount)]);

    void Fill(EquipmentEquipment?[] pieces)
    {
        // Each slot is set, also those without a piece: 3 pieces in 10 slots empty the last 7, so
        // nothing of the former selection remains.
        foreach (var (index, slot) in thumbnails.Index())
            slot.Setup(pieces.ElementAtOrDefault(index));
        UpdateSelection();
    }

    void UpdateSelection()
    {
        proceeds.Setup(TargetEquipments);
        SetUsable(ButtonType.Normal1, TargetEquipments is not []);
    }

    void OnClickSlot(RemakeThumbnail slot)
    {
        // An empty slot opens the picker with the present selection already ticked. Emptying a
        // slot may leave a gap, which TargetEquipments passes over and the next Fill closes.
        if (slot.Model is null)
        {
            ViewDirector.Push("TownInventoryRemakeSelect",
                new TownInventoryRemakeSelectProperties { SelectedPlayerEquipmentIds = SelectionPlayerEquipmentIds });
            return;
        }
        slot.Setup(null);
        UpdateSelection();
    }

    void Remake()
    {
        if (TargetEquipments is [])
        {
            this.ShowLocalizedToast("TownInventoryRemakeButtonWarningMessage");
            return;
        }
        // With confirmExecution true there is a question in every case, so the result is not null
        // here. The request waits for this answer and then for AskIfKeptSafe.
        this.Ask(RemakeConfirmUtility.CheckAndGetRemakeConfirmDialogProperties(TargetEquipments, confirmExecution: true)!,
            () => this.AskIfKeptSafe(TargetEquipments, SendRemake));
    }

    void SendRemake() =>
        this.Send(new EquipmentRemakePlayerEquipmentIdsRequest { player_equipment_ids = SelectionPlayerEquipmentIds }, response =>
        {
            // OnLayerResumeFrom has no case for the reward sheet, so the slots are refilled here,
            // before it opens.
            Propose();
            RemakeConfirmUtility.ShowResult(response.inserted_equipments, response.updated_items);
        });
}

public sealed class RemakeThumbnail : Component
{
    public LeveledEquipmentThumbnail thumbnail = null!;
    public CommonPushButton button = null!;

    /// <summary>
    /// Null means an empty slot, and the dialog above builds its selection from this value.
    /// </summary>
    public EquipmentEquipment? Model { get; private set; }

    public void Setup(EquipmentEquipment? piece)
    {
        Model = piece;
        Node.SetState("filled", piece is not null);
        if (piece is not null)
            thumbnail.Set(piece);
    }
}
