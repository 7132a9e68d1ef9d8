/*
 * Plays through the guild's screens: joining, leaving and founding, the office, the notice board,
 * the Mates, the basket, the trees and the galley. A stop starts from a preset player and often
 * edits the ledger before the guild is opened, so that the first visit already meets the new
 * state. Results are checked in three places: on the screen, in the client's MyGuild and entities,
 * and in the saved player through game.Saved. GoToGuild leads to the yard of a guild, and
 * GoToTheSearch leads a player without one to the search.
 */
using Korvane.Network.Entities;
using Korvane.Services;
using Korvane.Town.FlowerStand;
using Korvane.Town.Guild;
using Thandry.Services.Network;
using static Korvane.Town.Guild.GuildUtility;

namespace Korvane.Tour;

static class GuildStops
{
    /// <summary>From the home screen, past the guild's roll call.</summary>
    public static void GoToGuild(this GameSession game, Preset preset = Preset.Mid)
    {
        // Closes a single prompt. When the guild has also risen a second one follows, so stops
        // that raise it open the guild by themselves and close both.
        game.GoToTown(preset);
        game.Click("@menu.guild");
        game.Click("@prompt.close");
    }

    [Stop]
    public static void GuildYard(GameSession game)
    {
        game.GoToTown(Preset.Mid);
        // Has to come before the guild is opened, because the rise is shown right after the roll
        // call.
        game.Services.Game.EditPlayer(ledger => ledger.Player.Guild!.Exp += 6000);
        game.Click("@menu.guild");
        game.Picture("roll-call");
        game.Click("@prompt.close");
        game.Picture("risen");
        game.Click("@prompt.close");
        game.Picture();
        // Finds the parcel by its exact English message, so a change to that text must be made
        // here too.
        game.Expect(
            game.Saved(player => player.Parcels.Exists(parcel => parcel.Message.English == "From your guild's roll call.")),
            "the roll call's prizes are posted");
        game.Click("@guild.office");
        game.Picture("office");
        game.Click("@guild.invite.go");
        game.Expect(game.Shows("@guild.invite.role"), "a plain Mate is told who may post");
        game.Click("@guild.change");
        game.Expect(game.TopViewName == "TownGuildAdmin", "a plain Mate changes nothing");
        game.Back();
        game.Click("@guild.rankings");
        game.Back();
        game.Click("@guild.board.read");
        game.Picture("board");
    }

    [Stop]
    public static void GuildLeaveAndJoin(GameSession game)
    {
        game.GoToTown(Preset.Mid);
        // Makes the first tree of the old guild stand out, so that its value cannot pass for the
        // new guild's in the check of the yard.
        game.Services.Game.EditPlayer(ledger => ledger.Player.Guild!.Feed(1, 1_000_000));
        game.Click("@menu.guild");
        game.Click("@prompt.close");
        game.Click("@guildcard.mates");
        game.Picture("mates");
        game.Click("@guild.leave");
        game.Picture("leave");
        game.Click("@guild.leave.go");
        game.Expect(!MyGuild.IsGuildJoined, "the player has left");
        game.Picture("search");
        game.Click("@guild.others");
        game.Type("searchInputField", "77");
        game.Click("@guild.search.go");
        game.Expect(game.Shows("@guild.search.none"), "a wrong number is told");
        // Empties the field, so that the 77 does not become part of the next number.
        game.Layer<TownGuildTopLayer>().noJoinedParts.searchInputField.UpdateInputFieldText("");
        // A full-width digit must find the same guild as a plain 3, which the check of guild_id
        // confirms.
        game.Type("searchInputField", "３");
        // Both presses come before the game settles, so the second arrives while the first is
        // still opening the sheet.
        PointerScript.Press(Key.Enter);
        PointerScript.Press(Key.Enter);
        game.Settle();
        game.Expect(game.Views.Views.Count(view => view.Name == "TownGuildInformationDialog") == 1, "a second Enter opens no second sheet");
        game.Picture("detail");
        game.Click(game.Layer<TownGuildInformationDialogLayer>().dialog.GetCommonDialogButton(ButtonType.Normal1)!);
        game.Picture("joined");
        game.Click("@dialog_button_close");
        game.Expect(MyGuild.GuildInfo?.guild_id == 3, "the player is in the guild that they looked up");
        game.Picture("yard");
        // The client's list counts from 0 and the saved trees are keyed from 1, so FlowerStands[0]
        // and TreeExp[1] are the same tree.
        game.Expect(
            EntityRepository.Get<GuildFlowerStandEntity>().FlowerStands[0].exp == game.Saved(player => player.Guild!.TreeExp[1]),
            "the tree in the yard is that guild's");
        game.Click("@game_mode_guild_raid");
        game.PassThePlaces();
        game.Click("runButton");
        game.Expect(game.Shows("@TownGuildRaidLayer-02"), "who has changed guilds waits for the morning");
        game.Picture("must-wait");
    }

