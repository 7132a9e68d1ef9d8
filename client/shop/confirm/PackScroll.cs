namespace Korvane.Common.Shop;

/// <summary>What a pack or a box holds, in sections.</summary>
public sealed class PackScroll : Component
{
    public InfiniteGridScroll scroll = null!;

    IReadOnlyList<IConfirmItem> items = [];
    bool isFilling;

    public void Setup(IConfirmItemPackInfo pack) => Setup(pack.ContentItems);

    public void Setup(IReadOnlyList<IConfirmItem> contentItems)
    {
        items = contentItems;
        if (!isFilling)
            scroll.Fill<ShopPackItemDetailCell>(cell => cell.OnUpdate(items[cell.Index]));
        isFilling = true;
        var prototype = (ShopPackItemDetailCell)scroll.Settings.CellPrototype;
        scroll.Settings.AsVariableScrollSize()!.Setup(items.Select(prototype.GetCellSize));
    }
}
