/*
 * Edits casts and their choruses as a player would, by dragging, picking and confirming, and
 * compares what was stored before and after. The extension members turn positions and grid indexes
 * into nodes on the open editor, so the stops can speak of places alone. Each stop notes the ids
 * first, makes its changes, leaves by saving or discarding, and then checks the casts and the
 * lineups of the game modes that use them.
 */
using Korvane.Common;
using Korvane.Services;
using Korvane.Town.Member;
using Korvane.Town.Member.LinkSkill;
using Korvane.Town.Member.PartySelect;
using static Korvane.Tour.Troupe;

namespace Korvane.Tour;

static class CastStops
{
    const string Card = "@menu.casts", Ok = "@dialog_button_ok", Cancel = "@dialog_button_cancel";

    extension(GameSession game)
    {
        TownMemberPartySelectLayer Editor => game.Layer<TownMemberPartySelectLayer>();

        // Each editor mode has its own panel, so the node is looked up anew for the current mode.
        // A node kept from before the batch mode was opened would belong to the other panel.
        Node Place(int position) => game.Editor.slotPanels[(int)game.Editor.CurrentMode].thumbnails[position].Node;

        // Empty places are stored as 0 and are left out, so the result can be compared directly
        // with a cast's ids.
        int[] Playing(GameMode mode) => game.Saved(player => player.LineupFor(mode).Places.Where(id => id != 0).ToArray());

        void Drag(int from, int to)
        {
            PointerScript.Drag(PointerScript.CenterOf(game.Place(from)), PointerScript.CenterOf(game.Place(to)));
            game.Settle();
        }

        int ClickInGrid(int index)
        {
            // The id is read before the click, as the click may change what the grid shows at this
            // index.
            var id = game.Editor.grid.DisplayModels[index].PlayerUnit.UniqueUnitId;
            game.ClickCell(game.Editor.grid.scroll, index);
            return id;
        }
    }

    [Stop]
    public static void TownMemberPartySelect(GameSession game)
    {
        game.GoToTroupe(Card);
        game.Picture();
        var before = IdsIn(1);
        game.Drag(0, 7);
        game.Click(game.Place(1));
        game.Picture("picker");
        game.Click("@picker.remove");
        game.Picture("promotion");
        game.Click(Ok);
        // With twelve members, the drag swaps 0 and 7, and removing place 1 drops the old second:
        // 7, 2, 3, 4, 5, 6, 0, 8, 9, 10, 11. The eleven close up, which leaves place 11 free for
        // the next pick.
        game.Expect(IdsIn(1).SequenceEqual([before[7], .. before[2..7], before[0], .. before[8..]]), "the swap, and the gap to close");
        game.Click(game.Place(11));
        game.ClickCell(game.Layer<TownMemberUnitDialogLayer>().thumbnailList.scroll, 11);
        game.Type("deckNameField", game.Language == "en" ? "The Thursday Lot" : "木曜日の顔ぶれ");
        PointerScript.Hold(PointerScript.CenterOf(game.Place(2)), 0.7f);
        game.Settle();
        game.Picture("held");
        game.Back();
        game.Back();
        game.Picture("duels");
        game.Click(Cancel);
        // Twelve ids prove that the removed member's gap was filled again. The length test suits
        // both languages, since the Japanese name has seven characters.
        game.Expect(game.TopViewName == "TownHome" && IdsIn(1).Length == 12 && Casts.GetDeck(1)!.DeckName.Length > 6, "all to be saved");
        game.Expect(game.Playing(GameMode.stage).SequenceEqual(IdsIn(1)), "the stage to have the new cast");
        game.Expect(game.Playing(GameMode.pvp_attack).SequenceEqual(before), "the duels to keep the old one");
    }