    [Stop]
    public static void GuildNewcomer(GameSession game)
    {
        game.GoToTown(Preset.New);
        // Adds up the steps of all ranks up to 4, which is just enough to reach rank 4: steps of
        // 0, 10, 20 and 30 would give 60. The restart below makes the client load the new rank.
        game.Services.Game.EditPlayer(ledger => ledger.Player.Exp = MasterDataManager.Current.PlayerRank
            .Where(row => row.Rank <= 4).Sum(row => row.DiffFromPrevExp));
        game.Restart();
        game.Click("@menu.guild");
        game.Picture("search");
        game.Click("@guild.join");
        game.Click("@dialog_button_close");
        game.Click("@game_mode_guild_raid");
        // The click must be turned down without leaving the yard, so the view on top stays the
        // same.
        game.Expect(game.TopViewName == "TownGuildTop", "the Big Catch is for higher ranks");
        game.Picture();
        game.Click("@galley.enter");
        game.Click("@galley.seat.offer");
        game.Click("holdButton");
        game.Expect(game.Saved(player => player.Galley.Seats.Count == 1), "somebody sits at the table");
        game.Picture("galley");
    }

    /// <summary>
    /// Joins a guild that answers later: asking alone changes nothing, and the answer is met when
    /// the list is asked for again after three minutes.
    /// </summary>
    [Stop]
    public static void GuildKnock(GameSession game)
    {
        GoToTheSearch(game);
        game.Click("@guild.ask");
        game.Click("@dialog_button_close");
        game.Picture();
        game.Expect(!MyGuild.IsGuildJoined, "a knock is no membership");
        game.Pass(TimeSpan.FromMinutes(3));
        game.Click("@guild.others");
        game.Click("@dialog_button_close");
        game.Expect(MyGuild.GuildInfo?.guild_id == 4, "the guild has let the player in");
    }

    [Stop]
    public static void GuildFound(GameSession game)
    {
        GoToTheSearch(game);
        var glass = ItemType.hime.ToPossession();
        game.Click("@guild.found.go");
        game.Click("@guild.found.do");
        game.Expect(game.Shows("@guild.found.unnamed"), "the greyed button says what is missing");
        game.Type("inputNameField", "The Wet Socks");
        game.Click("@guild.crest.choose");
        // Cell 2 is saved as crest 3, since cells count from 0 and crests from 1. The cloths in
        // GuildOffice follow the same rule, with cell 4 saved as 5.
        game.Click(game.Layer<TownGuildIconSelectDialogLayer>().scroll.GetCellList().First(cell => cell.Index == 2));
        game.Picture("crest");
        game.Click("@dialog_button_decision");
        game.Click("@guild.rules.talk");
        // The choice at index 2 is expected to be saved as policy 1, so the place in the list is
        // not the id.
        game.Click("choice", index: 2);
        game.Picture("rules");
        game.Click("@dialog_button_decision");
        game.Click("@guild.terms.check");
        game.Picture("form");
        game.ExpectNothingOfEnter();
        // A second tap must not pay again: the check wants exactly 300 Sea Glass gone, not 600.
        game.DoubleClick("@guild.found.do");
        game.Expect(MyGuild.GuildInfo is { icon_id: 3, interaction_policy_id: 1 } && glass - ItemType.hime.ToPossession() == 300,
            "founded");
        game.Picture("founded");

        game.Pass(TimeSpan.FromMinutes(10));
        game.Click("@guild.office");
        game.Click("requestListButton");
        game.Picture("requests");
        // Each double click may settle one request and must not reach the next in the list. Of
        // three requests one is accepted, one declined and one left, which gives two members with
        // the founder and a JoinRequestCount of 1.
        game.DoubleClick("@guild.accept");
        game.DoubleClick("@guild.decline");
        game.Back();
        game.Back();
        game.Expect(MyGuild is { GuildInfo.current_member_number: 2, JoinRequestCount: 1 }, "one is in, one was declined, one waits");
        game.Click("@guild.board.read");
    }

