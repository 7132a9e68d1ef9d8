/*
 * Drives the troupe's screens: the hub with its list of performers, their sheets and equipment,
 * and the ways to improve, invite or send off performers. Most stops enter through GoToTroupe,
 * whose arrange callback edits the saved game and restarts before the screen is opened. They note
 * balances, counts or IDs first, act through the buttons, then compare with the entities, which
 * are read again each time. Where a change has to last, the stop restarts the game or reads the
 * saved game itself.
 */
using Korvane.Network.Entities;
using Korvane.Services;
using Korvane.Town.Member;
using Korvane.Town.Member.Crystalize;
using Korvane.Town.Member.LibraryDialog;
using Korvane.Town.Member.Skill;
using Thandry.Services.Network;
using static Korvane.Tour.Troupe;

namespace Korvane.Tour;

static class TroupeStops
{
    const string Hub = "@menu.performers";
    /// <summary>
    /// Item IDs, as PropRoom.Held takes them.
    /// </summary>
    const int Voucher = 25, ForgetMeLots = 26;

    [Stop]
    public static void TownMember(GameSession game)
    {
        game.GoToTroupe(Hub, Preset.Veteran);
        game.Picture();
        var list = game.Hub.unitList;
        game.Click("sortButton/sortButton");
        game.Click("@alphabetical");
        game.Picture("sort");
        game.Confirm();
        game.Click("orderButton");
        game.Click("filterButton");
        game.Click("@bow");
        game.Click("@dialog_button_cancel");
        // The bow filter was ticked but then cancelled, so the list must still be as long as the
        // whole troupe.
        game.Expect(list.DisplayModels.Count == Performers.SubUnits.Count, "a cancelled filter to hide nobody");
        game.Click("filterButton");
        game.Click("@bow");
        game.Click("@spear");
        game.Picture("filter");
        game.Confirm();
        // The first twelve models are left out of the filter check. TrueForAll is true for an
        // empty list, hence the separate check of the count; the pick below needs at least four
        // here.
        var waiting = list.DisplayModels.Skip(12).Select(model => model.SubPlayerUnit.character).ToList();
        game.Expect(waiting.Count > 0 && waiting.TrueForAll(one => one.WeaponType is WeaponType.bow or WeaponType.spear), "bows and poles");
        var picked = game.Pick(unit => unit.character == waiting[3]);
        game.Picture("picked");
        game.Click("nextButton");
        game.Click("previousButton");
        // Going one on and one back must end at the performer that Pick returned.
        game.Expect(game.OnShow == picked, "the arrows to lead there and back");
        // The outfit buttons need a performer whose unit has a skin, so the earlier pick won't do.
        game.Pick(unit => unit.Unit!.HasSkin);
        game.Click("skin");
        game.Click("still");
        game.Expect(game.Shows("@hub.still.only"), "why the outfit can't be seen alive");
        game.Back();
        game.Picture("outfit");
        game.Back();
        game.Expect(game.Shows("@menu.casts"), "the way back to lead to the Troupe door");
        game.Back();
        game.Expect(game.TopViewName == "TownHome", "and from there home");
    }

    [Stop]
    public static void TownMemberOfANewPlayer(GameSession game)
    {
        game.GoToTroupe(Hub, Preset.New);
        game.Click("trainingButton");
        game.Picture();
        game.Click("activeSkill1");
        game.Click("@troupe.knacks");
        game.Picture("knacks");
        game.Back();
        game.Click("PropSlot", 0);
        game.Expect(game.TopViewName == "CommonEquipmentDialog", "the weapon's own sheet");
        game.Back();
        // The property pattern also rejects a performer whose Unit is null.
        game.Pick(unit => unit.Unit is { IsLiteAwaken: false });
        game.Click("awakenButton");
        game.Confirm();
        game.Picture("no-amber");
        game.Back();
        // Confirming without enough Amber leads to another view, and once that is closed the
        // performer must be unchanged.
        game.Expect(!game.OnShow.IsAwakened, "no lamp without Amber");
    }