    [Stop]
    public static void TownMemberPartySelectBatch(GameSession game)
    {
        game.GoToTroupe(Card);
        // Tabs count from 0 and casts from 1, so tab 1 is cast 2, and tab 3 further down is cast
        // 4.
        game.Click("CastTab", 1);
        var before = IdsIn(2);
        game.Click("@game_mode_pvp_defense");
        game.Click("batchButton");
        game.Click(game.Place(2));
        game.Click(game.Place(2));
        game.Picture();
        game.Click("batchCloseButton");
        game.Picture("leave");
        game.Click(Cancel);
        game.Click("cancelButton");
        game.Click(Ok);
        game.Expect(IdsIn(2).SequenceEqual(before), "nothing to be sent");

        game.Click("batchButton");
        game.Click("clearButton");
        // Counted twice, the second click could undo the first, and place 0 would be empty again.
        game.DoubleClick("holdButton");
        game.Expect(game.Place(0).HasState("filled"), "a double click to count once");
        game.Click("clearButton");
        game.Click("confirmButton");
        game.Picture("empty");
        int[] chosen = [game.ClickInGrid(20), game.ClickInGrid(3), game.ClickInGrid(30)];
        // The picks fill places 0, 1 and 2; dragging the first to 8 leaves gaps at 0 and from 3 to
        // 7. Confirming packs them in order of place, which gives second, third, first.
        game.Drag(0, 8);
        game.Click("confirmButton");
        game.Picture("confirmed");
        game.Expect(IdsIn(2).SequenceEqual([chosen[1], chosen[2], chosen[0]]), "the three, packed");

        game.Click("pasteButton");
        game.Click(Ok);
        game.Click("copyButton");
        game.Click(Ok);
        game.Click("CastTab", 3);
        game.Click("pasteButton");
        game.Picture("paste");
        game.Click(Ok);
        game.Back();
        game.Click(Ok);
        game.Expect(IdsIn(4).SequenceEqual(IdsIn(2)), "the copy");
        // The mode was picked before the batch was opened, while cast 2 was showing. Cast 4 now
        // has the same members, so this compares who plays, not which cast was chosen.
        game.Expect(game.Playing(GameMode.pvp_defense).SequenceEqual(IdsIn(2)),
            "the choice of mode to outlast the batch, and be handed in");
    }

    [Stop]
    public static void CastWithSomebodyWhoJustJoined(GameSession game)
    {
        // The stock is given before the game opens, so that the invitation made later from the
        // library can go through.
        game.GoToTroupe(Card, arrange: ledger => ledger.Give(Goods.Stubs(101, 60)));
        game.Click("batchButton");
        var count = game.Editor.grid.DisplayModels.Count;
        var neri = Performers.SubUnits.First(unit => unit.character.unit_id == 101);
        // Neri has to be in cast 1: if her id were missing, IndexOf would give -1 and no place
        // would match.
        PointerScript.Hold(PointerScript.CenterOf(game.Place(IdsIn(1).IndexOf(neri.id))), 0.7f);
        game.Settle();
        game.Click("libraryButton");
        game.Invite();
        game.PutAwayUntil("TownMemberPartySelect");
        // The batch grid was open before the invitation, so it has to take in the newcomer on
        // return without being reopened.
        game.Expect(game.Editor.grid.DisplayModels.Count == count + 1, "a second Neri to choose");
    }

    [Stop]
    public static void CastAsANewRankComes(GameSession game)
    {
        game.PlaysShows = true;
        // One point short of what the first five rows add up to: steps of 0, 10, 20, 30 and 40
        // would give 99. The next experience earned then brings the rank while the editor is open.
        // Summing as long avoids overflow.
        game.GoToTroupe(Card, Preset.New,
            ledger => ledger.Player.Exp = MasterDataManager.Current.PlayerRank.Take(5).Sum(row => (long)row.DiffFromPrevExp) - 1);
        var before = IdsIn(1);
        // This swap is still unsaved when the rank arrives, which is the case under test: opening
        // the new place must not throw it away.
        game.Drag(0, 1);
        game.Expect(Headless.RunUntil(() => ComponentLocator.Get<RankUp>().IsStandbyShow, seconds: 120), "a show to bring the rank");
        game.Click(game.WaitForPresenter()!.closeButton);
        game.Picture();
        game.Click(game.Place(7));
        game.Expect(game.TopViewName == "TownMemberUnitDialog", "the place that the rank has brought to be open");
        game.Back();
        game.Back();
        game.Expect(IdsIn(1).SequenceEqual([before[1], before[0], .. before[2..]]), "what was done before the rank came to be saved");
    }