    [Stop]
    public static void GuildOffice(GameSession game)
    {
        game.GoToGuild(Preset.Veteran);
        game.Picture("top");
        game.Click("@guild.office");
        game.Picture();
        // The buttons are picked by position: 0 opens a single line, 5 the longer text, 1 the
        // crest and 2 the terms. A new order in the dialog would send the steps below to the wrong
        // form.
        var edit = game.Layer<TownGuildAdminDialogLayer>().editButtons;
        game.Click(edit[0]);
        game.Type("lineField", " WWW");
        game.Click("@dialog_button_decision");
        game.Click(edit[5]);
        game.Type("linesField", "<b>Mind</b> the gull.");
        game.Picture("text");
        game.Click("@dialog_button_decision");
        game.Click(edit[1]);
        game.Click("@guild.crest.cloth");
        game.Picture("cloths");
        game.Click(game.Layer<TownGuildIconSelectDialogLayer>().scroll.GetCellList().First(cell => cell.Index == 4));
        game.Click("@dialog_button_decision");
        game.Click(edit[2]);
        // Clears the tick, which is why AsksFirst must be saved as false.
        game.Click("@guild.terms.check");
        game.Picture("terms");
        game.Click("@dialog_button_decision");
        game.Click("@guild.invite.go");
        game.Click("@English");
        game.Expect(game.Saved(player => player.Guild is { BackgroundId: 5, AsksFirst: false } && player.Today.HasInvitedToGuild),
            "all is kept");
        game.Back();
        game.Picture("renamed");
    }

    [Stop]
    public static void GuildNotice(GameSession game)
    {
        // Typed and looked up through the same constant, so the board must show exactly what was
        // written.
        const string Notice = "Oars are not for stirring.";
        game.GoToGuild(Preset.Veteran);
        game.Click("goPinButton");
        game.Click("@guild.pin");
        game.Expect(game.Shows("@guild.write.first"), "the grey button says what is missing");
        game.Type("lineField", Notice);
        game.Picture();
        game.Click("@guild.pin");
        game.Click("@guild.board.read");
        game.Expect(game.Shows(Notice), "the notice is on the board");
        game.Picture("board");
    }

    /// <summary>The longest words, and trees that cannot grow any more.</summary>
    [Stop]
    public static void GuildFullGrown(GameSession game)
    {
        game.GoToTown(Preset.Veteran);
        game.Services.Game.EditPlayer(ledger =>
        {
            var guild = ledger.Player.Guild!;
            // Twenty of a wide letter in each language test the width of the labels. The English
            // message below makes 13 lines of 9 characters, line breaks included, 117 in all.
            guild.Name = new(new('W', 20), new('鱈', 20));
            guild.Message = new(string.Concat(Enumerable.Repeat("Wow, mow\n", 13)), new('鱈', 120));
            // The keys are copied first, so that Feed can change TreeExp while the loop runs.
            foreach (var tree in guild.TreeExp.Keys.ToList())
                guild.Feed(tree, 1_000_000);
        });
        game.Click("@menu.guild");
        game.Click("@prompt.close");
        game.Click("@prompt.close");
        game.Picture();
        game.Click("treeButton");
        game.WaitFor(() => game.TopViewName == "TownFlowerStandLevelUp", "the new levels");
        game.Settle();
        game.Picture("levels");
        game.Click("@prompt.close");
        game.Click("@tree.feed");
        game.Picture("tree");
        var buttons = ItemType.medal.ToPossession(MedalId);
        game.Click("@tree.give");
        game.Expect(ItemType.medal.ToPossession(MedalId) > buttons, "a full-grown tree still gives Guild Buttons");
        game.Click("@tree.gifts");
        game.Picture("gifts");
    }

