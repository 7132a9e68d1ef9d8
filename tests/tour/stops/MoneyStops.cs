/*
 * Buys packs, a tour book and patron ranks through a GameSession, and checks that balances,
 * receipts and rewards follow. A stop notes a balance in a local, acts on the screen, and compares
 * the live value with that note. Most purchases go through BuyPack, which picks a cell with
 * ClickPack and then clicks the given answers in order. Stops that are not about age start with
 * GoToTownOfAge or pay straight into the ledger, so no birthdate has to be typed.
 */
using Korvane.Common.GlobalMenu;
using Korvane.Common.Shop;
using Korvane.Network.Entities;
using Korvane.Services;
using Korvane.Town.RealMoneyShop;
using Pellox.Development;
using Pellox.Outside;
using Thandry.Services.Network;

namespace Korvane.Tour;

// Purchases for real money, and what spending brings.
public static class MoneyStops
{
    /// <summary>
    /// The possession is read afresh at each use, so a stop must copy it to a local before buying
    /// to have something to compare with.
    /// </summary>
    static long Paid => ItemType.paid_hime.ToPossession();
    /// <summary>
    /// This goes through the repository at each use, so it follows the entity even if its Player is
    /// replaced.
    /// </summary>
    static PlayerPlayer Me => EntityRepository.Get<PlayerEntity>().Player;

    [Stop]
    public static void TownStoreShop(GameSession game)
    {
        game.GoToTown(Preset.Mid);
        // Both notes are taken before the first purchase, and every later sum in this stop counts
        // from them.
        var (paid, extra) = (Paid, ItemType.common_hime.ToPossession());
        game.OpenStore();
        game.Picture();
        game.ClickPack(2);
        game.Picture("question");
        game.Click("@dialog_button_buy");
        // The first purchase asks for a birthdate between the confirmation and the counter, so its
        // steps are written out. The later ones can use BuyPack.
        game.GiveBirthdate("1990");
        game.Picture("store");
        game.Click("@counter.pay");
        game.Expect(Paid == paid + 1000 && ItemType.common_hime.ToPossession() == extra + 200, "the Sea Glass and the month's extra");
        // The empty list pattern fails on null as well as on a leftover order.
        game.Expect(((DesktopStore)OutsideServices.Store).Orders is [], "no order left at the store");
        game.Picture("bought");
        game.Back();

        game.BuyPack(0, "@dialog_button_cancel");
        game.Picture("cancelled");
        game.Back();
        // This order stays unpaid until PendingTime has gone by and the store is opened again. The
        // total is then 1000 from the first pack, 0 from the cancelled one and 120 from this one,
        // hence 1120.
        game.BuyPack(0, "@counter.pending");
        game.Picture("pending");
        game.Click("@dialog_button_close");
        game.Back();
        game.Pass(DesktopStore.PendingTime);
        game.Click("@menu.more.store");
        game.Expect(game.TopViewName == CommonPurchasedDialogLayer.ViewName && Paid == paid + 1120, "the payment that has cleared");
        game.Back();
        game.Click(Scenes.FindAll<RealMoneyShopMenuCell>().First(cell => cell.Node.ActiveInHierarchy && cell.Index == 2).banner);
        game.Picture("bundles");
    }

    [Stop]
    public static void StoreForAMinor(GameSession game)
    {
        game.GoToTown(Preset.Mid);
        var paid = Paid;
        game.OpenStore();
        game.ClickPack(3);
        game.Click("@dialog_button_buy");
        game.GiveBirthdate("2012");
        game.Back();
        game.Expect(game.Shows("@ChargeLimit-ParentMessage"), "the request to ask a parent");
        game.Back();
        // With a parent's consent the same pack goes through and brings 2400.
        game.BuyPack(3, "@age.parent.yes", "@counter.pay");
        game.Back();
        // No counter answer is given, because the limit message comes up in its place. The balance
        // must still stand at 2400 above the start, which shows that the second pack brought
        // nothing.
        game.BuyPack(3, "@age.parent.yes");
        game.Expect(game.Shows(LocalizationText.Format("ChargeLimit-Message", 5000, 3000)) && Paid == paid + 2400,
            "the limit, after one pack");
        game.Picture();
    }

