/*
 * Previews and requests the blending of a source piece into a destination piece. Prepare finds the
 * destination, and the source slot opens the select dialog, whose answer arrives in
 * OnLayerResumeFrom. Refresh then redraws both sides and the prices and works out the obstacle,
 * which Blend checks before it sends anything. Whatever changes the source must therefore be
 * followed by Refresh.
 */
using Korvane.Common.Shop;

namespace Korvane.Common.Equipment;

/// <summary>Blending: a piece with one sheen takes the other from a piece of its kind.</summary>
public sealed class CommonEquipmentDialogUnionLayer : ItemSheetLayer<CommonEquipmentDialogUnionProperties>
{
    public UnionEquipmentThumbnail sourceThumbnail = null!;
    public UnionEquipmentThumbnail destinationThumbnail = null!;
    public Price needMoney = null!;
    public Price needLegendPoint = null!;

    EquipmentEquipment destination = null!;
    EquipmentEquipment? source;
    /// <summary>
    /// The localization key of the reason that forbids blending, or null when nothing does. It is
    /// as old as the last Refresh.
    /// </summary>
    string? obstacle;

    protected override WalletItem[] Wallet => [new(ItemType.legend_point), new(ItemType.money)];

    protected override bool Prepare()
    {
        if (Owned.Get(Properties.DestinationPlayerEquipmentId) is not { } piece)
            return false;
        destination = piece;
        sourceThumbnail.slot.OnClickUp.AddListener(() => ViewDirector.Push("CommonEquipmentDialogUnionSelect",
            new CommonEquipmentDialogUnionSelectProperties { DestinationPlayerEquipmentId = destination.player_equipment_id }));
        dialog.OnAnswer(ButtonType.Normal1, Blend);
        Refresh();
        return true;
    }

    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        // A dialog left without OK keeps the earlier source. Refresh runs in both cases.
        if (properties is PopCommonEquipmentDialogUnionSelectProperties { IsOk: true } chosen)
            source = Owned.Get(chosen.SelectionPlayerEquipmentId);
        Refresh();
    }

    void Refresh()
    {
        // The sums go into a copy, so the preview leaves the owned piece as it is. A destination
        // with 120 ace and 0 legend points and a source with 0 and 80 show as 120 and 80; without
        // a source nothing is added.
        var blended = destination.CopyUnworn();
        blended.ace_aura_point += source?.ace_aura_point ?? 0;
        blended.legend_aura_point += source?.legend_aura_point ?? 0;
        sourceThumbnail.Setup(source);
        destinationThumbnail.Setup(blended);

        // Both prices are zero until a source is chosen.
        var hasMoney = needMoney.SetupCost(source is null ? 0 : EquipmentSettingType.need_money_for_union.ToValue(), ItemType.money);
        var hasLeaf = needLegendPoint.SetupCost(
            source is null ? 0 : EquipmentSettingType.need_legend_point_for_union.ToValue(), ItemType.legend_point);
        // The first match wins: a missing source comes before short money, and short money before
        // short legend points. A player who lacks both currencies is told of the money.
        obstacle = (source, hasMoney, hasLeaf) switch
        {
            (null, _, _) => "EquipmentCannotUnionBecauseNotSetSource",
            (_, false, _) => "EquipmentCannotUnionBecauseShortenMoney",
            (_, _, false) => "EquipmentCannotUnionBecauseShortenLegendPoint",
            _ => null,
        };
        SetUsable(ButtonType.Normal1, obstacle is null);
    }

    void Blend()
    {
        if (obstacle is not null)
        {
            this.ShowLocalizedToast(obstacle);
            return;
        }
        // The source can't be null here, because a null source always sets an obstacle.
        var request = new EquipmentAuraUnionRequest
        {
            base_player_equipment_id = destination.player_equipment_id,
            material_player_equipment_id = source!.player_equipment_id,
        };
        // Only the source is put to the question, as it is the material of the blend. The request
        // goes out from the callback.
        this.AskIfKeptSafe([source], () => SendAndClose(request, SeType.ArcanumResonance));
    }
}

/// <summary>One side of a blend: a piece with its sheens, or the empty slot for it.</summary>
public sealed class UnionEquipmentThumbnail : Component
{
    public CommonPushButton slot = null!;
    public LeveledEquipmentThumbnail thumbnail = null!;
    public Text nameText = null!;
    public AuraLevels auraLevels = null!;

    /// <summary>
    /// A null piece gives the empty slot: the prompt replaces the name, the sheens are hidden and
    /// the thumbnail isn't touched.
    /// </summary>
    public void Setup(EquipmentEquipment? piece)
    {
        slot.Node.SetState("filled", piece is not null);
        nameText.Set(piece?.EquipmentData?.Name ?? LocalizationText.Get("props.union.choose"));
        auraLevels.Node.SetActive(piece is not null);
        if (piece is null)
            return;
        thumbnail.Set(piece);
        auraLevels.Setup(new(piece));
    }
}
