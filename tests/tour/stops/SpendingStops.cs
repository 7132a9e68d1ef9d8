/*
 * Drives the sheets for missing Sea Glass, for more tries and room, for tickets, packs and the age
 * check, and compares what the player holds, or what the sheet answers, with what was expected.
 * Most stops enter by OpenGallery, whose page opens a sheet directly; the shortage is reached
 * through an offer in the town instead. Glass and Tries are read afresh at every use, so a stop
 * keeps the old values in locals and waits for the difference.
 */
using Korvane.Common;
using Korvane.Common.GlobalMenu;
using Korvane.Common.Shop;
using Korvane.Network.Entities;
using Korvane.Services;
using Pellox.Common.Messages;
using Pellox.Development;
using Thandry.Services.Network;

namespace Korvane.Tour;

// The sheets that stand between a wish and its price.
static class SpendingStops
{
    static long Glass => ItemType.hime.ToPossession();
    /// <summary>
    /// Throws while the produce entity has no Boss, so it can be read only once the player's data
    /// is loaded.
    /// </summary>
    static int Tries => EntityRepository.Get<ProduceEntity>().Boss!.RemainingChallengeCount;

    [Stop]
    public static void CommonShortageDialog(GameSession game)
    {
        game.GoToTown();
        // Everything above 120 is paid away: of 1000 Sea Glass 880 go and 120 stay. The player
        // must hold more than 120 beforehand, and the offer must cost more than 120, or nothing
        // would be missing.
        var spare = Goods.SeaGlass(Glass - 120);
        game.Services.Game.EditPlayer(ledger =>
        {
            ledger.Pay(spare);
            ledger.Player.LuckyFinds.Add(new() { Id = 1, MadeAt = ledger.Now });
        });
        // The edit is made in the service's ledger, so the game starts again and comes back to
        // town before the stop reads the new holdings.
        game.Start();
        game.GoToTown();
        game.Click("foldButton");
        // The search can also return buttons that are switched off, hence the filter. First throws
        // if no offer is on show.
        game.Click(Scenes.FindAll<HotdealButton>().First(button => button.Node.ActiveInHierarchy));
        game.WaitForPresenter();
        var price = EntityRepository.Get<HotdealEntity>().Hotdeals.First().payment_item.quantity;
        game.Click("@dialog_button_buy");
        game.Picture("question");
        game.Click("@dialog_button_buy");
        // The expected shortage follows from the offer's own price: at a price of 500 with 120
        // held, 380 must be missing.
        game.WaitFor(() => game.Layer<CommonShortageDialogLayer>().Properties.ShortageCount == price - Glass, "what is missing");
        game.Picture();
        game.Back();
        game.Click("@dialog_button_buy");
        game.Press(game.Find("@shortage.shop"));
        game.WaitFor(() => game.TopViewName == RealMoneyShopUtility.GetViewName(), "the shop");
        game.Settle();
        game.Back();
        // Coming back from the shop must lead to the purchase question, with the shortage sheet
        // already gone from between them.
        game.WaitFor(() => game.TopViewName == ConsumptionConfirmProperties.ViewName, "the question again");
        game.Back();
        game.Picture("offer");
    }

    [Stop]
    public static void CommonAddCountUsingBankDialog(GameSession game)
    {
        OpenGallery(game);
        var (glass, tries) = (Glass, Tries);
        game.Click("@devsheets.tries");
        game.Click("plusButton");
        game.Picture();
        game.Click("priceListButton");
        game.Picture("prices");
        game.Back();
        var most = (int)game.Layer<CommonAddCountUsingBankDialogLayer>().amount.slider.slider.Maximum;
        // These are most - 1 clicks on top of the one above. With a sheet that opens at 1 and a
        // maximum of 5, that is one click more than needed, so the count has to stop at the
        // maximum for the totals below to come out.
        for (var count = 1; count < most; count++)
            game.Click("plusButton");
        game.ExpectNothingOfEnter();
        // Two clicks must buy once. The wait below asks for exactly one purchase's tries and
        // price, so a second one would upset both.
        game.DoubleClick("buy");
        // Tries have a price row apiece, so the total is the sum of the first rows: 50, 50 and 100
        // make 200 for three. Starting at the first row requires that none has been bought yet.
        var price = MasterDataManager.Current.ProduceBossChallengeRequiredCoin.Take(most).Sum(row => row.RequiredCoin);
        game.WaitFor(() => Tries == tries + most && Glass == glass - price, "the tries, at their price");
        game.Click("@devsheets.tries");
        // The maximum has just been bought, so this purchase must end in the toast and leave the
        // tries as they were.
        game.Click("buy");
        game.WaitFor(() => game.Shows("@CommonAddCountUsingBankDialogLayer-ToastMessage1") && Tries == tries + most, "the limit");
        game.Picture("limit");
        game.Back();

        var room = EntityRepository.Get<PlayerEquipmentEntity>().MaxEquipmentCount;
        game.Click("@devsheets.room");
        game.Picture("room");
        game.Click("buy");
        game.WaitFor(() => EntityRepository.Get<PlayerEquipmentEntity>().MaxEquipmentCount == room + 1, "more room");
        Look(game, "duels");
    }

