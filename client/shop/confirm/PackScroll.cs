namespace Korvane.Common.Shop;

/// <summary>What a pack or a box holds, in sections.</summary>
public sealed class PackScroll : Component
{
    public InfiniteGridScroll scroll = null!;

    IReadOnlyList<IConfirmItem> items = [];
    int purchases = 1;
    bool isFilling;

    public void Setup(IConfirmItemPackInfo pack) => Setup(pack.ContentItems);

    public void Setup(IReadOnlyList<IConfirmItem> contentItems)
    {
        items = contentItems;
        if (!isFilling)
            scroll.Fill<ShopPackItemDetailCell>(cell => cell.OnUpdate(items[cell.Index], purchases));
        isFilling = true;
        var prototype = (ShopPackItemDetailCell)scroll.Settings.CellPrototype;
        scroll.Settings.AsVariableScrollSize()!.Setup(items.Select(prototype.GetCellSize));
    }

    /// <summary>Shows what so many of the pack hold together.</summary>
    public void UpdatePurchaseCount(int count)
    {
        purchases = count;
        scroll.Refresh();
    }
}
