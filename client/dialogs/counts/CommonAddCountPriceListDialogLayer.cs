/*
 * Lists the price tiers it is given and marks the one the next purchase falls into. InitializeOnce
 * fills texts and grid a single time from Properties, so later changes to the table do not show.
 * Each appearance publishes the wallet bar again with the currencies found in the rows.
 */
namespace Korvane.Common;

/// <summary>A table of rising prices, with the tier of the next purchase marked.</summary>
public sealed class CommonAddCountPriceListDialogLayer : ViewLayer<CommonAddCountPriceListDialogProperties>
{
    public CommonUniqueDialog dialog = null!;
    public InfiniteGridScroll gridScroll = null!;
    public Text rangeTitleText = null!;
    public Text addedCountTitleText = null!;
    public Text addedCountText = null!;
    public Text messageText = null!;

    IAddCountMasterData[] Rows => Properties.AddCountMasterData ?? [];
    WalletItem[] Currencies => [.. Rows.Select(row => new WalletItem(row.PriceItemType, row.PriceItemId)).Distinct()];

    protected override void InitializeOnce()
    {
        addedCountText.Set(Properties.AddedCount);
        messageText.Set(string.Join('・', Currencies.Select(currency => currency.ItemType.ToName(currency.Id))));
        // The pattern matches only a text with at least one character, so null or empty leaves the
        // title as it was. The two headings below work alike.
        if (Properties.TitleLocalization is [_, ..] title)
            dialog.SetTitle(LocalizationText.Get(title));
        if (Properties.AddCountRangeTitleLocalization is [_, ..] range)
            rangeTitleText.SetLocalizationKey(range);
        if (Properties.AddedCountTitleLocalization is [_, ..] added)
            addedCountTitleText.SetLocalizationKey(added);

        // Finds the first tier not yet used up. With rows 1–5 and 6–10, 4 bought gives the first
        // row, as the 5th comes next; 5 bought gives the second. When every tier is used up the
        // result is -1, so no cell is marked.
        var next = Array.FindIndex(Rows, row => row.IsEndless || Properties.AddedCount < row.To);
        gridScroll.Fill<AddCountPriceCell>(cell => cell.Setup(Rows[cell.Index], isNext: cell.Index == next));
        gridScroll.Setup(Rows.Length);
        // Skips both -1 and the first row, which needs no scrolling.
        if (next > 0)
            gridScroll.ScrollViewIndexToCenter(next);
        this.OpenUntilClosed(dialog);
    }

    protected override void OnLayerAppear() =>
        Broker.Default.Publish(new ActiveWalletBar(true, Currencies, Properties.IsInteractableChargeButton));
}

public sealed class AddCountPriceCell : InfiniteGridCell
{
    public Text rangeText = null!;
    public CommonItemIcon icon = null!;
    public Text priceText = null!;

    public void Setup(IAddCountMasterData row, bool isNext)
    {
        // Endless is tested first, so To plays no part in choosing the key for such a row. A row
        // from 3 to 3 takes the single form, one from 3 to 5 the range.
        var key = row.IsEndless ? "prices.from" : row.From == row.To ? "prices.single" : "prices.range";
        rangeText.Value = LocalizationText.Format(key, row.From, row.To);
        icon.Setup(row.PriceItemType, row.PriceItemId);
        priceText.Set(row.Price);
        Node.SetState(States.On, isNext);
    }
}
