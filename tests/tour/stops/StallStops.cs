/*
 * Buys and trades in the town's shops and checks what the player holds afterwards: free goods,
 * climbing prices, a sale that ends under the player's eyes, the patrons' shelf and swaps for
 * points. A stop usually brings a preset player to town, opens a shop, picks a stall with
 * ClickStall and goods with ClickArticle, then compares Glass and Held with values read earlier.
 * Cells are found only while active on screen, so the stall has to be opened before its goods are
 * clicked. Menus is read anew at each use, since refreshes, purchases and the clock change it.
 */
using Korvane.Common.Shop;
using Korvane.Network.Entities;
using Korvane.Services;
using Korvane.Town.Shop;
using Thandry.Services.Network;

namespace Korvane.Tour;

// The Shop and the Swap Shop.
static class StallStops
{
    static long Glass => ItemType.hime.ToPossession();
    static ShopMenu[] Menus => EntityRepository.Get<ShopEntity>().Menus;

    [Stop]
    public static void TownShopTop(GameSession game)
    {
        const int FreePolish = 110, KeyForAVideo = 111;
        game.GoToTown(Preset.Mid);
        var (polish, keys) = (Held(1), Held(7));
        game.Click("@menu.shop");
        game.Picture();
        game.ClickArticle(FreePolish);
        game.Picture("question");
        game.Click("@dialog_button_buy");
        game.Expect(Held(1) == polish + 1 && !EntityRepository.Get<HomeEntity>().HasFreeShopArticles, "the free polish, and no badge");
        game.Picture("bought");
        game.Back();

        game.ClickArticle(KeyForAVideo);
        game.Expect(Held(7) == keys + 1, "the key, which the Season Ticket gives without its video");
        game.Back();

        var glass = Glass;
        for (var round = 0; round < 4; round++)
        {
            // The array fixes the old ids now. Without ToArray the query would run at the
            // comparison, read the refreshed menu and find it equal to itself.
            var before = Menus[0].Articles.Select(article => article.article_id).ToArray();
            game.Click("@shop.refresh");
            game.Picture(round < 3 ? "refresh" : "refresh-paid");
            // The first click opens the question and this one, under the same label, confirms it.
            game.Click("@shop.refresh");
            game.Expect(!before.SequenceEqual(Menus[0].Articles.Select(article => article.article_id)), "other goods");
        }
        // Three of the four rounds are free and the last costs 20, so 500 Sea Glass must have
        // become 480.
        game.Expect(Glass == glass - 20, "three free refreshes, one of them the Season Ticket's, and a paid one");
        game.Picture("refreshed");
    }

    [Stop]
    public static void TownShopConfirmDialog(GameSession game)
    {
        const int RisingTicket = 205, MarkForTwoPrices = 306, Border = 305;
        game.GoToTown(Preset.Mid);
        var (glass, tickets, marks) = (Glass, Held(13), Held(34));
        game.Click("@menu.shop");
        game.ClickStall(2);
        game.ClickArticle(RisingTicket);
        // The sheet opens at one, so two clicks make three tickets.
        game.Click("plusButton");
        game.Click("plusButton");
        game.Picture();
        game.Click("priceRateButton");
        game.Picture("prices");
        game.Back();
        game.Click("@dialog_button_buy");
        game.Back();
        // Three for 150 is 50 apiece. The price moves on after the third, so the article, read
        // again from the menu, must now ask 80.
        game.Expect(Glass == glass - 150 && Held(13) == tickets + 3, "three tickets at the first price");
        game.Expect(Article(RisingTicket).payment_items[0].quantity == 80, "the second price");

        game.ClickStall(3);
        game.ClickArticle(MarkForTwoPrices);
        game.Picture("two-prices");
        game.Click("@dialog_button_buy");
        game.Back();
        game.ClickArticle(Border);
        game.Click("@dialog_button_buy");
        game.Back();
        // The border is sold once: owning it, not a used-up count, is what must mark it as sold
        // out.
        game.Expect(Held(34) == marks + 1 && Article(Border).IsSoldOutBecauseAlreadyPossession, "the mark, and a border that is sold once");
        game.Picture("costumes");
    }