    [Stop]
    public static void GuildPromoteAndExpel(GameSession game)
    {
        game.GoToGuild(Preset.Veteran);
        game.Click("@guildcard.mates");
        var count = MyGuild.Members.Length;
        // The list of Mates is used right after this, so the click must neither take the player
        // out of the guild nor cover the list.
        game.Click("@guild.leave");
        game.Click(game.Layer<TownGuildMemberInformationDialogLayer>().gridScroll.GetCellList()
            .OfType<ProfileThumbnailDetailCell>().First(cell => cell.Index == 3).profileThumbnail);
        game.Picture("card");
        game.Click("@card.other.promote");
        // Counts all Bosuns and not just the new one, so it relies on the preset guild having two.
        game.Expect(MyGuild.Members.Count(mate => mate.Role == GuildMemberRoleType.sub_admin) == 3, "there is a third Bosun");
        game.Click("@card.other.expel");
        game.Picture();
        game.Click(game.Layer<TownGuildPurgeDialogLayer>().dialog.GetCommonDialogButton(ButtonType.Normal1)!);
        game.Back();
        // MyGuild.Members includes the player but the saved Mates do not. From 20 members, 19 must
        // remain in the one and 18 in the other.
        game.Expect(MyGuild.Members.Length == count - 1 && game.Saved(player => player.Mates.Count()) == count - 2, "one Mate has gone");
    }

    [Stop]
    public static void GuildExpelled(GameSession game)
    {
        game.GoToGuild();
        // Takes the player out in the ledger while the client still shows the guild, so the next
        // click is the first to find out. This is tried from the list of Mates, which leads to the
        // search, and later from the galley, which leads home.
        game.Services.Game.EditPlayer(ledger => ledger.Player.LeaveGuild());
        game.Click("@guildcard.mates");
        game.Picture();
        game.Click("@dialog_button_close");
        game.Expect(game.TopViewName == "TownGuildTop" && game.Shows("@guild.suggestions"), "one message, and the search");

        game.Click("@guild.join");
        game.Click("@dialog_button_close");
        game.Services.Game.EditPlayer(ledger => ledger.Player.LeaveGuild());
        game.Click("@galley.enter");
        game.Click("@dialog_button_home");
        game.Expect(game.Views.IsCurrentHome && !MyGuild.IsGuildJoined, "one message, and home");
    }

    [Stop]
    public static void GuildBasket(GameSession game)
    {
        game.GoToGuild();
        var buttons = ItemType.medal.ToPossession(MedalId);
        game.Click("@guild.basket.look");
        game.Picture();
        game.Click("@guild.basket.give_all");
        game.Picture("given");
        game.Click(game.Layer<TownGuildGiftDialogLayer>().dialog.tabGroup!.Buttons[(int)GiftTabType.Receive]);
        game.Picture("waiting");
        // One click takes one page, so it is repeated until no gift is left.
        while (MyGuild.HasGift)
            game.Click("@guild.basket.take_all");
        game.Expect(ItemType.medal.ToPossession(MedalId) > buttons + 20, "more than one page has been taken");
        game.Click("@guild.basket.shop");
        game.Picture("shop");
    }

    [Stop]
    public static void GuildTree(GameSession game)
    {
        game.GoToGuild();
        // Read before any feeding, because the tree's Knack is later seen as a higher sum over the
        // whole troupe.
        var attack = Attack();
        game.Click("treeButton");
        game.Picture();
        game.Click(game.Layer<TownFlowerStandTopLayer>().thumbnails[2].Node.GetBelow<CommonPushButton>()!);
        game.Picture("chart");
        game.Back();
        game.Click("@tree.feed");
        game.Click("@tree.give");
        game.Expect(game.Shows(LocalizationText.Format("tree.turns", 9, 10)), "one turn at the trees is used");
        game.Picture("grow");
        game.Click("@tree.give", index: 2);
        game.Click("@dialog_button_ok");
        game.WaitFor(() => game.TopViewName == "TownFlowerStandLevelUp", "the new level");
        game.Settle();
        game.Picture("level");
        game.Click("@prompt.close");
        game.Expect(Attack() > attack, "the tree's Knack reaches the troupe");
        game.Click("next");
        game.Click("@tree.gifts");
        game.Picture("gifts");
        game.Back();
        game.Back();
        game.Back();

        // Each attack is widened before it is added, so the sum is made in long and has room for a
        // large troupe.
        static long Attack() => EntityRepository.Get<PlayerUnitEntity>().SubUnits.Sum(unit => (long)unit.battle_parameter.max_attack);
    }

