/*
 * Plays through the player's own card, the cards of others and the rankings, and checks what is
 * kept as well as what is shown. Each stop picks a preset whose rank and belongings suit it, and
 * then depends on the order of its clicks. Ids are noted from a layer's models before a cell is
 * clicked, and compared later with game.Saved or with Myself, the client's own entity. The own
 * card holds its choices back until it is closed, so they are checked after the click on "back"; a
 * rename is paid for at once.
 */
using Korvane.Common.GlobalMenu;
using Korvane.Network.Entities;
using Korvane.Services;
using Korvane.Town.Guild;
using Korvane.Town.OtherPlayer.Party;
using Korvane.Town.Profile;
using Korvane.Town.Ranking;
using Thandry.Services.Network;

namespace Korvane.Tour;

static class SocialStops
{
    /// <summary>
    /// Fetched at each use, so that a check after an answer or a Restart reads the present entity
    /// and not an earlier one.
    /// </summary>
    static PlayerPlayer Myself => EntityRepository.Get<PlayerEntity>().Player;

    [Stop]
    public static void CardIsDressed(GameSession game)
    {
        game.GoToTown(Preset.Veteran);
        OpenOwnCard(game);
        game.Picture();
        var card = game.Layer<TownMyProfileLayer>().playerProfile;

        game.Click(card.changeSubProfileEmblemButton);
        var emblems = game.Layer<TownSelectProfileEmblemLayer>();
        // Uses the same index as the ClickCell below. The id is what gets saved, so a position in
        // the list could not be compared at the end.
        var nickname = emblems.DisplayEmblems[2].Emblem.Id;
        game.ClickCell(emblems.gridScroll, 2);
        game.Picture("nicknames");
        // The next Back takes this step away again: the nickname at index 2 is the one that has to
        // be saved in the end.
        game.ClickCell(emblems.gridScroll, 0);
        game.Picture("worn-as-the-first");
        game.Back();
        game.Click("@dialog_button_decision");

        game.Click(card.changeAvatarLargeButton);
        var stills = game.Layer<TownSelectProfileStillDialogLayer>();
        var performer = stills.unitStillTab.Models[3].SubUnit.Id;
        game.ClickCell(stills.unitStillTab.list.scroll, 3);
        game.Picture("performers");
        game.Click(stills.unitStillTab.tools.filterButton);
        game.Back();
        game.Click("@card.borders");
        var border = stills.frameTab.Models[1].Id;
        game.ClickCell(stills.frameTab.scroll, 1);
        game.Picture("borders");
        game.Click(stills.frameTab.tools.sortButton.SortButton);
        game.Picture("sort");
        game.Back();
        game.Click("@dialog_button_decision");

        game.Click("displaySettingButton");
        game.Click("@card.hide");
        game.Picture("shown");
        game.Click("@dialog_button_decision");
        // The text is written twenty times over, 200 characters in English. The check at the end
        // compares the saved words with the client's and not with this text, so it does not depend
        // on how much the field accepts.
        game.Type("playerComment", string.Concat(Enumerable.Repeat(game.Language == "ja" ? "雨もりも四十一。" : "Wham Wham ", 20)));
        game.Click("hideButton");
        game.Picture("folded");
        game.Click("screenButton");
        game.Picture("dressed");
        // This means something only if the preset does not already wear the performer chosen
        // above.
        game.Expect(game.Saved(player => player.Profile.UnitId) != performer, "nothing is sent while the card is open");

        // Closing the card is what sends the choices, so the saved profile is read only after
        // this.
        game.Click("back");
        var saved = game.Saved(player => player.Profile);
        game.Expect((saved.SubEmblemId, saved.UnitId, saved.FrameId) == (nickname, performer, border), "the card is kept");
        game.Expect(!saved.Shown.is_pvp_ranking_display && saved.Description == Myself.description, "so are the words and what is hidden");
        game.Expect(game.TopViewName == "TownHome", "the card has closed");
    }