    [Stop]
    public static void TownCreditCardShop(GameSession game)
    {
        game.GoToTownOfAge();
        var paid = Paid;
        game.Open(DevGalleryLayer.ViewName);
        game.Click("@devshops.title");
        game.Click("@money.how");
        game.Picture("choice");
        game.Click("creditCardButton");
        game.Picture();
        game.Click("@money.history");
        game.Picture("no-history");
        game.Back();
        game.BuyPack(0, "@dialog_button_cancel");
        game.Expect(game.Shows("@PurchasedDialog-Message-Cancel") && Paid == paid, "nothing bought");
        game.Back();
        // Without answers BuyPack stops after the confirmation, which leaves the payment page open
        // for its picture.
        game.BuyPack(1);
        game.Picture("page");
        game.Click("@counter.pay");
        game.Expect(game.TopViewName == TownCreditCardPurchasedLayer.ViewName && Paid == paid + 360, "the receipt and the Sea Glass");
        game.Picture("receipt");
        game.Back();
        game.Click("@money.history");
        game.Click("copyButton");
        // Only the prefix is compared, so the rest of the number may differ from run to run.
        game.Expect(Device.Current.Clipboard.StartsWith("CC-", StringComparison.Ordinal), "the order's number");
        game.Picture("history");
        game.Back();
        game.Click("@money.cards");
        game.Picture("card");
        game.Click("@dialog_button_cancel");
    }

    [Stop]
    public static void TourBookIsBought(GameSession game)
    {
        game.GoToTownOfAge();
        game.Click("foldButton");
        game.Click(Scenes.FindAll<MissionPassButton>().First(button => button.Node.ActiveInHierarchy));
        game.Picture("before");
        game.Click("@tourbook.buy");
        game.Picture("question");
        game.Click("@dialog_button_buy");
        game.Click("@counter.pay");
        game.Picture("bought");
        game.Back();
        game.WaitFor(() => game.Shows("@tourbook.contents"), "the book as bought");
        game.Picture("opened");
        // The balance is noted after the book is bought, so that only the prizes collected next
        // can raise it.
        var glass = ItemType.hime.ToPossession();
        game.Click("@errands.all");
        game.Expect(ItemType.hime.ToPossession() > glass, "the prizes of the second row");
    }

    [Stop]
    public static void CommonVipServiceDialog(GameSession game)
    {
        game.GoToTownOfAge();
        var level = Me.VipLevel;
        game.OpenStore();
        game.BuyPack(5, "@counter.pay");
        game.Back();
        game.Expect(Me.VipLevel > level && Me.HasVipReward, "a new rank");
        game.Click("PatronButton");
        game.Picture("rank-up");
        game.Back();
        game.Expect(!Me.HasVipReward && game.TopViewName == "CommonVipServiceDialog", "the rewards sent");
        game.Picture();
        // One click is made for each rank held: at rank 3 the page counter runs 3, 2, 1 and the
        // button is clicked three times.
        for (var page = Me.VipLevel; page > 0; page--)
            game.Click("leftButton");
        game.Picture("first");
        game.Click("vipShopButton");
        game.Expect(game.Layer<Town.Shop.TownShopTopLayer>().Properties.CurrentSelectMenuId == 5001, "the patrons' shelf");
        game.Picture("shelf");
    }

    [Stop]
    public static void CommonChargeReward(GameSession game)
    {
        game.GoToTown(Preset.Veteran);
        // The payment is entered in the ledger directly, which earns the rewards without a trip
        // through the store.
        game.Services.Game.EditPlayer(ledger => ledger.Pay(new Goods(ItemType.paid_hime, 0, 1200)));
        // This count is taken before anything is collected, so the 6 tickets expected below cover
        // both the single collection and the collection of all the rest.
        var tickets = ItemType.consumable_item.ToPossession(19);
        game.Click("@menu.shop");
        game.Click("@shop.regulars");
        game.Click("@regulars.collect");
        game.Back();
        game.Picture();
        game.Click("pointDetailButton");
        game.Back();
        game.Click("@regulars.all");
        game.Back();
        game.Back();
        game.Expect(ItemType.consumable_item.ToPossession(19) == tickets + 6, "the tickets of three stamps");
        game.Expect(!EntityRepository.Get<PlatformProductsEntity>().HasBadge, "no badge");
    }