    [Stop]
    public static void GuildGalley(GameSession game)
    {
        game.GoToGuild();
        var galley = EntityRepository.Get<BackstageEntity>();
        game.Click("@galley.enter");
        game.Back();
        game.Click("@galley.seat.offer");
        game.Picture("who");
        game.Click("holdButton", index: 1);
        game.Click("change", index: 1);
        game.Click("@unit_parameter_vitality");
        game.Picture("dish");
        game.Click("@dialog_button_ok");
        game.Picture();
        // The value is kept apart from the seat, as the slot may have changed by the time it is
        // compared.
        var (seat, before) = (galley.Slots!.Last(slot => slot.IsAssigned), galley.Slots!.Last(slot => slot.IsAssigned).parameter_value);
        game.Back();
        game.Pass(TimeSpan.FromHours(7));
        game.Click("@galley.enter");
        game.Picture("fed");
        // Seven hours pass, but the stew lasts for four: 4 * 4.4 = 17.6, of which 17 whole points
        // count. All seven hours would have given 30.
        game.Expect(galley.GetSlot(seat.sub_unit_id)!.parameter_value == before + 17, "four hours of stew, at 4.4 points an hour");
        game.Back();
        game.Picture("empty");
        game.Click("@galley.fill");
        game.Click("boxLunch");
        game.Picture("pot");
        game.Click("@galley.brim");
        game.Picture("brim");
        game.Click(game.Layer<Pellox.Town.Backstage.TownBackstageBulkUseDialogLayer>().dialog.GetCommonDialogButton(ButtonType.Normal1)!);
        game.Click("boxLunch");
        game.Picture("overflow");
        game.Back();
        game.Click("@galley.pot.bigger");
        game.Click(game.Layer<Korvane.Common.CommonAddCountUsingBankDialogLayer>().dialog.GetCommonDialogButton(ButtonType.Normal1)!);
        game.Expect(galley.Gauge is { extended_gauge_count: > 0, remaining_gauge_point: > 40_000 }, "the pot is full, and bigger");
        // Read before the first click on buy, so the whole way through the shop must end with
        // exactly one more.
        var soups = ItemType.consumable_item.ToPossession(21);
        game.Click("@dialog_button_buy");
        game.Click("boxLunch");
        game.Picture("buy");
        game.Click("@dialog_button_buy");
        game.Back();
        game.Expect(ItemType.consumable_item.ToPossession(21) == soups + 1 && game.TopViewName == "TownBackstageManagementDialog",
            "bought");
    }

    /// <summary>
    /// Visits guild parts on a page of the development gallery. It compares no values and serves
    /// for its pictures.
    /// </summary>
    [Stop]
    public static void GuildSpares(GameSession game)
    {
        game.GoToTown(Preset.Mid);
        game.Open(Pellox.Development.DevGalleryLayer.ViewName);
        PeopleStops.Turn(game, "Gallery/Guild");
        game.Click("@devguild.battle");
        game.Click("@devguild.flourish");
        game.Picture();
        game.Click("@sort.title");
        game.Picture("sort");
        game.Back();
        game.Click("@guild.notices");
        game.Picture("notices");
    }

    /// <summary>
    /// The player leaves in the ledger before the guild is opened, so a message comes first and the
    /// search is reached by closing it.
    /// </summary>
    static void GoToTheSearch(GameSession game)
    {
        game.GoToTown(Preset.Mid);
        game.Services.Game.EditPlayer(ledger => ledger.Player.LeaveGuild());
        game.Click("@menu.guild");
        game.Click("@dialog_button_close");
    }
}
