/*
 * Plays out what can be done with a single prop: polishing, tuning, moving sheen or polish,
 * refitting, taking apart and wearing. Stops in the prop room choose a prop with OpenProp, while
 * PropCarried and PropOfABeginner reach one through a member's slots with OpenFromTheHub. The
 * record returned on opening keeps the old values and Now fetches the present ones by id, so
 * checks can set one against the other. Several expected numbers depend on what the stop gives or
 * takes away in the saved game beforehand.
 */
using System.Numerics;
using Korvane.Common.Equipment;
using Korvane.Network.Entities;
using Korvane.Services;
using Korvane.Town.Inventory;
using Thandry.Services.Network;
using static Korvane.Tour.PropRoom;

namespace Korvane.Tour;

static class PropStops
{
    const int Thread = 17, MakersMark = 34, LastLampPole = 9, GullTails = 29;

    [Stop]
    public static void PropPolished(GameSession game)
    {
        game.GoToPropRoom(arrange: ledger => ledger.Give(Goods.Item(1, 200), Goods.Item(2, 50)));
        var prop = game.OpenProp(piece => piece.IsStarAura);
        game.Picture("details");
        game.Click("@props.strengthen");
        game.Picture();
        var coins = Coins;
        game.Click("polishOnce");
        // One press takes the prop from level 12 to 13. The price is read from the record as it
        // was before the press, since the present one would name the cost of the following level.
        game.Expect(Now(prop).status_max == prop.GetMaxStatus(13) && Coins == coins - prop.NextLevelNecessaryMoney, "one level was bought");
        game.Click("polishOnce");
        game.Picture("to-rank");
        // Pressed twice, yet the level must stop at 24, which is as high as the rank allows.
        game.Click("polishMany");
        game.Click("polishMany");
        game.Expect(Now(prop).grow_level == 24, "the polish is as high as the rank");
        // The amount is asked of the repository and then looked for on the screen, so the purse
        // has to be up to date after the last press.
        game.Expect(game.Shows($"{ItemType.consumable_item.ToPossession(1)}"), "the purse with the polish that is left");
        game.Picture("at-rank");
    }

    [Stop]
    public static void PropTuned(GameSession game)
    {
        game.GoToPropRoom();
        var prop = game.OpenProp(piece => piece.IsStarAura);
        game.Click("@props.customize");
        game.Picture("before");
        game.Click("customizeButton");
        // Noted after the first, plain tuning, so only the two special tunings below count towards
        // the glass, and the extras compared are the ones that tuning left.
        var (tuned, glass) = (Now(prop), ItemType.hime.ToPossession());
        game.Click("@props.tune.hold");
        game.Click("@props.tune.hold", 2);
        game.Click("specialCustomizeButton");
        game.Picture("asked");
        game.Confirm();
        // The first special tuning went through a question that was confirmed; this one is given
        // by a double click on the button itself.
        game.DoubleClick("specialCustomizeButton");
        game.Expect((Now(prop).strength, Now(prop).intelligence) == (tuned.strength, tuned.intelligence), "the held extras stay");
        game.Click("@props.tune.hold");
        // Two extras were held, so each tuning costs NecessaryCustomizeCoin(2), and two tunings
        // were made.
        game.Expect(ItemType.hime.ToPossession() == glass - 2 * prop.NecessaryCustomizeCoin(2), "both tunings were paid");
        game.Picture();
    }

    [Stop]
    public static void PropGivenSheen(GameSession game)
    {
        game.GoToPropRoom(arrange: ledger => ledger.Give(Goods.Item(14, 2)));
        // The prop that receives needs the ace sheen already, as the blend further down is
        // expected to add the star sheen to it.
        var prop = game.OpenProp(piece => piece is { equipment_id: 2, IsAceAura: true });
        game.Click("@props.recycle");
        game.Click("MaterialSlot");
        game.Click("selector/button");
        game.Picture("drop");
        game.Click("selector/button", 6);
        game.Picture("choosing");
        game.Confirm();
        game.Picture();
        game.Click("recycleButton");
        // Looks at both ends of the move: the points have arrived on this prop, and no ace prop
        // with equipment id 1, the one used up, is owned any more.
        game.Expect(Now(prop).ace_aura_point == 60 && !Owned.Equipments.Any(piece => piece is { equipment_id: 1, IsAceAura: true }),
            "the sheen has moved");

        game.Click("@props.union");
        game.Picture("blend-empty");
        game.Click("sourceThumbnail/slot");
        game.Click("selector/button");
        game.Picture("blend-choosing");
        game.Confirm();
        game.Picture("blend");
        game.Confirm();
        game.Expect(Now(prop).IsStarAura, "it has both sheens");
        game.Click("@props.sheen.auto");
        game.Picture("chosen-for-me");
    }

