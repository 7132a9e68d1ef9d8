/*
 * Asks whether a menu's shelf should be refilled now and returns the choice in a
 * PopShopRefreshDialogProperties. The state, the texts and the button's action are set up once,
 * while the wallet bar and the cost are set at each appearance, and only if the refill is not
 * free. The shop screen sends the request after it resumes.
 */
using Korvane.Common;
using Korvane.Common.Shop;

namespace Korvane.Town.Shop;

/// <summary>Asks before a shelf is filled anew. It holds the state "free" while that costs nothing.</summary>
public sealed class TownShopRefreshDialogLayer : ViewLayer<ShopRefreshDialogProperties>
{
    public CommonUniqueDialog dialog = null!;
    public Text remainingFreeUpdateCountText = null!;
    public CommonSalesPeriod period = null!;
    public Price price = null!;

    readonly PopShopRefreshDialogProperties answer = [];

    ShopMenu Menu => Properties.ShopMenu!;
    bool IsFree => Menu.RemainingFreeUpdateCount > 0;

    protected override void InitializeOnce()
    {
        Node.SetState("free", IsFree);
        // A count below zero is shown as 0.
        remainingFreeUpdateCountText.Format(Math.Max(0, Menu.RemainingFreeUpdateCount), Menu.max_manual_update_count_by_free);
        period.Setup("shop.refresh.next", "shop.refresh.at", Menu.NextAutoUpdateAt);
        dialog.OnAnswer(ButtonType.Normal1, () =>
        {
            // A free refill skips the check of the purse. If a paid one cannot be afforded, the
            // flag stays false and the dialog stays open.
            answer.IsClickUpdate = IsFree || this.CanAfford(ItemType.hime, Menu.needs_coin_for_manual_update);
            if (answer.IsClickUpdate)
                dialog.Close();
        });
        this.OpenUntilClosed(dialog, answer);
    }

    protected override void OnLayerAppear()
    {
        if (IsFree)
            return;
        ShopNotices.ShowWalletBar([new(ItemType.hime)], hasSellersNotice: true);
        dialog.SetButtonInteractableColorByType(ButtonType.Normal1, price.SetupCost(Menu.needs_coin_for_manual_update, ItemType.hime));
    }

    protected override void OnLayerDisappear() => ShopNotices.HideWalletBar();
}