    [Stop]
    public static void CardBorderIsBought(GameSession game)
    {
        game.GoToTown(Preset.Mid);
        OpenOwnCard(game);
        game.Click("changeAvatarLargeButton");
        game.Click("@card.borders");
        var borders = game.Layer<TownSelectProfileStillDialogLayer>().frameTab;
        // FindIndex gives -1 if every border is activated, so the preset must lack at least one.
        var (offered, seaGlass) = (Array.FindIndex(borders.Models, border => !border.IsActivated), ItemType.hime.ToPossession(0));
        game.Picture("on-approval");
        game.ClickCell(borders.scroll, offered);
        // The offer is opened and left once without buying, to show that the price is taken by the
        // purchase alone.
        game.Back();
        game.Expect(ItemType.hime.ToPossession(0) == seaGlass, "looking costs nothing");
        game.ClickCell(borders.scroll, offered);
        game.Picture("offer");
        // Neither Enter nor a second quick press may spend anything: the first must do nothing
        // here, and the double click below must count as one purchase.
        game.ExpectNothingOfEnter();
        game.DoubleClick("@dialog_button_buy");
        game.Click("@dialog_button_decision");
        game.Picture();
        game.Click("back");
        // From 1000 sea glass exactly 700 must be left; buying twice would leave 400. The fixed 5
        // means that the first border the preset lacks must have that id.
        game.Expect(ItemType.hime.ToPossession(0) == seaGlass - 300 && Myself.profile_frame_id == 5, "the border is paid for and worn");
    }

    [Stop]
    public static void CardWordsAreRefused(GameSession game)
    {
        game.GoToTown(Preset.Mid);
        var words = Myself.description;
        OpenOwnCard(game);
        game.Click("changeSubProfileEmblemButton");
        game.ClickCell(game.Layer<TownSelectProfileEmblemLayer>().gridScroll, 1);
        game.Click("filterButton");
        game.Picture("filter");
        game.Back();
        game.Click(game.Layer<TownSelectProfileEmblemLayer>().tools.sortButton.SortButton);
        game.Click("@alphabetical");
        game.Click("@dialog_button_decision");
        game.Picture("nicknames");
        game.Click("@dialog_button_decision");
        game.Type("playerComment", " ftp://soup ");
        // This first "back" tries to send the card and is refused because of the words. The card
        // stays open, and the second "back" closes it with the old words and the new nickname.
        game.Click("back");
        game.Picture();
        game.Expect(game.TopViewName == "TownMyProfile", "the card stays open");
        game.Click("back");
        game.Expect(Myself.description == words && Myself.sub_emblem_id != 0, "all but the words is kept");
    }

    [Stop]
    public static void CardOfAMate(GameSession game)
    {
        game.GoToGuild(Preset.Veteran);
        var guild = EntityRepository.Get<GuildEntity>();
        game.Click("@guildcard.mates");
        var mates = game.Layer<TownGuildMemberInformationDialogLayer>().gridScroll;
        // Searches by the cell's own Index, as the order of GetCellList need not be that of the
        // mates. First throws if no cell shows that mate at the moment.
        void OpenCard(int index) =>
            game.Click(mates.GetCellList().OfType<ProfileThumbnailDetailCell>().First(cell => cell.Index == index).profileThumbnail);

        var count = guild.Members.Length;
        OpenCard(3);
        // Makes the role change answer that the mate is no longer in the guild. The client has to
        // take them off its list, which is why the count was read beforehand.
        game.Services.Faults.Add("/api/guild/member/role/change=Korvane.Guild.TargetNotInGuildError:1");
        game.Click("assignSubLeaderButton");
        game.Picture("gone");
        game.Back();
        game.Expect(guild.Members.Length == count - 1 && !game.Shows("@card.other.expel"), "whoever has left is no Mate any more");
        game.Back();

        // Index 2 lies before the mate who has just gone from index 3, so the shorter list does
        // not move it.
        OpenCard(2);
        game.Picture();
        game.Click("hideButton");
        game.Picture("folded");
        game.Expect(!game.Shows("@card.other.expel"), "a folded card leaves nothing but the portrait");
        // Here Back unfolds the card and does not close it, since the next click needs a button on
        // it.
        game.Back();
        // The hand-over is first declined and then asked for again, so a "no" must leave the
        // button working and the guild as it was.
        game.Click("changeLeaderButton");
        game.Click("@dialog_button_no");
        game.Click("changeLeaderButton");
        game.Picture("hand-over");
        game.Click("@dialog_button_yes");
        game.Expect(!guild.Guild.IsAdmin && !game.Shows("@card.other.lead"), "the guild has another head");
        game.Back();
        game.Picture("mates");
    }