    [Stop]
    public static void TownMemberPartySelectOfANewPlayer(GameSession game)
    {
        game.GoToTroupe(Card, Preset.New);
        game.Click(game.Place(4));
        game.Picture("picker");
        game.Back();
        game.Click("CastTab", 4);
        game.Picture();
        game.Click("editButton");
        game.Picture("chorus");
        game.Back();
        game.Click("batchButton");
        game.Click("clearButton");
        game.Picture("batch");
        game.Click("batchCloseButton");
        game.Click(Ok);
        // The batch was cleared but never confirmed, so the three members of the new player's cast
        // must still be in the saved lineup.
        game.Expect(game.TopViewName == "TownHome" && game.Playing(GameMode.stage).Length == 3, "leaving without saving to change nothing");
    }

    [Stop]
    public static void TownMemberPartySelectWithBonus(GameSession game)
    {
        game.GoToTown(Preset.Veteran);
        game.Open("TownMemberPartySelect", new TownMemberPartySelectProperties
        {
            GameMode = GameMode.guild_raid, EnableBonusValue = true, EnableBonusUnitDescending = false,
        });
        game.Picture("catch");
        game.Back();
        game.Open("TownMemberPartySelect",
            new TownMemberPartySelectProperties { GameMode = GameMode.pvp_ex_attack, EnableBonusMarker = true });
        game.Picture("cup");
        game.Click("batchButton");
        game.Picture("cup-batch");
        // Only the first cell is checked, so the preset has to own at least one performer with a
        // bonus for this mode.
        game.Expect(game.Editor.grid.DisplayModels[0].IsBonusUnit, "those with a bonus to come first");
    }

    [Stop]
    public static void TownMemberLinkSkill(GameSession game)
    {
        game.GoToTroupe(Card, Preset.Veteran);
        var before = Chorus();
        // Left unsaved while the chorus is edited, so that the stop can show the swap surviving
        // both a discarded and a confirmed choice.
        game.Drag(0, 1);
        game.Click("editButton");
        game.Click("Singer", 1);
        game.TryListTools();
        Choose();
        game.Back();
        game.Click(Ok);
        game.Expect(game.TopViewName == "TownMemberLinkSkill" && Chorus().SequenceEqual(before), "a discarded choice to change nothing");

        // Read while the swap is still unsaved, so this is the old second member, who must stand
        // first once the chorus is confirmed.
        var second = IdsIn(1)[1];
        game.Click("Singer", 1);
        Choose();
        game.Picture("choose");
        game.Click("decisionButton");
        game.Picture("confirm");
        game.Confirm();
        game.Picture();
        game.Expect(Chorus().Length == before.Length + 1 && IdsIn(1)[0] == second, "one more singer, and the drag to be kept");
        game.Click("Harmony");
        game.Picture("harmony");
        game.Back();
        game.Back();
        game.Picture("cast");

        // These singers come from the properties and not from the player's own cast, so clicking a
        // name must not open the chooser.
        game.Open("TownMemberLinkSkill", new MemberLinkSkillProperties { LinkSkillUnits = [new() { avatar_id = 1015, token_id = 7 }] });
        game.Click("nameText");
        game.Picture("other");
        game.Expect(game.TopViewName == "TownMemberLinkSkill", "another player's chorus to stay as it is");

        // Reads the saved lineup on each call, so a choice that is only shown on screen does not
        // count.
        int[] Chorus() => game.Saved(player => player.Lineups[1].LinkedIds);

        // Greyed cells can't be chosen and are passed over. First throws if none of the first nine
        // is free, which ends the stop here and not at a later check.
        void Choose() => game.Click(game.Layer<TownMemberChangeLinkUnitLayer>().linkUnitScroll.scroll.GetCellList()
            .OfType<LinkUnitCell>().First(cell => cell.Index < 9 && !cell.Node.HasState(States.Grey)).nameText);
    }
}