    [Stop]
    public static void LowTideSale(GameSession game)
    {
        const int Sale = 4, Bundle = 401, PickOneBox = 404, BagForAVideo = 405;
        game.GoToTown(Preset.Mid);
        game.Click("@menu.shop");
        // Moves the clock to two minutes before the sale's end: with three days to go, it jumps
        // three days less two minutes. The shop was opened first because the end is read from its
        // menu.
        game.Services.Clock.Shift += Menu(Sale).EndAt - ServerDateTime.Now - TimeSpan.FromMinutes(2);
        game.Services.Game.EditPlayer(ledger =>
        {
            // Without a Season Ticket the video has to be watched, whereas TownShopTop shows the
            // ticket giving such goods at once.
            ledger.Player.Passes.Clear();
            ledger.Give(new Goods(ItemType.paid_hime, 0, 300));
        });
        game.Start();
        game.GoToTown();
        // Read after the new start, so that these are the edited player's holdings.
        var (tickets, bags) = (Held(19), Held(28));
        game.Click("@menu.shop");
        game.ClickStall(Sale);
        // The bag lies further down the shelf, and Cell finds only what is active, so the list is
        // scrolled before the press.
        game.Layer<TownShopTopLayer>().lineup.specialLineupScroll.ScrollToViewIndex(4, isFitToTop: true);
        game.Settle();
        game.Press(Cell(BagForAVideo).Node);
        game.WaitFor(() => game.Shows("@video.thanks"), "the end of the video");
        game.Press(game.Find("@video.done"));
        game.WaitFor(() => game.TopViewName == CommonPurchasedDialogLayer.ViewName && Held(28) == bags + 1, "the bag");
        game.Settle();
        game.Back();
        game.ClickArticle(Bundle);
        game.Picture("bundle");
        game.Click("@dialog_button_buy");
        game.Back();
        game.Expect(Held(19) == tickets + 2, "the bundle's tickets");
        game.ClickArticle(PickOneBox);
        game.Click("@dialog_button_buy");
        game.Expect(game.Shows("@pack.open"), "a way into the box");
        game.Back();
        game.Picture();

        // The two minutes left by the shift run out with the shop still open, so the notice must
        // come by itself.
        game.Pass(TimeSpan.FromMinutes(2));
        game.WaitFor(() => game.Shows("@ExpiredPurchasePeriod"), "the notice");
        game.Settle();
        game.Picture("closed");
        game.Back();
        // The sale is gone from the menus while the shop stays open. Menu(Sale) can't be used to
        // check this, as it throws when the id is missing.
        game.Expect(Menus.All(menu => menu.menu_id != Sale) && game.TopViewName == "TownShopTop", "the shop without the sale");
    }

    [Stop]
    public static void PatronsFromTheShop(GameSession game)
    {
        game.GoToTown(Preset.Mid);
        game.Click("@menu.shop");
        game.Click("chargeButton");
        game.Click("PatronButton");
        game.Click("vipShopButton");
        // The patrons' button must return to the shop that lies below, not stack a second one on
        // it, hence exactly one view of that name.
        game.Expect(game.Views.Views.Count(view => view.Name == "TownShopTop") == 1, "the way back to the shop below");
        game.Expect(game.Layer<TownShopTopLayer>().Properties.CurrentSelectMenuId == 5001, "the patrons' shelf");
        game.Picture();
    }

    [Stop]
    public static void SwapShop(GameSession game)
    {
        const int Ticket = 1101, Kiosk = 12, MakersBench = 16;
        game.GoToTown(Preset.Veteran);
        var (points, tickets) = (ItemType.remake_point.ToPossession(), Held(19));
        game.Click("@menu.swap");
        game.Picture();
        game.ClickArticle(Ticket);
        game.Click("plusButton");
        game.Picture("question");
        game.Expect(game.Shows("×2"), "the sheet says how many tickets that makes");
        game.Click("@dialog_button_trade");
        game.Back();
        // Two tickets at 300 points apiece: 1000 points must have become 400.
        game.Expect(ItemType.remake_point.ToPossession() == points - 600 && Held(19) == tickets + 2, "two tickets");
        game.ClickStall(Kiosk);
        game.Picture("kiosk");
        game.Click("@shop.tokens");
        game.Back();
        game.ClickStall(MakersBench);
        game.Picture("parts");
        game.Click("@shop.catalogue");
        game.Back();
        // The id is taken from the menu itself, so the stop holds whichever part comes first on
        // the shelf.
        game.ClickArticle(Menu(MakersBench).Articles[0].article_id);
        game.Expect(game.TopViewName == "CommonEquipmentFragmentExchange", "the parts' own sheet");
    }

    [Stop]
    public static void ShopOfANewcomer(GameSession game)
    {
        game.GoToTown(Preset.New);
        // Opened directly at the patrons' shelf, so that a newcomer gets to goods that will be
        // refused.
        game.Open("TownShopTop", new ShopTopProperties { MenuTypes = [ShopMenuType.shop], FirstSelectMenuId = 5001 });
        game.Picture();
        game.ClickArticle(5001);
        game.Click("@dialog_button_buy");
        game.WaitFor(() => game.Shows("@ShopConfirmDialogLayer-Toast-VipRank-Shop"), "the refusal, after the stall's own words");
    }

    static long Held(int itemId) => ItemType.consumable_item.ToPossession(itemId);

    /// <summary>
    /// Throws if the shop has no such menu, as after a sale's end.
    /// </summary>
    static ShopMenu Menu(int id) => Menus.First(menu => menu.menu_id == id);

    /// <summary>
    /// Looks through all the menus, so the article's stall need not be the one that is open.
    /// </summary>
    static ShopArticle Article(int id) => Menus.SelectMany(menu => menu.Articles).First(article => article.article_id == id);

    static BaseShopLineupCell Cell(int articleId) =>
        Scenes.FindAll<BaseShopLineupCell>().First(cell => cell.Node.ActiveInHierarchy && cell.ArticleId == articleId);

    static void ClickArticle(this GameSession game, int id) => game.Click(Cell(id).nameText);

    /// <summary>
    /// A cell knows only its place, which is looked up in Menus to get the id. This holds as long
    /// as the side list and Menus have the same order and length.
    /// </summary>
    static void ClickStall(this GameSession game, int id) =>
        game.Click(Scenes.FindAll<ShopSideMenuCell>().First(cell => cell.Node.ActiveInHierarchy && Menus[cell.Index].menu_id == id).banner);
}