    [Stop]
    public static void PropHandedDown(GameSession game)
    {
        game.GoToPropRoom();
        var prop = game.OpenProp(piece => piece.IsStarAura);
        game.Click("@props.inherit");
        game.Picture("heirs");
        game.Click("selector/button", 5);
        game.Picture();
        // The heir's id is taken while the dialog still names its target, before the Confirm that
        // carries the move out.
        var heirId = game.Layer<CommonEquipmentInheritDialogLayer>().Properties.DestPlayerEquipmentId;
        game.Confirm();
        // The old record still holds the level that was handed over, so the heir is compared with
        // that, while the giver's present record must be bare.
        game.Expect(Owned.Get(heirId)!.grow_level == prop.grow_level && !Now(prop).IsEnhanced, "the polish has moved");
        game.Picture("bare");
    }

    [Stop]
    public static void PropRefitted(GameSession game)
    {
        game.GoToPropRoom(arrange: ledger =>
        {
            // Taking 35 parts away leaves too few for the refit, so the stop has to go by way of
            // the exchange. The thread and the mark are there to pay for the new parts.
            ledger.Pay(new Goods(ItemType.equipment_fragment, LastLampPole, 35));
            ledger.Give(Goods.Item(Thread, 10), Goods.Item(MakersMark, 1));
        });
        var prop = game.OpenProp(piece => piece.equipment_id == LastLampPole);
        game.Picture("details");
        game.Click("@props.only_for");
        game.Picture("meant-for");
        game.Back();
        game.Click("@props.evolution");
        game.Confirm();
        game.Picture("short");
        game.Click("@props.parts.get");
        game.Picture("parts");
        game.Click("button", 8);
        game.Picture("last-step");
        game.Back();
        // This Confirm buys the missing parts. After Back the refit is on top again, and the
        // second Confirm pays for it with them.
        game.Confirm();
        game.PutItemToastAway();
        game.Back();
        game.Confirm();
        // Four parts are what is left over once the refit has taken its share of those held and
        // bought.
        game.Expect(Now(prop).Level == 15 && ItemType.equipment_fragment.ToPossession(LastLampPole) == 4, "new parts paid for it");
    }

    [Stop]
    public static void PartsForAStranger(GameSession game)
    {
        game.GoToTownWith(Preset.New, Goods.Item(MakersMark, 1));
        var (tables, stubs) = (MasterDataManager.Current, EntityRepository.Get<PlayerSubUnitFragmentEntity>());
        // Finds the first prop meant for a member whose fragments the player has never had opened,
        // and whose parts can be exchanged. First throws if the tables hold no such prop.
        var propId = tables.EquipmentExclusiveEffect.First(effect => !stubs.IsEverOpenedSubUnit(effect.TargetSubUnitId)
            && tables.EquipmentIdToExchangeRateId.FirstOrDefault(effect.EquipmentId) is not null).EquipmentId;
        var wanted = new CommonEquipmentFragmentExchangeDialogProperties { EquipmentId = propId };
        game.Open("CommonEquipmentFragmentExchange", wanted);
        game.Confirm();
        // Confirm must have no effect yet: the same sheet is on top and the mark is still there.
        game.Expect(game.TopViewName == "CommonEquipmentFragmentExchange" && Held(MakersMark) == 1, "nothing is sold before the scene");

        // The saved game is changed behind the running one, so a restart has to follow before the
        // exchange is opened again.
        game.Services.Game.EditPlayer(ledger => ledger.Player.ClearedScene = 10);
        game.Restart();
        game.Open("CommonEquipmentFragmentExchange", wanted);
        game.Confirm();
        game.Picture();
        // Back answers the question with no and leaves the exchange open, so the next Confirm can
        // ask once more.
        game.Back();
        game.Expect(Held(MakersMark) == 1, "a no costs nothing");
        game.Confirm();
        game.Click("@DialogButtonCarryOut");
        game.Expect(Held(MakersMark) == 0, "a yes buys the Parts");
    }

