namespace Korvane.Common.Charge;

/// <summary>A prize of a daily shop bonus. While it can be pressed for something else, it does not explain itself.</summary>
public sealed class BonusPrize : Component
{
    public CommonItemTypeThumbnail thumbnail = null!;
    public CommonPushButton button = null!;
    public Node badgeObject = null!;

    Action? onClick;

    /// <param name="click">None leaves the click to the item's tip.</param>
    public void Setup(ItemEntity item, bool canReceive, bool isReceived, Action? click, bool isMissed = false)
    {
        onClick = click;
        thumbnail.Setup(item.ItemType, item.id, item.quantity, roundQuantity: true);
        thumbnail.SetEnableOverlay(isReceived);
        thumbnail.Node.SetState(States.Grey, isMissed && !isReceived);
        badgeObject.SetActive(canReceive);
        button.Node.SetActive(click is not null);
    }

    protected override void OnCreated() => button.OnClickUp.AddListener(() => onClick?.Invoke());
}