    [Stop]
    public static void TownMemberLooks(GameSession game)
    {
        game.GoToTroupe(Hub);
        game.Click("statusButton");
        game.Picture("status");
        game.Click("@unit_parameter_state_resistance_rate");
        game.Click("Resistance", 4);
        game.Picture("composure");
        game.Click("backgroundButton");
        game.Back();
        game.Click("activeSkill1");
        game.Picture("songs");
        game.Click("detailButton");
        game.Picture("levels");
        game.Back();
        game.Back();

        // Read before the prize is claimed, as the check below looks for a rise of exactly 20, say
        // from 100 to 120.
        var glass = ItemType.hime.ToPossession();
        game.Click("missionButton");
        game.Picture("homework");
        game.Click("receiveButton");
        game.Back();
        game.Picture("homework-done");
        game.Expect(ItemType.hime.ToPossession() == glass + 20, "the prize for the homework");
    }

    [Stop]
    public static void TownMemberToGrowth(GameSession game)
    {
        game.GoToTroupe(Hub);
        // Takes the second member of cast 1, so that cast needs at least two.
        var chosen = game.Pick(unit => unit.id == IdsIn(1)[1]);
        (string, string)[] ways =
            [("trainingButton", "TownMemberTrainingDialog"), ("lessonButton", "TownMemberLessonDialog"), ("breedButton", "TownBreed")];
        foreach (var (button, view) in ways)
        {
            game.Click(button);
            game.Expect(game.TopViewName == view && game.Shows(chosen.Avatar!.Name), $"{view} for the chosen one");
            // The next button is on the hub, so whatever the last one opened has to be closed
            // first.
            game.PutAwayUntil("TownMember");
        }
        // Pick left the list closed with this performer on show, and the three detours must change
        // neither.
        game.Expect(game.OnShow.id == chosen.id && !game.Hub.unitList.IsOpen, "the hub to be as it was left");
    }

    [Stop]
    public static void TownMemberSummary(GameSession game)
    {
        game.GoToTown();
        game.Open("DevGallery");
        game.Click("@gallery.summary");
        game.Picture();
    }

    [Stop]
    public static void TownMemberProps(GameSession game)
    {
        game.GoToTroupe(Hub);
        // Kept from before the exchange, so that its ID and level can be compared with those of
        // the piece that takes its place.
        var coat = game.Hub.Properties.CurrentModel!.Equipments[1].Equipment!;
        game.Click("PropSlot", 1);
        game.Click("@CommonEquipmentDialogLayer-ChangeButton");
        game.ClickCell(game.Layer<TownMemberEquipmentChangeDialogLayer>().selector.gridScroll, 6);
        game.Picture("handing-down");
        game.Confirm();
        game.Picture("question");
        game.Click("@EquipmentChangeDialogLayer-InheritConfirmButtonOk");
        game.PutAwayUntil("TownMember");
        var heir = game.Hub.Properties.CurrentModel!.Equipments[1].Equipment!;
        // A different ID shows that the piece was exchanged, and the equal level shows that the
        // growth was handed down.
        game.Expect(heir.player_equipment_id != coat.player_equipment_id && heir.grow_level == coat.grow_level, "the polish to go along");

        // The power with everything on; taking the equipment off must bring it below this.
        var dressed = game.OnShow.character.total_battle_point;
        game.Click("off");
        game.Expect(game.OnShow.character.total_battle_point < dressed && Worn() == 0, "everything to come off");
        game.Picture("bare");
        game.Click("PropSlot", 1);
        game.Picture("choice");
        // No cell is clicked in between, so Confirm takes the piece that the dialog has already
        // selected.
        game.Confirm();
        game.Expect(Worn() == 1, "a coat");
        game.Click("fit");
        // Slots that are not opened don't count, so a performer with 4 opened slots must wear
        // exactly 4 pieces.
        game.Expect(Worn() == game.Hub.Properties.CurrentModel!.Equipments.Count(slot => slot.IsOpened), "every slot to be filled");
        game.Expect(!game.Hub.Properties.CurrentModel!.TeamUnit.IsEquipmentsBadge, "one click to lead to the best there is");

        // Reads the current model at each call, because the equipment changes between the checks.
        int Worn() => game.Hub.Properties.CurrentModel!.Equipments.Count(slot => !slot.IsEmpty);
    }