    [Stop]
    public static void PropTakenApart(GameSession game)
    {
        game.GoToPropRoom();
        var prop = game.OpenProp(piece => piece.equipment_id == GullTails);
        // Noted before the prop is taken apart, which must bring exactly 40 parts.
        var parts = ItemType.equipment_fragment.ToPossession(GullTails);
        game.Click("@props.dismantle");
        game.Picture();
        game.Confirm();
        game.Picture("received");
        game.Back();
        game.Expect(game.TopViewName == "TownInventory" && !Owned.Equipments.Contains(prop), "the prop has left the room");
        game.Expect(ItemType.equipment_fragment.ToPossession(GullTails) == parts + 40, "its parts are back");
    }

    [Stop]
    public static void PropCarried(GameSession game)
    {
        game.GoToTown();
        var wearer = OpenFromTheHub(game, slot: 0);
        // Looks the member up on each call, so it gives the presence at that moment; the value
        // before a change must be stored.
        long Presence() => EntityRepository.Get<PlayerUnitEntity>().GetSubUnit(wearer)!.character.total_battle_point;
        // Gives null for an empty slot. equipped_index counts from 1 while PropSlot counts from 0,
        // so slot 0 is Worn(1) and slot 1 is Worn(2).
        EquipmentEquipment? Worn(int index) => Owned.Find(wearer).FirstOrDefault(piece => piece.equipped_index == index);
        game.Click("lockButton");
        game.Click("@CommonEquipmentDialogLayer-UnsetButton");
        // The prop was locked just before, so the click on unset must leave it where it is.
        game.Expect(Worn(1) is { IsLocked: true }, "a prop that is kept safe stays on");
        game.Picture();

        var dialog = game.Layer<CommonEquipmentDialogLayer>();
        var page = PointerScript.CenterOf(dialog.swipeGesture.Node);
        // A drag of 240 to the right goes to the previous slot. From the first there is none
        // before it, so the index goes from 1 round to 6.
        PointerScript.Drag(page + new Vector2(-120, -100), page + new Vector2(120, -100));
        game.Settle();
        game.Expect(dialog.Properties.EquippedTargetIndex == 6, "a swipe from the first slot goes round to the last");

        game.Click("PropSlot", 1);
        // Remembers the coat before the change, as Worn(2) will give the new one afterwards.
        var coat = Worn(2)!;
        game.Click("@CommonEquipmentDialogLayer-ChangeButton");
        game.Confirm();
        // Whether the change asks about handing the polish down depends on the props, so the
        // answer is given only if a dialog is there.
        if (game.TopViewName == "CommonDialog")
            game.Click("@EquipmentChangeDialogLayer-InheritConfirmButtonOk");
        var shownId = game.Layer<CommonEquipmentDialogLayer>().Properties.PlayerEquipmentId;
        // The old coat must be off, and the dialog must show the very prop that now lies in the
        // second slot.
        game.Expect(!Now(coat).IsEquipped && shownId == Worn(2)!.player_equipment_id, "the dialog has moved to the new coat");
        game.Picture("changed");

        // Both are noted while the coat is on; once it is off, Worn(2) is null and has no score to
        // read.
        var (presence, score) = (Presence(), Worn(2)!.Score);
        game.Click("@CommonEquipmentDialogLayer-UnsetButton");
        game.Expect(game.TopViewName == "TownMember" && Presence() == presence - score, "the coat is off");
        game.Picture("taken-off");
    }

