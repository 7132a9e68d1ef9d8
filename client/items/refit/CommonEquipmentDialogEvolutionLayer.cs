/*
 * Compares an owned piece with the form that one evolution step gives it, and sends that
 * evolution. Prepare resolves the piece, the step and the resulting level, and keeps source,
 * destination and bill for the other methods. What depends on current possessions is drawn in
 * OnLayerAppear, which runs again after the exchange sheet. Obstacle is worked out anew at each
 * read, so the button and the click both go by the present state.
 */
namespace Korvane.Common.Equipment;

/// <summary>Refitting: a piece of a set before and after its next step, and what the step takes.</summary>
public sealed class CommonEquipmentDialogEvolutionLayer : ItemSheetLayer<CommonEquipmentEvolutionDialogProperties>
{
    public EquipmentPanel sourcePanel = null!;
    public EquipmentPanel destinationPanel = null!;
    [Below] public List<StrengthenItem> needItems = [];
    public Text rankText = null!;

    /// <summary>
    /// Both stay null until the lookups in Prepare have succeeded, and OnLayerAppear relies on
    /// that.
    /// </summary>
    EquipmentEquipment source = null!, destination = null!;
    ItemEntity[] bill = [];

    /// <summary>
    /// Null means that nothing stands in the way. A shortage is reported before the rank, so a
    /// piece with both problems gets the item message.
    /// </summary>
    string? Obstacle => bill.Any(item => item.ItemType.ToShortage(item.quantity, item.id) > 0)
        ? "EquipmentCannotEvolveBecauseItemShorten"
        : destination.IsUnderPlayerRankLevel ? null : "EquipmentCannotEvolveBecauseOverPlayerRank";

    protected override bool Prepare()
    {
        if (Owned.Get(Properties.SourcePlayerEquipmentId) is not { } piece
            || Tables.EquipmentEvolution.FirstOrDefaultWithErrorLog(Properties.DestinationEvolutionId) is not { } step
            || Tables.EquipmentLevel.FirstOrDefaultWithErrorLog(step.AfterEquipmentLevelId) is not { } level)
            return false;
        (source, destination) = (piece, EquipmentUtility.CreatePreview(level.EquipmentId, level.Id, piece.star_count, grownAs: piece));
        // One entry for each resource row of the step. The same array is shown, checked for
        // shortages and sent as use_items, so the three cannot differ.
        bill = Array.ConvertAll(Tables.EquipmentEvolutionResource.AllWith(row => row.EquipmentEvolutionId, step.Id),
            row => new ItemEntity { type = (int)row.ItemType, id = row.ItemId, quantity = row.ItemQuantity });
        sourcePanel.Setup(WithTotal(source));
        destinationPanel.Setup(WithTotal(destination));

        dialog.GetCommonDialogButton(ButtonType.Normal2)?.Node
            .SetActive(Properties.EvolveDialogButtonParameterType == EvolveDialogButtonParameterType.SetEquipmentWithPersonalStatus);
        dialog.OnAnswer(ButtonType.Normal1, Evolve);
        dialog.OnAnswer(ButtonType.Normal2, () => ViewDirector.Push("CommonEquipmentFragmentExchange",
            new CommonEquipmentFragmentExchangeDialogProperties { EquipmentId = source.equipment_id }));
        return true;
    }

    // The exchange may have brought what was missing.
    protected override void OnLayerAppear()
    {
        base.OnLayerAppear();
        // The layer can appear although Prepare has returned false, and then there is no bill or
        // rank to show.
        if (destination is null)
            return;
        StrengthenItem.SetupAll(needItems, bill);
        // The rank is shown just when it is too low. For a destination of level 60 and an offset
        // of 10, the text would read 50.
        rankText.SetOrHide(destination.IsUnderPlayerRankLevel ? null : destination.Level - EquipmentConstants.UnderPlayerRankOffsetLevel);
        SetUsable(ButtonType.Normal1, Obstacle is null);
    }

    static EquipmentPanel.Parameter WithTotal(EquipmentEquipment piece) =>
        new(piece, SetStatusDisplayType.DisplayInDisabledColor, UnitConstants.EmptyUnitId)
        {
            AdditionalTotalStatus = piece.GetTotalAdditionalStatus(piece.IsCalcAdditionalStatusFromMaster),
        };

    void Evolve()
    {
        // The check is repeated at the click, so a press while something is missing gets the
        // reason and sends nothing.
        if (Obstacle is { } key)
        {
            this.ShowLocalizedToast(key);
            return;
        }
        var request = new EquipmentEvolutionRequest
        {
            player_equipment_id = source.player_equipment_id,
            destination_equipment_level_id = destination.equipment_level_id,
            use_items = bill,
        };
        SendAndClose(request, SeType.CompositeEquipmentSet);
    }
}
