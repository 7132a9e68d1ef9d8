/*
 * Fills a grid with the rows the caller passes in, under a header and title that can be replaced
 * by localization keys. If the wallet bar is wanted and there is something to show in it,
 * HoldWalletBar brings it up and suppresses the player's rank-up until the dialog closes. Leave
 * then undoes both before it closes the view.
 */
namespace Korvane.Common;

/// <summary>Lists what the player has got, as the caller gives it, and if asked shows the purse for it.</summary>
public sealed class CommonGetRewardDialogLayer : ViewLayer<CommonGetRewardDialogProperties>
{
    public CommonUniqueDialog dialog = null!;
    public Text headerText = null!;
    public InfiniteGridScroll gridScroll = null!;

    /// <summary>With more rows than this the layout is in its state "many".</summary>
    public int fewRows = 3;

    protected override void InitializeOnce()
    {
        var rows = Properties.Contents;
        // With fewRows at 3, three rows are still few and four are many.
        Node.SetState("many", rows.Count > fewRows);
        headerText.SetOrHide(Properties.IsHideContentsText ? null
            : LocalizationText.Format(Properties.HeaderLocalization ?? "CommonGetRewardDialogLayer-Default-Header", rows.Count));
        gridScroll.Fill<CommonItemListCell>(cell => cell.Setup(rows[cell.Index]));
        gridScroll.Setup(rows.Count);
        this.AllowUnitEntrance();
        dialog.OnClosed.Subscribe(_ => Leave()).AddTo(this);
        dialog.Open(new(Properties.TitleLocalization is [_, ..] title ? LocalizationText.Get(title) : null));

        // Equipment gets no place in the wallet bar, and Distinct drops repeated entries, so an
        // item listed in several rows is not asked for repeatedly.
        WalletItem[] counted =
            [.. rows.Where(row => row.ItemType != ItemType.equipment).Select(row => new WalletItem(row.ItemType, row.Id)).Distinct()];
        if (Properties.IsShowWalletBar && counted.Length > 0)
            HoldWalletBar(counted);
    }

    void Leave()
    {
        if (Properties.IsShowWalletBar)
            HoldWalletBar(null);
        CloseView();
    }

    /// <summary>
    /// Items show the bar and start the suppression; null ends both. Sending the two messages
    /// together keeps them in step.
    /// </summary>
    void HoldWalletBar(WalletItem[]? items)
    {
        Broker.Default.Publish(new ActiveWalletBar(items is not null, items));
        Broker.Default.Publish(new PlayerRankUpSuppressMessage(this, items is not null));
    }
}
