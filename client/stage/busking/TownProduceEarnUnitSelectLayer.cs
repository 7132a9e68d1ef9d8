/*
 * Offers the player's units for one deck slot and returns the choice in popProperties, which is
 * handed to the dialog at the start and filled by Choose just before closing. The deck itself is
 * not touched here; the caller applies the exchange.
 */
namespace Korvane.Town.ProduceEarn;

/// <summary>Chooses the unit for one slot of the earn deck, or empties the slot.</summary>
public sealed class TownProduceEarnUnitSelectLayer : ViewLayer<TownProduceEarnUnitSelectProperties>
{
    public CommonUniqueDialog dialog = null!;
    public EarnUnitList list = null!;
    public CommonPushButton removeButton = null!;

    readonly PopTownProduceEarnUnitSelectProperties popProperties = new();

    protected override void OnLayerAppearOnce()
    {
        var (selectedId, deckIds) = (Properties.SelectedPlayerSubUnitId, Properties.DeckPlayerSubUnitIds);
        this.OpenUntilClosed(dialog, popProperties);
        // An id of 0 means that the slot is empty, so there is nothing to remove.
        removeButton.Node.SetActive(selectedId != 0);
        removeButton.OnClickUp.AddListener(() => Choose(0));
        Broker.Default.Subscribe<AvatarThumbnailClickMessage>(message =>
        {
            // Thumbnails elsewhere publish the same message, so clicks from outside this list are
            // ignored.
            if (message.AvatarThumbnail.Node.IsAtOrBelow(list.Node))
                Choose(message.PlayerSubUnitId);
        }).AddTo(this);
        list.scroll.Fill<ProduceEarnAvatarThumbnail>(cell => cell.Setup(list[cell.Index]));
        list.Setup("TownProduceEarnUnitSelect", EntityRepository.Get<PlayerProduceEarnEntity>().SubUnits.Select(unit =>
            new ProduceEarnUnitModel(unit, deckIds.Contains(unit.id), isSelected: unit.id == selectedId, isCheckTokenEnergy: true)));
    }

    void Choose(int playerSubUnitId)
    {
        // Both ids must be set before the dialog closes, as closing hands the object back.
        // Choosing 0 empties the slot.
        popProperties.RemovePlayerSubUnitId = Properties.SelectedPlayerSubUnitId;
        popProperties.SelectedPlayerSubUnitId = playerSubUnitId;
        dialog.Close();
    }
}
