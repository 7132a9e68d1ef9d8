/*
 * Opens item sheets from the development gallery and uses, makes, opens or sells what they show.
 * Each stop notes the amounts before it acts and then polls until they have changed as expected,
 * because the entities are updated only after an answer. OpenGallery and Look come from
 * SpendingStops; Held and Props read the client's current amounts. Between two sheets the stops
 * wait for the toast to go or step back to the gallery, so that one action doesn't disturb the
 * next.
 */
using Korvane.Common.Item;
using Korvane.Network.Entities;
using Korvane.Services;
using Pellox.Development;
using Thandry.Services.Network;
using static Korvane.Tour.SpendingStops;

namespace Korvane.Tour;

static class ItemSheetStops
{
    /// <summary>
    /// Ids of consumable items, as Held and the stored player's Quantity take them. They mean
    /// nothing for another ItemType.
    /// </summary>
    const int SurpriseBox = 8, MarathonTicket = 13, SheenCloth = 16, LuckyBag = 28, RaffleTicket = 31;

    /// <summary>
    /// Counted anew at each access, so a stop has to copy it before the action that it measures.
    /// </summary>
    static int Props => EntityRepository.Get<PlayerEquipmentEntity>().Equipments.Count;

    [Stop]
    public static void CommonItemDialog(GameSession game)
    {
        OpenGallery(game);
        var props = Props;
        game.Click("@devsheets.parts");
        game.Picture("parts");
        game.Click("@CommonItemDialogLayer-01");
        game.WaitFor(() => Props == props + 1 && game.TopViewName != "CommonItemDialog", "a prop of the last parts");
        WaitOutTheToast(game);
        Look(game, "expired", "inside");
        game.Click("@devsheets.medals");
        game.Picture("medals");
        // Only a cell that is active in the hierarchy will do, since the search can also return
        // cells that aren't on show.
        game.Click(Scenes.FindAll<ExchangeItemThumbnailCell>().First(cell => cell.Node.ActiveInHierarchy && cell.Index == 0));
        game.Picture("medal");
        game.Back();
        game.Back();

        var tickets = Held(MarathonTicket);
        game.Click("@devsheets.marathon");
        game.Picture();
        game.Click("@dialog_button_use");
        // A question may come before the ticket is used. It is answered if it is there, and the
        // stop goes on without it if not.
        if (game.TopViewName == "CommonDialog")
            game.Click(game.Layer<CommonDialogLayer>().dialog.GetCommonDialogButton(ButtonType.Normal1)!);
        game.WaitFor(() => Held(MarathonTicket) == tickets - 1, "a Marathon");
        game.Picture("used");
    }

    [Stop]
    public static void CommonItemDialogSlider(GameSession game)
    {
        OpenGallery(game);
        var (cloth, props) = (Held(SheenCloth), Props);
        game.Click("@devsheets.cloth");
        game.Click("minusButton");
        // Read after the click on minus, because this amount is part of the button's label and is
        // also the change expected in both cloth and props.
        var count = game.Layer<CommonItemDialogSliderLayer>().amount.Value;
        game.Picture("cloth");
        // The line is slow, and the player goes on clicking until something happens.
        game.Services.Faults.Add(new Fault("/api/equipment/*", FaultKind.Slow) { Delay = TimeSpan.FromSeconds(2) });
        // The point is worked out once, so the later clicks land on the same spot even if the
        // button there has changed or gone.
        var make = PointerScript.CenterOf(game.Find(LocalizationText.Format("item.make", count)));
        // Ten clicks 0.25 seconds apart take 2.5 seconds and so outlast the delay of 2 seconds.
        // However many clicks land, only one order may go through: cloth falls by count once, not
        // several times.
        for (var click = 0; click < 10; click++)
        {
            PointerScript.Click(make);
            Headless.Run(0.25f);
        }
        game.Settle();
        game.WaitFor(() => Held(SheenCloth) == cloth - count && Props == props + count, "props of cloth");
        game.Back();

        WaitOutTheToast(game);
        game.Click("@devsheets.boxes");
        game.Picture();
        // The label carries the number of bags held, so this opens all of them at once and the
        // sheet has nothing left to show.
        game.Click(LocalizationText.Format("item.open", Held(LuckyBag)));
        game.WaitFor(() => Held(LuckyBag) == 0 && game.TopViewName != "CommonItemDialogSlider", "the sheet to go with the last bag");
        game.Picture("opened");
    }

    [Stop]
    public static void SoldAndOpenedFromTheirSheets(GameSession game)
    {
        OpenGallery(game);
        var (coins, tickets, boxes) = (ItemType.money.ToPossession(), Held(RaffleTicket), Held(SurpriseBox));
        game.Click("@devsheets.expired");
        game.Click("@dialog_button_sell");
        game.Confirm();
        // Checks the direction of both changes and not the price, so the stop doesn't depend on
        // what a ticket sells for.
        game.WaitFor(() => Held(RaffleTicket) < tickets && ItemType.money.ToPossession() > coins, "the sale");
        WaitOutTheToast(game);
        BackToTheGallery(game);

        game.Click("@devsheets.bought");
        game.Picture("bought");
        game.Click("@pack.open");
        game.Confirm();
        game.WaitFor(() => Held(SurpriseBox) < boxes, "an open box");
        BackToTheGallery(game);

        (long, long, long) kept = default;
        // Takes the stored amounts once, after the sale and the opening. The wait below reads the
        // client's amounts at each poll until all three match.
        game.Services.Game.EditPlayer(ledger => kept = (
            ledger.Player.Quantity(ItemType.money, 0),
            ledger.Player.Quantity(ItemType.consumable_item, RaffleTicket),
            ledger.Player.Quantity(ItemType.consumable_item, SurpriseBox)));
        game.WaitFor(() => kept == (ItemType.money.ToPossession(), Held(RaffleTicket), Held(SurpriseBox)), "both sides to agree");
    }

    static void BackToTheGallery(GameSession game)
    {
        // Presses Back only while something else is on top: no press if the gallery is already
        // there, and six at most, so a sheet that won't close fails the wait instead of hanging
        // the tour.
        for (var presses = 0; presses < 6 && game.TopViewName != DevGalleryLayer.ViewName; presses++)
            game.Back();
        game.WaitFor(() => game.TopViewName == DevGalleryLayer.ViewName, "the gallery");
    }

    static void WaitOutTheToast(GameSession game) =>
        game.WaitFor(() => ComponentLocator.Get<CommonItemToast>().IsStandby, "the toast to go");

    static long Held(int id) => ItemType.consumable_item.ToPossession(id);
}