    [Stop]
    public static void CardIconAndName(GameSession game)
    {
        game.GoToTown(Preset.Veteran);
        OpenOwnCard(game);
        game.Click("changeProfileThumbnailButton");
        var grid = game.Layer<TownSelectProfileThumbnailLayer>().gridScroll;
        game.Click("@card.borders");
        game.ClickCell(grid, 1);
        game.Picture("borders");
        game.Click("@card.icons");
        game.ClickCell(grid, 5);
        game.Picture("icons");
        game.Click(game.Layer<TownSelectProfileThumbnailLayer>().tools.sortButton.SortButton);
        game.Back();
        // Two decisions are needed: the first leads to a further question, pictured as "bound",
        // and the second answers it.
        game.Click("@dialog_button_decision");
        game.Picture("bound");
        game.Click("@dialog_button_decision");

        var seaGlass = ItemType.hime.ToPossession(0);
        game.Type("playerName", " II");
        // With a new name typed, this press brings up the question about the rename, which the
        // next click answers.
        game.Click("displaySettingButton");
        game.Picture("rename");
        game.Click("@card.rename.do");
        // Checked while the card is still open, because the rename does not wait for "back". The
        // price is left open: less sea glass than before is enough.
        game.Expect(ItemType.hime.ToPossession(0) < seaGlass, "the name is paid for");
        game.Click("back");
        game.Expect(Myself.name.Contains("II") && game.Shows(Myself.name), "the header has the new name");
        game.Expect(Myself is { profile_icon_id: not 101, profile_icon_frame_id: 1 }, "another icon has the plain border");
    }

    [Stop]
    public static void CardIconForAnErrand(GameSession game)
    {
        game.GoToTown(Preset.Mid);
        // Opened straight over the town, with no card behind it to hold the choice back until
        // later.
        game.Open("TownSelectProfileThumbnail");
        game.Click("filterButton");
        game.Click("@axe");
        game.Picture("filter");
        // This decision closes the filter, and the one further down confirms the icon. The index 1
        // in between therefore counts within the filtered list.
        game.Click("@dialog_button_decision");
        game.ClickCell(game.Layer<TownSelectProfileThumbnailLayer>().gridScroll, 1);
        game.Picture();
        game.Click("@dialog_button_decision");
        game.Expect(game.Saved(player => player.Profile.IconId) != 101, "without the card the choice is sent at once");
    }

    [Stop]
    public static void CardBiggerSign(GameSession game)
    {
        game.GoToTown(Preset.New);
        OpenOwnCard(game);
        game.Click("evolution");
        game.Picture("not-yet");
        game.Click("changeMainProfileEmblemButton");
        game.Picture("few-nicknames");
        // The edit is made on the service's side, so the Restart is needed for the client to load
        // the new Exp and scene.
        game.Services.Game.EditPlayer(ledger => (ledger.Player.Exp, ledger.Player.ClearedScene) = (4_000_000, 20));
        game.Restart();
        // Read after the restart and before the evolution, so that the rise checked below comes
        // from the evolution and not from the edit.
        var rank = Myself.Rank;
        OpenOwnCard(game);
        game.Click("evolution");
        // "is var show" names the timeline so that both its values can be compared in one
        // expression. The picture and the closing wait until it has played to its end.
        game.WaitFor(() => game.Layer<TownProfileEvolutionLayer>().timeline is var show && show.Time >= show.Duration);
        game.Picture();
        game.Click("closeButton");
        game.Expect(Myself.evolution_count == 1 && Myself.Rank > rank, "the Exp that was held back counts");
    }

    [Stop]
    public static void CardOfANeighbour(GameSession game)
    {
        game.GoToTown(Preset.Mid);
        game.Click("chat");
        // Faces outside the chat, empty ones and hidden ones are left out, since a click on them
        // would open nobody's card.
        game.Click(Scenes.FindAll<ProfileThumbnail>().Last(face =>
            face is { IsFromChat: true, IsEmptyPlayer: false, Node.ActiveInHierarchy: true }));
        game.Picture();
        // Noted while the card is open, because the check that the lines are gone comes after it
        // has closed.
        var name = game.Layer<TownOtherPlayerProfileLayer>().playerProfile.playerName.InputText;

        game.Click("partyButton");
        var party = game.Layer<TownOtherPlayerPartyLayer>();
        game.Click(party.subUnitThumbnails[1]);
        // Positions count from 0, so the thumbnail at index 1 is position 1, the second performer.
        game.Expect(party.Selected?.position == 1, "the second performer is shown");
        game.Picture("cast");
        game.Click("statusDetailButton");
        game.Picture("status");
        game.Back();
        game.Click("skillDetailButton");
        game.Back();
        // A click would only select the performer; the page opens when the pointer is held down.
        PointerScript.Hold(PointerScript.CenterOf(party.subUnitThumbnails[0].Node), seconds: 1);
        game.Settle();
        game.Expect(game.TopViewName == "TownMemberSubUnitDetail", "holding a performer opens their page");
        game.Back();
        // First throws if there is no prop icon, so the performer selected at this point must wear
        // one.
        game.Click(party.statusInformation.Node.GetAllBelow<Town.Member.EquipmentIcon>().First().button);
        game.Picture("prop");
        game.Back();
        game.Click("characterRankBonusButton");
        game.Picture("friendships");
        game.Back();
        game.Click("linkSkillButton");
        game.Back();
        game.Click("deckChangeButton");
        game.Click("@game_mode_pvp_defense");
        game.Picture("modes");
        game.Click("@dialog_button_decision");
        game.Expect(party.Properties.GameMode == GameMode.pvp_defense, "another cast is shown");
        game.Back();

        // Counts are compared, not names: with one player blocked before, there must be two after
        // the block and one again after the unblocking.
        var blocked = game.Saved(player => player.Blocks.Count);
        game.Click("blockButton");
        game.Picture("blocked");
        game.Expect(game.Saved(player => player.Blocks.Count) == blocked + 1, "they are blocked");
        game.Back();
        game.Expect(!game.Shows(name), "their lines are gone");
        game.Click("@chat.block_list");
        game.Click("@chat.unblock", 1);
        game.Expect(game.Saved(player => player.Blocks.Count) == blocked, "they are heard again");
    }

