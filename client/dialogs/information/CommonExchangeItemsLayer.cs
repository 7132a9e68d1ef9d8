/*
 * Picks the medals once, at initialization, and lets the grid and the click handler share that
 * array by index. A medal whose period ends while the dialog is open therefore stays listed.
 */
using Korvane.Common.Item;

namespace Korvane.Common;

/// <summary>The medals that can be swapped at the moment, and how many of each the player has.</summary>
public sealed class CommonExchangeItemsLayer : ViewLayer<CommonExchangeItemsProperties>
{
    public CommonUniqueDialog dialog = null!;
    public InfiniteGridScroll gridScroll = null!;
    public Node emptyNote = null!;

    protected override void InitializeOnce()
    {
        var category = Properties.CategoryType;
        MedalData[] medals =
        [
            .. MasterDataManager.Current.Medal
                .Where(medal => medal.LimitedRegion.IsEnabledRegion() && medal.IsWithinPeriod)
                .Where(medal => category == 0 || medal.CategoryType == category)
                .OrderBy(medal => medal.Order),
        ];
        emptyNote.SetActive(medals is []);
        gridScroll.Fill<ExchangeItemThumbnailCell>(cell => cell.Setup(medals[cell.Index]));
        gridScroll.Setup(medals.Length);
        // The message comes through the global broker, so a hidden dialog must not answer it: the
        // index could belong to another grid.
        Broker.Default.Receive<ExchangeItemThumbnailCellMessage>().Where(_ => Node.ActiveInHierarchy)
            .Subscribe(message => OpenDetails(medals[message.CellIndex])).AddTo(this);
        this.OpenUntilClosed(dialog);
    }

    /// <summary>
    /// Kept out of InitializeOnce so that the wallet bar is hidden again when the layer reappears.
    /// </summary>
    protected override void OnLayerAppear() => Broker.Default.Publish(new ActiveWalletBar(IsActive: false));

    static void OpenDetails(MedalData medal) =>
        ViewDirector.Push("CommonItemDialog", new CommonItemDialogProperties { ItemId = medal.Id, ItemType = ItemType.medal });
}
