/*
 * Plays through the prop room: filtering, selling, unpicking, making, filling the room up, opening
 * boxes and trading items. Most stops enter by GoToPropRoom, which can change the saved game
 * first, and read balances and props through PropRoom's static members. A stop that checks a
 * change notes the amount before the action and compares it afterwards, so notes must stay ahead
 * of the confirming clicks.
 */
using Korvane.Network.Entities;
using Korvane.Services;
using Korvane.Town.Inventory;
using Thandry.Services.Network;
using static Korvane.Tour.PropRoom;

namespace Korvane.Tour;

static class PropRoomStops
{
    const int SpareKey = 7, SurpriseBox = 8, Hamper = 9, PickOneBox = 10, Thread = 17, LuckyBag = 28, RaffleTicket = 31, MakersMark = 34;

    /// <summary>
    /// Looks the balance up on each read, so a stop that needs the old amount must copy it into a
    /// local first.
    /// </summary>
    static long Offcuts => ItemType.remake_point.ToPossession();

    [Stop]
    public static void TownInventory(GameSession game)
    {
        game.GoToPropRoom(Preset.Veteran);
        game.Picture();
        game.Click("filterButton");
        game.Click("@equipment_type_armor");
        game.Click("@equipment_a_grade");
        game.Picture("filter");
        game.Confirm();
        game.Click("@room.sort.worth");
        game.Click("@room.sort.level");
        game.Picture("sort");
        game.Confirm();
        var shown = game.Layer<TownInventoryLayer>().lists.OfType<InventoryListEquipment>().Single().DisplayModels;
        // All holds for an empty list too; a filter that leaves nothing is caught by the next
        // check, where indexing the list throws.
        game.Expect(shown.All(piece => piece is { EquipmentType: EquipmentType.armor, GradeType: EquipmentGradeType.a_grade }),
            "only fine coats show");
        // Compares just the two ends, and strictly, so the filtered props must have at least two
        // different levels. A single prop would be compared with itself and fail.
        game.Expect(shown[0].Level > shown[^1].Level, "the highest level is first");
        game.Picture("filtered");
        game.Click("@room.sundries");
        game.Picture("sundries");
        game.Click("filterButton");
        game.Click("@room.filter.props");
        game.Picture("sundries-filter");
        game.Back();
        game.Click("@room.parts");
        game.Picture("parts");
    }

    [Stop]
    public static void PropRoomOfABeginner(GameSession game)
    {
        game.GoToPropRoom(Preset.New);
        game.Click("specialDesignButton");
        game.Picture();
        game.Click("@props.remake");
        game.Picture("unpick");
        game.Back();
        game.Click("@props.design");
        game.Confirm();
        game.Picture("maker");
        game.Back();
        game.Click("@room.parts");
        game.Picture("parts");
        game.Back();
        game.Picture("left");
    }

    [Stop]
    public static void PropsSold(GameSession game)
    {
        game.GoToPropRoom();
        // The coins are noted before anything is sold. The locked prop is remembered so that the
        // stop can tell that it outlives the bulk sale and goes only when sold by itself.
        var (coins, safe) = (Coins, game.OpenProp(piece => piece.IsLocked));
        game.Click("@CommonEquipmentDialogLayer-SellButton");
        game.Picture("safe");
        game.Back();
        game.Back();
        game.Click("sellButton");
        game.Click("@equipment_d_grade");
        game.Click("@equipment_s_grade");
        game.Picture();
        // Read off the sheet while it is still open. It is the label's text, so the coins gained
        // are formatted with digit separators before the two are compared.
        var promised = game.Layer<TownInventorySellBundleDialogLayer>().totalGetMoneyText.Value;
        game.ExpectNothingOfEnter();
        game.Confirm();
        game.Expect((Coins - coins).ToDigitSeparatorString() == promised && Owned.Equipments.Contains(safe), "the promise was kept");
        game.PutItemToastAway();
        game.Click("@trade.sell.auto");
        game.Click("@equipment_c_grade");
        game.Picture("auto");
        game.Confirm();
        game.Expect(EntityRepository.Get<EquipmentAutoSaleInfoEntity>().IsAutoSale(EquipmentGradeType.c_grade), "the automatic sale is on");
        // Takes the first locked prop in the list. The last check looks for the prop opened at the
        // start, so both searches have to find the same one.
        game.OpenProp(piece => piece.IsLocked);
        game.Click("@CommonEquipmentDialogLayer-SellButton");
        game.Click("@DialogButtonCarryOut");
        game.Expect(game.TopViewName == "TownInventory" && !Owned.Equipments.Contains(safe), "a safe prop is sold once agreed");
    }