    [Stop]
    public static void Rankings(GameSession game)
    {
        game.GoToTown(Preset.Veteran);
        game.Click("@menu.rankings");
        var screen = game.Layer<TownRankingLayer>();
        // The pattern asks for exactly one own line, with a real place; place 0 stands for not
        // being ranked, as RankingsFromOutside checks.
        game.Expect(screen.MyLines is [{ Place: > 0 }], "a veteran is in the list");
        game.Picture();
        game.Click("@game_mode_stage");
        game.Picture("stage");
        game.Click("@rankings.guilds");
        game.Click("@rankings.by_level");
        game.Expect(screen.MyLines is [{ Place: > 0, Guild: not null }], "so is their guild");
        game.Picture("guilds");
        // Rows with a hidden crest are passed over, as there is nothing to press on them.
        game.Click(screen.list.scroll.GetCellList().OfType<RankingRow>().First(row => row.crest.button.Node.ActiveSelf).crest.button);
        game.Expect(game.TopViewName == "TownGuildInformationDialog", "a crest opens its guild");
        game.Back();
        game.Click("@menu.performers");
        game.Picture("choice");
        game.Click(game.Layer<TownRankingMemberSelectLayer>().tools.sortButton.SortButton);
        game.Back();
        game.Click("filterButton");
        game.Back();
        game.ClickCell(game.Layer<TownRankingMemberSelectLayer>().avatarThumbnailList.scroll, 1);
        // Here more than one own line is expected, so the veteran must own several copies of
        // performer 102. A line without a Unit gives null, which is not 102 and fails the check.
        game.Expect(screen.MyLines.Length > 1 && screen.Lines.All(line => line.Unit?.UnitId == 102), "every own copy has a line");
        game.Picture("performer");
        game.Click("@rankings.all_kinds");
        game.Picture("everybody");
    }

    [Stop]
    public static void RankingsFromOutside(GameSession game)
    {
        game.GoToTown(Preset.New);
        game.Click("@menu.rankings");
        var screen = game.Layer<TownRankingLayer>();
        game.Click("@rankings.by_rank");
        // A player outside the ranking still gets a line, with place 0.
        game.Expect(screen.MyLines is [{ Place: 0 }], "a beginner is not in the list");
        game.Picture();
        game.Click("@rankings.guilds");
        game.Picture("guilds");
        game.Click("@menu.performers");
        // Left without a choice. The screen has nobody to rank by and must go back to the Player
        // tab, although the guilds were shown just before.
        game.Back();
        game.Expect(screen.Properties.RankingTabType == RankingTabType.Player, "without a performer the first tab is back");
        game.Click("@menu.performers");
        game.ClickCell(game.Layer<TownRankingMemberSelectLayer>().avatarThumbnailList.scroll, 4);
        game.Picture("unowned");
        game.Click("unitFace");
        game.Expect(game.TopViewName == "TownOtherPlayerProfile", "a performer leads to their Skipper");
        game.Picture("card");
    }

    /// <summary>
    /// PlayerInfo has to be in the scene, so callers first go to the town or, after changing the
    /// ledger, restart.
    /// </summary>
    static void OpenOwnCard(GameSession game) => game.Click(Scenes.Find<PlayerInfo>()!);
}
