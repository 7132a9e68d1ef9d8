/*
 * Runs the absorption of materials into the shown piece, from choosing them to sending the
 * request. The selection model is the source for costs, ids, obstacles and gauges, while the slots
 * mirror it. Show, the select dialog and the automatic choice all go through Fill, which writes
 * the model into the slots. Emptying a slot goes the other way and rebuilds the model from the
 * slots. A press on the recycle button passes the obstacle, the waste question and the question
 * about kept pieces before anything is sent.
 */
using Korvane.Common.Messages;
using Korvane.Common.Shop;

namespace Korvane.Common.Equipment;

/// <summary>Taking sheen: up to six materials lie in slots, and two gauges show where they would take the piece.</summary>
public sealed class RecycleTab : EquipmentTabBase
{
    public Node auraRoot = null!;
    public Node notAura = null!;
    public Node maxLevelRoot = null!;
    public Node thumbnailsRoot = null!;
    public RecycleAuraLevel aceAuraLevel = null!;
    public RecycleAuraLevel legendAuraLevel = null!;
    [Below] public List<RecycleSelectionThumbnail> thumbnails = [];
    public Price needMoney = null!;
    public CommonPushButton recycleButton = null!;
    public CommonPushButton autoSelectButton = null!;

    /// <summary>
    /// Null until the first Show, and replaced as a whole by Fill.
    /// </summary>
    EquipmentAbsorptionSelectionModel selectionModel = null!;

    static CommonDialogProperties WasteQuestion =>
        Questions.Of("WasteConfirm", "RecycleTab-WasteConfirmTitle", "RecycleTab-WasteConfirmMessage", "props.recycle", "thimble");

    /// <summary>
    /// Every material costs the same, be it a unit or a piece: at a setting of 500, four of them
    /// cost 2000.
    /// </summary>
    int Cost => selectionModel.Materials.Count * EquipmentSettingType.base_need_money_for_absorption.ToValue();
    /// <summary>
    /// Pieces drop out as nulls. An id appears once for each chosen unit, so two units of item 7
    /// give [7, 7]; the select dialog relies on this to tick the right number of cells.
    /// </summary>
    int[] ItemIds => [.. selectionModel.Materials.Select(material => material.Item?.ItemData?.Id).OfType<int>()];
    EquipmentEquipment[] Pieces => [.. selectionModel.Materials.Select(material => material.Equipment).OfType<EquipmentEquipment>()];
    int[] PieceIds => Array.ConvertAll(Pieces, piece => piece.player_equipment_id);

    /// <summary>
    /// Worked out anew at each reading. The first reason that holds is given, so a full piece is
    /// named before short money, and an empty selection last.
    /// </summary>
    string? Obstacle => selectionModel switch
    {
        { IsMaxAuraLevel: true } => "RecycleCannotExecuteBothMaxLevelReason",
        _ when ItemType.money.ToShortage(Cost) > 0 => "RecycleCannotExecuteShortenMoneyReason",
        { Materials.Count: 0 } => "RecycleCannotExecuteNothingSelectedReason",
        _ => null,
    };

    protected override void OnCreated()
    {
        TownBroker.Current.Subscribe<RecycleSelectionThumbnailClickMessage>(message => OnClickSlot(thumbnails[message.Index])).AddTo(this);
        Broker.Default.Subscribe<OnLayerResumeWithPropertiesMessage>(message =>
        {
            // Resumes from other dialogs, and from this one without OK, don't match and leave the
            // slots alone.
            if (message.Properties is PopCommonEquipmentDialogRecycleSelectProperties { IsOk: true, SelectionModel: { } chosen })
                Fill(chosen);
        }).AddTo(this);
        autoSelectButton.OnClickUp.AddListener(AutoSelect);
        recycleButton.OnClickUp.AddListener(OnClickRecycle);
        FollowPurse(Refresh);
    }

    protected override void Show(EquipmentPanel.Parameter parameter)
    {
        auraRoot.SetActive(Equipment.IsAura);
        notAura.SetActive(!Equipment.IsAura);
        // A fresh model drops the materials chosen for the piece before. It has to be in place
        // before the next two lines, which read it.
        Fill(new(Equipment));
        maxLevelRoot.SetActive(selectionModel.IsMaxAuraLevel);
        thumbnailsRoot.SetActive(!selectionModel.IsMaxAuraLevel);
    }

    void Fill(EquipmentAbsorptionSelectionModel selection)
    {
        selectionModel = selection;
        // Slots beyond the last material get null and are emptied: with two materials, the slots
        // from index 2 on are cleared.
        foreach (var (index, slot) in thumbnails.Index())
            slot.Setup(index, selection.Materials.ElementAtOrDefault(index));
        Refresh();
    }

    void Refresh()
    {
        aceAuraLevel.Setup(Sheen.Ace, Equipment, selectionModel.AddedPoints(Sheen.Ace));
        legendAuraLevel.Setup(Sheen.Legend, Equipment, selectionModel.AddedPoints(Sheen.Legend));
        needMoney.SetupCost(Cost, ItemType.money);
        // The button shows the obstacle by its colour, and OnClickRecycle checks it again to give
        // the reason.
        recycleButton.SetColor(Obstacle is null);
    }

    void AutoSelect()
    {
        // Discards the materials chosen by hand, then changes the model in place; Fill brings the
        // slots into line.
        selectionModel.DoAutoSelect();
        Fill(selectionModel);
        if (selectionModel.Materials is [])
            this.ShowLocalizedToast(selectionModel.IsMaxAuraLevel ? "RecycleCannotExecuteBothMaxLevelReason" : "props.sheen.no_material");
    }

    void OnClickSlot(RecycleSelectionThumbnail slot)
    {
        if (slot.Material is null)
        {
            ViewDirector.Current.Push("CommonEquipmentDialogRecycleSelect", new CommonEquipmentDialogRecycleSelectProperties
            {
                DestinationPlayerEquipmentId = Equipment.player_equipment_id,
                SelectedItemIds = ItemIds,
                SelectedPlayerEquipmentIds = PieceIds,
                EquipmentTargetUnitId = TargetUnitId,
            });
            return;
        }
        // The other slots keep their places. Emptying the middle one of three leaves a gap on
        // screen but two materials in the model, and the next Fill closes the gap.
        slot.Setup(slot.Index, null);
        selectionModel.UpdateSelection(thumbnails.Select(each => each.Material).OfType<AuraMaterial>());
        Refresh();
    }

    void OnClickRecycle()
    {
        if (Obstacle is { } key)
            this.ShowLocalizedToast(key);
        else if (selectionModel.WillWasteAuraLevelExp)
            this.Ask(WasteQuestion, Absorb);
        else
            Absorb();
    }

    void Absorb()
    {
        // Built before the question about kept pieces, so what is sent is what was chosen at this
        // point.
        var request = new EquipmentAuraAbsorptionRequest
        {
            target_player_equipment_id = Equipment.player_equipment_id,
            item_ids = ItemIds,
            player_equipment_ids = PieceIds,
        };
        this.AskIfKeptSafe(Pieces, () => this.Send(request, _ => SeType.ArcanumResonance.Play()));
    }
}