    [Stop]
    public static void TownMemberCatalogDialog(GameSession game)
    {
        game.GoToTroupe("@menu.book");
        game.Picture();
        game.Click("@equipment_sr_grade");
        game.Click("commonEquipmentThumbnail");
        game.Expect(game.TopViewName == "CommonEquipmentMountDialog", "a closer look");
        game.Back();
        game.Click("@book.keepsakes");
        game.Picture("keepsakes");
        game.Click("@book.fitted");
        game.Picture("fitted");
    }

    [Stop]
    public static void TownMemberUpgradeDialog(GameSession game)
    {
        game.GoToTroupe(Hub, arrange: ledger => ledger.Give(Goods.Item(Voucher, 200)));
        // The performer must not be upgradable with their own stubs, or the vouchers would not be
        // needed and the refusal below would not come.
        var unit = game.Pick(unit => unit.Avatar!.Rarity == AvatarRarity.r && !Performers.IsUpgradableSubUnit(unit.id));
        // The costume costs 40 in all: the performer's stubs go first and vouchers fill the gap.
        // With 200 vouchers and 15 stubs, 25 vouchers are spent and 200 - 40 + 15 = 175 remain. It
        // is worked out now because the upgrade uses up the stubs.
        var vouchersLeft = PropRoom.Held(Voucher) - 40 + ItemType.sub_unit_fragment.ToPossession(unit.character.unit_id);
        game.Click("upgradeButton");
        // Vouchers are not switched on yet, so this first attempt ends in the notice of too few
        // stubs.
        game.Confirm();
        game.Picture("short");
        game.Click("@unit_avatar_rarity_lr");
        game.Picture("lantern");
        // Goes back from the higher rarity to the one that will be paid for, and then lets
        // vouchers fill in.
        game.Click("@unit_avatar_rarity_sr");
        game.Click("useItemToggle");
        game.Confirm();
        game.Picture("asked");
        game.Press(game.Find("@dialog_button_ok"));
        game.WaitFor(() => game.TopViewName == "TownMemberUpgradeEffect", "the show");
        game.SitThrough("new");
        game.Expect(game.OnShow.Avatar!.Rarity == AvatarRarity.sr && PropRoom.Held(Voucher) == vouchersLeft,
            "Silver, for stubs and vouchers");
        // The entities are loaded again by the new start, so the check shows that the upgrade was
        // saved and not just displayed.
        game.Restart();
        game.Expect(Performers.GetSubUnit(unit.id)!.Avatar!.Rarity == AvatarRarity.sr, "the costume to last");
    }

    [Stop]
    public static void TownMemberAwakenedDialog(GameSession game)
    {
        game.GoToTroupe(Hub, arrange: ledger => ledger.Give(new Goods(ItemType.oshi, 0, 600)));
        // Read after the gift and before the first payment. The three payments come to 620, more
        // than the 600 given, so the player's own stock has to cover the rest.
        var amber = ItemType.oshi.ToPossession();
        // Needs a performer of the full kind, not yet awakened; the lite kind gets its own pick
        // further down.
        var unit = game.Pick(unit => unit is { Unit.IsLiteAwaken: false, IsAwakened: false });
        game.Click("awakenButton");
        game.Picture();
        Pay("MainAnswer", "TownMemberAwakenedEffect", "lit");
        game.Click("earnLvPlusButton");
        game.Picture("level");
        Pay("amber", "TownMemberEarnLevelUpEffect", "better");
        game.Picture("busker");
        // A second performer, of the lite kind and not yet lit. The variable unit still means the
        // first one, which the last check relies on.
        game.Pick(unit => unit is { Unit.IsLiteAwaken: true, IsLiteAwakened: false });
        game.Click("liteAwakenButton");
        game.Picture("small");
        // Pay is not used here, because SitThrough would watch the show to its end, and this one
        // is to be cut short.
        game.Press(game.Find("MainAnswer"));
        game.WaitFor(() => game.TopViewName == "TownMemberAwakenedEffect", "the show");
        Headless.Run(0.4f);
        game.Click("closeButton");
        // The first click on closeButton moves the timeline to its end and leaves the view open; a
        // second click is needed to close it.
        game.Expect(game.Layer<TownMemberAwakenedEffectLayer>().timeline.Time >= 2, "a click to take the show to its end");
        game.Picture("small-lit");
        game.Click("closeButton");
        game.Restart();
        // A balance of 700 would have to end at 80. Checking after the restart also shows that
        // nothing was charged again or lost on the way.
        game.Expect(Performers.GetSubUnit(unit.id)!.IsAwakened && ItemType.oshi.ToPossession() == amber - 500 - 20 - 100
            && EntityRepository.Get<PlayerProduceEarnEntity>().GetSubUnit(unit.id)!.earn_level == 2,
                "both lamps and the level to be paid once");

        // Presses a paying button, waits for the named show to be on top and sees it through.
        // SitThrough needs the show to be there already.
        void Pay(string button, string show, string picture)
        {
            game.Press(game.Find(button));
            game.WaitFor(() => game.TopViewName == show, "the show");
            game.SitThrough(picture);
        }
    }