    [Stop]
    public static void CommonEquipmentAutoRemakeConfigDialog(GameSession game)
    {
        game.GoToTown();
        game.Open("CommonEquipmentAutoRemakeConfigDialog");
        game.Click("@props.remake");
        game.Picture("locked");
        game.Click("@dialog_button_sell");
        game.Click("@filter.all");
        game.Picture();
        game.Confirm();
        game.Expect(EntityRepository.Get<ProduceEntity>().BulkBattleAutoSales.All(sale => sale.is_auto_sale), "all makes are sold");
    }

    [Stop]
    public static void PropsUnpicked(GameSession game)
    {
        game.GoToPropRoom();
        // Both are noted before any slot is chosen, as the later check works with differences:
        // nine props fewer, and as many Offcuts more as were promised.
        var (offcuts, count) = (Offcuts, Owned.InventoryCount);
        game.Click("@props.remake");
        game.Click("UnpickSlot", 2);
        game.Click("UnpickSlot", 3);
        game.Picture();
        game.Click("UnpickSlot", 2);
        game.Click("selector/button", 20);
        game.Picture("choosing");
        game.Confirm();
        // The first Confirm accepts the choice, and the sheet then names its proceeds. The second
        // Confirm only brings up the question, and the double click further down carries the
        // unpicking out.
        var promised = game.Layer<TownInventoryRemakeDialogLayer>().proceeds.acquireRemakePt.Value;
        game.Confirm();
        game.Picture("asked");
        game.ExpectNothingOfEnter();
        game.DoubleClick("@RemakeTab-ConfirmRemakeButton");
        // This label has no digit separators, so the difference is turned into text as it is,
        // unlike the coins in PropsSold.
        game.Expect($"{Offcuts - offcuts}" == promised && Owned.InventoryCount == count - 9, "nine props became the promised Offcuts");
        game.Picture("received");
        game.Back();
        game.Click("@unpick.by_grade");
        game.Click("@filter.all");
        game.Picture("by-make");
        game.Confirm();
        // The question does not have to come up, so its button is pressed only when a dialog is on
        // top.
        if (game.TopViewName == "CommonDialog")
            game.Click("@RemakeTab-ConfirmRemakeButton");
        game.Back();
        // Single throws unless exactly one prop is left to unpick, so this proves both that the
        // others are gone and that the one remaining is locked.
        game.Expect(game.TopViewName == "TownInventory" && Owned.Equipments.RemakeSourceSelections().Single().IsLocked,
            "only the safe prop is left");
    }

    [Stop]
    public static void PropsMade(GameSession game)
    {
        // The points are put into the saved game before the room is entered, so the balances noted
        // below already contain them.
        game.GoToPropRoom(arrange: ledger =>
            ledger.Give(new Goods(ItemType.remake_point, 0, 700), new Goods(ItemType.legend_point, 0, 10)));
        var (glass, count) = (ItemType.hime.ToPossession(), Owned.InventoryCount);
        game.Click("@props.design");
        game.Picture("choice");
        // Four of these five presses are free, as the check below says. The fifth is answered by
        // the go button, and 30 glass is all that may be spent by the time the prop is made.
        for (var offer = 0; offer < 5; offer++)
            game.Click("updateEquipmentButton");
        game.ExpectNothingOfEnter();
        game.Click("@designs.refresh.go");
        game.ExpectNothingOfEnter();
        game.Confirm();
        game.Expect(ItemType.hime.ToPossession() == glass - 30 && Owned.InventoryCount == count + 1, "four free offers");
        game.Picture("made");
        game.PutItemToastAway();

        // Noted only after the first prop is made, so that whatever it cost does not count towards
        // the order.
        var offcuts = Offcuts;
        game.Click("orderTab");
        // This sheet is opened and left again by Back before the second amount button is used, so
        // a cancelled change must not stand in the way of the next.
        game.Click("changeAmountButton");
        game.Back();
        game.Click("changeAmountButton", 1);
        game.Click("plusButton");
        PointerScript.Click(game.Find("wanted"));
        game.Picture("amount");
        game.ExpectNothingOfEnter();
        game.Click("okButton");
        game.Picture("order");
        game.Confirm();
        // One press of plus raises the amount from one to two, so 200 Offcuts pay for both.
        // TakeLast relies on new props being added at the end of the list.
        game.Expect(Offcuts == offcuts - 200 && Owned.Equipments.TakeLast(2).All(piece => piece.IsLegendAura), "two props were made");
        game.Picture("ordered");
    }

