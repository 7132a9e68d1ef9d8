/*
 * Shows a medal with the player's amount and publishes the cell's index when clicked, so that a
 * listener can tell which medal was chosen.
 */
namespace Pellox.Common;

public readonly record struct ExchangeItemThumbnailCellMessage(int CellIndex);

/// <summary>A medal to pay with, and how many the player has.</summary>
public sealed class ExchangeItemThumbnailCell : InfiniteGridCell
{
    public CommonItemTypeThumbnail thumbnail = null!;
    public CommonPushButton button = null!;
    public Text nameText = null!;

    public void Setup(MedalData medal)
    {
        thumbnail.Setup(ItemType.medal, medal.Id, ItemType.medal.ToPossession(medal.Id));
        nameText.Set(medal.Name);
    }

    /// <summary>
    /// Index is read at the click, not here, so a cell that has moved on reports its present place.
    /// </summary>
    protected override void OnCreated() =>
        button.OnClickUp.Subscribe(_ => Broker.Default.Publish(new ExchangeItemThumbnailCellMessage(Index))).AddTo(this);
}