    [Stop]
    public static void TownDailyChargeBonus(GameSession game)
    {
        game.GoToTown(Preset.Veteran);
        game.Services.Game.EditPlayer(ledger => ledger.Pay(new Goods(ItemType.paid_hime, 0, 100)));
        var coins = Me.money;
        game.Click("foldButton");
        game.Click(Scenes.FindAll<DailyChargeBonusButton>().First(button => button.Node.ActiveInHierarchy));
        game.Picture();
        game.Click(Prizes()[0].button);
        game.Back();
        game.Expect(Me.money == coins + 5000, "the first day's Coins");
        // The cells are looked up again because the first prize has been taken since. The first
        // button still active belongs to a later day, and clicking it opens a description and pays
        // nothing.
        game.Click(Prizes().First(prize => prize.button.Node.ActiveInHierarchy).button);
        game.Expect(game.TopViewName == "TownMissionTotalBonusDialog", "what the next day holds");
        game.Back();
        game.Click("@Notes");
        game.Picture("notes");
    }

    [Stop]
    public static void TownDailyChargeBonusEx(GameSession game)
    {
        game.GoToTownOfAge();
        game.Click("foldButton");
        game.Click(Scenes.FindAll<DailyChargeBonusExButton>().First(button => button.Node.ActiveInHierarchy));
        game.Picture("before");
        game.Click("chargeButton", 1);
        game.BuyPack(2, "@counter.pay");
        game.Back();
        game.Back();
        game.Picture();
        // Both counts are taken after the pack is paid for, so whatever the pack itself brought is
        // left out of the check.
        var (tickets, free) = (ItemType.consumable_item.ToPossession(19), ItemType.free_hime.ToPossession());
        game.Click("@regulars.all");
        game.Back();
        game.Expect(ItemType.consumable_item.ToPossession(19) == tickets + 1 && ItemType.free_hime.ToPossession() == free + 100,
            "both prizes");
    }

    /// <summary>
    /// Sets the birthdate in the game service's ledger and marks it as registered in the client's
    /// entity. The two are held separately, so both must be set for a purchase to go on without the
    /// age question.
    /// </summary>
    public static void GoToTownOfAge(this GameSession game)
    {
        game.GoToTown(Preset.Mid);
        game.Services.Game.EditPlayer(ledger => ledger.Player.Birthdate = new(1990, 4, 1));
        Me.is_registered_birthdate = true;
    }

    public static void OpenStore(this GameSession game)
    {
        game.Click("@menu.more");
        game.Click("@menu.more.store");
    }

    /// <summary>Confirms the pack at that place, and then gives these answers.</summary>
    public static void BuyPack(this GameSession game, int place, params string[] answers)
    {
        game.ClickPack(place);
        foreach (var answer in answers.Prepend("@dialog_button_buy"))
            game.Click(answer);
    }

    /// <summary>
    /// Fills in the year and always April, sends the form, and then accepts the confirmation that
    /// follows. The age dialog must already be open.
    /// </summary>
    public static void GiveBirthdate(this GameSession game, string year)
    {
        game.Type("yearField", year);
        game.Type("monthField", "4");
        game.Click("@age.send");
        game.Click("@dialog_button_ok");
    }

    /// <summary>
    /// The place is the cell's own Index, not its position among the cells found. First throws if
    /// no active cell has that index.
    /// </summary>
    static void ClickPack(this GameSession game, int place) =>
        game.Click(Scenes.FindAll<RealMoneyShopLineupCell>().First(cell => cell.Node.ActiveInHierarchy && cell.Index == place));

    /// <summary>
    /// Sorting by Index makes entry 0 the first day, whatever order the scene search returns. The
    /// array is a snapshot, so call this again after a prize has been taken.
    /// </summary>
    static Common.Charge.BonusPrize[] Prizes() => [.. Scenes.FindAll<Town.DailyChargeBonus.NormalRewardCell>()
        .Where(cell => cell.Node.ActiveInHierarchy).OrderBy(cell => cell.Index).Select(cell => cell.prize)];
}