    [Stop]
    public static void PropRoomFull(GameSession game)
    {
        game.GoToPropRoom(Preset.Veteran, ledger =>
        {
            // Keeps unworn copies of the first prop until the room reports that it is full, so the
            // loop needs no limit of its own. The preset must own at least one prop to copy.
            while (!ledger.Player.IsPropRoomFull)
                ledger.Player.Keep(ledger.Player.Props[0].CopyUnworn());
        });
        game.Picture();
        // The same grid is held until the end, so the last check can tell whether the list kept
        // its position while the sheets above it came and went.
        var grid = game.Layer<TownInventoryLayer>().lists.OfType<InventoryListEquipment>().Single().gridScroll;
        grid.ScrollViewIndexToCenter(200);
        game.Click("@props.design");
        game.Confirm();
        game.Expect(game.Shows("@InventoryMaxMessage"), "the full room is named");
        game.Picture("told");
        game.Click("extendMaxPossessionButton");
        game.Click("buy");
        game.Picture("more-room");
        game.Confirm();
        // The full room held 300. One prop more fits only because the room was extended, and it is
        // made by the Confirm just before.
        game.Expect(Owned.InventoryCount == 301, "a prop lies in the new place");
        game.Expect(!grid.IsInStartPosition, "the list is still where it was scrolled to");
    }

    [Stop]
    public static void TownInventoryJewelSynthesizeDialog(GameSession game)
    {
        game.GoToTown();
        game.Open("TownInventoryJewelSynthesizeDialog");
        game.Picture();
        game.Back();
        // The sheet was opened straight from the town, so one Back must lead there.
        game.Expect(game.TopViewName == "TownHome", "the sheet closes");
    }

    [Stop]
    public static void BoxesOpened(GameSession game)
    {
        game.GoToPropRoom(arrange: ledger =>
        {
            // The keys already held are paid away first, so that exactly five remain after the
            // gift whatever the preset owns.
            ledger.Pay(Goods.Item(SpareKey, ledger.Player.Quantity(ItemType.consumable_item, SpareKey)));
            ledger.Give(Goods.Item(SpareKey, 5), Goods.Item(Hamper, 3), Goods.Item(PickOneBox, 2));
        });
        game.Click("@room.sundries");
        var hampers = Held(Hamper);
        game.OpenItem(Hamper);
        game.Confirm();
        game.Back();
        // Each hamper takes two keys. Five keys open two hampers and leave one key, though a third
        // hamper is still there.
        game.Expect((Held(Hamper), Held(SpareKey), game.TopViewName) == (hampers - 2, 1, "TownInventory"), "four keys opened two hampers");
        game.OpenItem(SurpriseBox);
        game.Picture("key");
        game.Back();

        game.OpenItem(LuckyBag);
        game.Picture("plain");
        game.Confirm();
        game.Picture("received");
        game.Back();
        game.Expect(Held(LuckyBag) == 0, "all bags are open");

        // Noted before the box is opened. Plus raises the number of boxes from one to two, and
        // each brings 20 of the chosen kind, 40 together.
        var stubs = ItemType.sub_unit_fragment.ToPossession(101);
        game.OpenItem(PickOneBox);
        game.Picture("unchosen");
        game.Click("bottomText");
        game.Click("plusButton");
        game.Picture("chosen");
        game.Confirm();
        game.Expect(ItemType.sub_unit_fragment.ToPossession(101) == stubs + 40, "the choice came twice");
    }

    [Stop]
    public static void ItemsTraded(GameSession game)
    {
        game.GoToPropRoom(arrange: ledger => ledger.Give(Goods.Item(Thread, 20)));
        game.Click("@room.sundries");
        // Noted after the thread was given and before anything is made. Two marks cost 40,000
        // coins, so 20,000 each.
        var (marks, coins) = (Held(MakersMark), Coins);
        game.OpenItem(Thread);
        game.Click("@Compose");
        game.Click("plusButton");
        game.Picture("compose");
        game.Confirm();
        game.Expect((Held(MakersMark), Coins) == (marks + 2, coins - 40_000), "two marks were made");
        game.PutItemToastAway();
        // Returns to the list however many views are still above it, and lets it settle before the
        // next item is looked for.
        game.Views.PopTo("TownInventory");
        game.Settle();

        game.OpenItem(RaffleTicket);
        game.Click("@dialog_button_sell");
        game.Picture("sell");
        game.Confirm();
        // Coins still counts from the start of the stop, so the 40,000 spent on the marks stays in
        // the sum and the ticket adds 100.
        game.Expect(Coins == coins - 40_000 + 100, "the old ticket was paid for");
        game.PutItemToastAway();
        game.Views.PopTo("TownInventory");
        game.Settle();

        var offcuts = Offcuts;
        game.Click("@room.parts");
        // The model type decides which of the layer's lists is searched, and the first part that
        // can be exchanged is clicked.
        game.ClickInList<InventoryEquipmentFragmentCellModel>(model => model.FragmentData.CanExchange);
        game.Click("@Convert");
        game.Confirm();
        game.Expect(Offcuts == offcuts + 2, "a part became Offcuts");
    }
}