    [Stop]
    public static void PropAtItsLimits(GameSession game)
    {
        game.GoToPropRoom(Preset.Veteran, ledger =>
        {
            // Level and stats are raised together, both for level 60, so that the saved prop does
            // not contradict itself.
            var kept = ledger.Player.Props.First(prop => prop.player_sub_unit_id == 0);
            (kept.grow_level, kept.status_min, kept.status_max) = (60, kept.GetMinStatus(60), kept.GetMaxStatus(60));
            // The lock is kept in the player's list of ids and not on the prop. OpenProp below
            // needs both the lock and the highest level to find it.
            ledger.Player.LockedPropIds.Add(kept.player_equipment_id);
        });
        var prop = game.OpenProp(piece => piece is { IsLocked: true, IsReachedMaxGrowLevel: true });
        game.Click("@props.strengthen");
        game.Picture("polished");
        game.Click("lockButton");
        game.Expect(!Now(prop).IsLocked, "a prop in the room can be released");
        game.Back();
        game.Picture("released");

        var (glass, drops) = (ItemType.hime.ToPossession(), Held(15));
        game.Open("TownInventoryComposeItemDialog", new TownInventoryComposeItemDialogLayerProperties { SelectItemId = 14 });
        game.Picture("for-glass");
        game.Confirm();
        // The sheet is opened with item 14 selected, but item 15 is what the player gains, one for
        // ten glass.
        game.Expect((ItemType.hime.ToPossession(), Held(15)) == (glass - 10, drops + 1), "a Moon Drop is made for Sea Glass");
    }

    [Stop]
    public static void PropWithNothingToMove(GameSession game)
    {
        game.GoToPropRoom(Preset.Veteran);
        // Without polish and without sheen the prop has nothing to give, which is what both tabs
        // are to show.
        game.OpenProp(piece =>
            piece is { EquipmentType: EquipmentType.weapon, AdditionalStatusCount: 4, IsEnhanced: false, IsAura: false });
        game.Click("@props.inherit");
        game.Picture();
        game.Click("@props.recycle");
        game.Picture("sheen");
    }

    [Stop]
    public static void PropWithAnEmptyPurse(GameSession game)
    {
        // Removes coins and each kind of glass from the saved game, so none of the three attempts
        // below can be paid for.
        game.GoToPropRoom(arrange: ledger => ledger.Player.Holdings.RemoveAll(held => held.Type == ItemType.money || held.Type.IsHime()));
        var prop = game.OpenProp(piece => piece.IsStarAura);
        game.Click("@props.strengthen");
        game.Click("polishOnce");
        game.Picture("polish");
        game.Click("@props.recycle");
        game.Click("@props.sheen.auto");
        game.Click("recycleButton");
        game.Picture("sheen");
        game.Click("@props.customize");
        game.Click("@props.tune.hold");
        game.Click("specialCustomizeButton");
        game.Picture("tuning");
        // A prop that was changed would have a new record, so equality shows that polish, sheen
        // and tuning were all turned down.
        game.Expect(Now(prop) == prop, "nothing was done");
    }

    [Stop]
    public static void PropOfABeginner(GameSession game)
    {
        game.GoToTown(Preset.New);
        OpenFromTheHub(game, slot: 1);
        game.Picture();
        // Each name serves twice, as the end of the button's key and as the name of the picture.
        foreach (var tab in (string[])["details", "customize", "recycle"])
        {
            game.Click($"@props.{tab}");
            game.Picture(tab);
        }
    }

    [Stop]
    public static void CommonDialogMultiStrenghen(GameSession game)
    {
        game.GoToTown();
        // The action calls done at once, so the sheet can finish and close without a request being
        // sent.
        game.Open("CommonDialogMultiStrenghen",
            new CommonDialogMultiStrengthenProperties { ExecutableCount = 3, Cost = new(13, 3, 16_400), RequestAction = done => done() });
        game.Picture();
        game.Confirm();
        game.Expect(game.Views.IsCurrentHome, "the sheet has closed");
    }

    /// <summary>The id of the wearer.</summary>
    static int OpenFromTheHub(GameSession game, int slot)
    {
        game.Click("@menu.troupe");
        game.Click("TroupeMenu/member");
        game.Click("PropSlot", slot);
        // The dialog opened by the slot knows whose prop it shows, so the id can be read only
        // after the clicks above.
        return game.Layer<CommonEquipmentDialogLayer>().Properties.EquipmentTargetPlayerSubUnitId;
    }
}