    [Stop]
    public static void TownMemberSkillRemoveDialog(GameSession game)
    {
        var id = 0;
        game.GoToTroupe(Hub, arrange: ledger =>
        {
            // The assignment keeps the ID for the last check. The performer is first in lineup 1,
            // and the count of knacks below relies on the hub opening on that same performer.
            var performer = ledger.Player.Performer(id = ledger.Player.Lineups[1].Places[0]);
            // The list is emptied and rebuilt so that its contents are known: two knacks from the
            // unit's lottery and one from a mission reward.
            performer.LearntKnackIds.Clear();
            performer.LearntKnackIds.AddRange(performer.Unit.GetLotteryPassiveSkill().Take(2).Select(knack => knack.Id));
            performer.LearntKnackIds.Add(MasterDataManager.Current.SubUnitMissionUnitParameterReward[0].PassiveSkillId);
            performer.Duets.KnacksTaught = 1;
        });
        var (knacks, herbs) = (game.OnShow.character.passive_skill_ids.Length, PropRoom.Held(ForgetMeLots));
        game.Click("passiveSkillScroll");
        game.Picture("knacks");
        var tabRow = game.Layer<TownMemberSkillDialogLayer>().dialog.Node.GetBelow<CommonPushButtonGroup>()!.Node;
        // The click goes to the row that holds the tabs and not to a tab, and must not be taken
        // for a click outside the sheet.
        PointerScript.Click(tabRow);
        game.Settle();
        game.Expect(game.TopViewName == "TownMemberSkillDialog", "a click between the two tabs to leave the sheet open");
        game.Click("skillRemoveButton");
        // Two boxes are clicked, yet the check below expects one knack and one item to go, so the
        // ticks must not add up.
        game.Click("checkButton", 0);
        game.Click("checkButton", 1);
        game.Picture();
        game.Confirm();
        game.Picture("asked");
        game.Confirm();
        game.Expect(game.TopViewName == "TownMemberSkillDialog" && PropRoom.Held(ForgetMeLots) == herbs - 1
            && Performers.GetSubUnit(id)!.character.passive_skill_ids.Length == knacks - 1, "one knack to be forgotten");
    }

    [Stop]
    public static void TownMemberLibraryDialog(GameSession game)
    {
        // The stubs go to unit 101 alone, which decides who can be invited below.
        game.GoToTroupe("@menu.who", arrange: ledger => ledger.Give(Goods.Stubs(101, 60)));
        game.Picture();
        var count = Performers.SubUnits.Count;
        game.Click("filterButton");
        game.Click("templateCheckBoxFilter");
        game.Picture("filter");
        // The filter is cleared before Confirm, so the cell index used below counts through the
        // unfiltered list.
        game.Click("@filter.clear");
        game.Confirm();
        game.Click("sortButton/sortButton");
        game.Picture("sort");
        game.Back();
        game.ClickCell(game.Layer<TownMemberLibraryDialogLayer>().avatarThumbnailList.scroll, 1);
        game.Picture("detail");
        game.Click("createUnitButton");
        game.Confirm();
        game.Picture("too-few");
        game.Back();
        // The performer from cell 1 could not be paid for. The one before is the one who was given
        // the 60 stubs, so Invite can succeed there.
        game.Click("previousButton");
        game.Click("@troupe.knacks");
        game.Picture("knacks");
        game.Invite();
        game.Expect(Performers.SubUnits.Count == count + 1, "a second Neri");

        game.Click("@chorus.harmonies");
        game.Picture("harmonies");
        game.Click("detailButton");
        game.Click("@chorus.lenders");
        game.Picture("lenders");
        game.Click("content/Portrait", 2);
        // Integer division drops the avatar ID's last digit, leaving the unit: 1012 / 10 is 101,
        // while 1021 / 10 is 102. Anything but 101 means that the page has turned.
        game.Expect(game.Layer<TownMemberSubUnitDetailLayer>().Properties.SubUnitAvatarId / 10 != 101, "the page to turn to the lender");
    }