    [Stop]
    public static void CommonAddCountUsingItemDialog(GameSession game)
    {
        const int FinaleTicket = 12;
        OpenGallery(game);
        var (tickets, tries) = (ItemType.consumable_item.ToPossession(FinaleTicket), Tries);
        game.Click("@devsheets.skip");
        game.Picture("skip");
        game.Click("addCountButton");
        game.Click("plusButton");
        game.Picture();
        game.ExpectNothingOfEnter();
        game.DoubleClick("use");
        // The sheet opens at one and the plus button makes it two, at one ticket a try: 5 tries
        // and 8 tickets become 7 and 6.
        game.WaitFor(() => Tries == tries + 2 && ItemType.consumable_item.ToPossession(FinaleTicket) == tickets - 2, "two more tries");
        // The skip sheet below must take up the new tries by itself, without being opened again.
        game.WaitFor(() => game.Layer<CommonBattleSkipDialogLayer>().amount.Value == tries + 2, "two more skips");
        game.Click("addCountButton");
        game.Click(LocalizationText.Format("UseItemFormat", ItemType.hime.ToName(0)));
        game.WaitFor(() => game.TopViewName == CommonAddCountUsingBankDialogLayer.ViewName, "the sheet that sells tries");
    }

    [Stop]
    public static void CommonShopConfirmPackDialog(GameSession game)
    {
        Properties? answer = null;
        OpenGallery(game);
        // Subscribed before the first sheet opens, so that its answer isn't missed, and disposed
        // when the stop ends. A later answer replaces the earlier one; the second wait asks for
        // Back, which the first yes cannot satisfy.
        using var listening = Broker.Default.Subscribe<OnLayerResumeWithPropertiesMessage>(message => answer = message.Properties);
        game.Click("@devsheets.pack");
        game.Click("plusButton");
        game.Picture();
        game.Click("@dialog_button_buy");
        game.WaitFor(() => answer is PopConfirmProperties { ClickButtonType: ViewButtonType.Primary, PurchaseCount: 2 }, "a yes to two");
        game.Click("@devsheets.pass");
        game.Picture("pass");
        game.Click("@Notes");
        game.Back();
        game.Click("@dialog_button_buy");
        game.WaitFor(() => game.TopViewName == Shortage.ViewName, "the shortage");
        // The first Back closes the shortage, the second the pass's own sheet, which then answers
        // no and carries no pack.
        game.Back();
        game.Back();
        game.WaitFor(() => answer is PopConfirmProperties { ClickButtonType: ViewButtonType.Back, ConfirmedItemPackInfo: null }, "a no");
        Look(game, "pay", "points");
        game.Click("@devsheets.bought");
        game.Picture("bought");
        game.Click("thumbnail");
        game.Click("detailButton");
        game.WaitFor(() => game.TopViewName == "CommonPackItemDetailDialog", "the box's contents, from its tip");
        game.Back();
        game.Back();
    }

    [Stop]
    public static void CommonCheckAge(GameSession game)
    {
        OpenGallery(game);
        game.Click("@devsheets.age");
        // A year of three digits has to be refused. The month is valid and stays for the second
        // attempt, where just the year is replaced.
        game.Type("yearField", "199");
        game.Type("monthField", "12");
        game.Click("@age.send");
        game.Picture("wrong");
        game.Layer<CommonCheckAgeDialogLayer>().yearField.UpdateInputFieldText("1990");
        game.Click("@age.send");
        game.Picture("question");
        game.Click("@dialog_button_ok");
        game.WaitFor(() => EntityRepository.Get<PlayerEntity>().Player.is_registered_birthdate, "the date of birth");
        Look(game, "parent");
    }

    /// <summary>To the page of the sheets whose callers are elsewhere.</summary>
    public static void OpenGallery(GameSession game)
    {
        game.GoToTown();
        game.Open(DevGalleryLayer.ViewName);
        game.Click("@devsheets.title");
    }

    public static void Look(GameSession game, params string[] sheets)
    {
        foreach (var sheet in sheets)
        {
            game.Click($"@devsheets.{sheet}");
            game.Picture(sheet);
            game.Back();
        }
    }
}