    /// <summary>One of them has left the cast, but the duels were not told.</summary>
    [Stop]
    public static void TownMemberCrystalizeDialog(GameSession game)
    {
        var duellist = 0;
        game.GoToTroupe(Hub, arrange: ledger =>
        {
            var player = ledger.Player;
            // The duel lineups have to be kept before the removal below, so that they still hold
            // the performer who leaves lineup 1.
            player.KeepDuelLineups();
            // Last throws if nobody matches, so lineup 1 needs at least one performer without a
            // Busker.
            duellist = player.Lineups[1].Places.Last(id => player.Performer(id).Busker is null);
            player.Lineups[1].Remove(duellist);
            // Drops the places from the fourth on, which frees more performers to be sent off.
            player.Lineups[3].Remove(player.Lineups[3].Places[3..]);
        });
        var (count, coins) = (Performers.SubUnits.Count, PropRoom.Coins);
        game.Click("disassembleButton");
        var layer = game.Layer<TownMemberCrystalizeDialogLayer>();
        // Pairs each model with its place in the list, because ClickCell needs the place and
        // filtering would lose it.
        var free = layer.DisplayModels.Index().Where(each => each.Item.IsSelectable).ToList();
        // This cell is clicked on top of the three below, yet exactly three must leave, so it has
        // to be one that can't be selected.
        game.ClickCell(layer.thumbnailList.scroll, 0);
        // False sorts before true, so the duellist comes first and is sure to be among the three.
        // The sort is stable, so the other two follow in list order.
        foreach (var (index, _) in free.OrderBy(each => each.Item.Unit.id != duellist).Take(3))
            game.ClickCell(layer.thumbnailList.scroll, index);
        game.Picture();
        game.Click("@sendoff.go");
        game.Picture("confirm");
        game.Confirm();
        game.Picture("duel");
        // Backing out of the question about the duel must send nobody away and leaves the
        // confirmation open for a second try.
        game.Back();
        game.Expect(Performers.SubUnits.Count == count, "nobody to leave unconfirmed");
        game.Confirm();
        game.Click("@dialog_button_ok");
        // The price is 1500 in total for the three: 10000 coins would become 8500.
        game.Expect(Performers.SubUnits.Count == count - 3 && PropRoom.Coins == coins - 1500, "three to sail, for one fare");
        game.Expect(layer.DisplayModels.Count == count - 3, "the list to follow");
        // Read from the saved game, since the lineup for duels is not on this screen.
        game.Expect(game.Saved(player => !player.LineupFor(GameMode.pvp_attack).Places.Contains(duellist)), "the duel's cast to close up");

        var (place, singer) = layer.DisplayModels.Index().First(each => each.Item.IsSelectable);
        // The save is edited without a restart, so the open list still offers this singer, and the
        // refusal comes at the confirmation.
        game.Services.Game.EditPlayer(ledger => ledger.Player.OpenDuet = new() { PerformerId = singer.Unit.id });
        game.ClickCell(layer.thumbnailList.scroll, place);
        game.Click("@sendoff.go");
        game.Confirm();
        game.Picture("duet");
        game.Click("@dialog_button_back");
        game.Back();
        game.Expect(Performers.SubUnits.Count == count - 3, "the lead of an open Duet to stay");
        game.Back();
        game.Picture("after");
    }
}
