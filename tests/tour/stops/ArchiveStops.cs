/*
 * Walks through the scrapbook and the tea party as a player would, by clicks on named buttons and
 * list cells. A stop first brings the save into a known state, then takes pictures on the way and
 * checks either the client's layers or the saved player. Stop.All finds the public methods here by
 * their attribute, and their Id begins with "Archive", from the class name. The private helpers
 * open the scrapbook and its pages, and wait for animations that would otherwise still be running
 * at the next click. Steps build on each other, since a click counts on the view that the step
 * before has left on top.
 */
using Korvane.Common.GlobalMenu;
using Korvane.Network.Entities;
using Korvane.Services;
using Korvane.Town.Archive;
using Korvane.Town.PresentParty;
using Thandry.Services.Network;

namespace Korvane.Tour;

static class ArchiveStops
{
    /// <summary>
    /// The same number serves as unit id in the save and as character id in the client, as Odile's
    /// 103 does in the friendship and troupe stops.
    /// </summary>
    const int Neri = 101, Odile = 103, Dot = 110, Ruta = 139, Presto = 140;

    static ArchiveEntity Archive => EntityRepository.Get<ArchiveEntity>();

    /// <summary>
    /// Takes two friendship steps with Odile: the first must raise her HP both in the save and in
    /// the client, the second must bring a lantern show.
    /// </summary>
    [Stop]
    public static void ScrapbookFriendship(GameSession game)
    {
        GoToScrapbook(game, Preset.Mid, ledger =>
        {
            ledger.Player.Friendships[Odile] = 2;
            ledger.Player.ShowsByUnitId[Odile] = 2000;
            // The preset may lack her, in which case she is welcomed first. Her lesson points are
            // then taken from the row for star level 30.
            var odile = ledger.Player.Troupe.Find(one => one.UnitId == Odile) ?? ledger.Player.Welcome(Odile, ledger.Now);
            odile.LessonPoints = odile.Lessons.First(row => row.StarLevel == 30).TotalLessonPoint;
            // She leaves whatever place she had in the lineup before she takes the first, so that
            // she does not stand there twice.
            ledger.Player.Lineups[1].Remove(odile.Id);
            ledger.Player.Lineups[1].Places[0] = odile.Id;
            // What the steps are to give must not be owned yet. The check for movie 3 further down
            // would prove nothing if the preset had brought it.
            ledger.Player.Holdings.RemoveAll(held => held is { Type: ItemType.movie, Id: 3 } or { Type: ItemType.still, Id: 1032 });
        });
        game.Picture("index");
        OpenPage(game, Odile);
        game.Picture("page");
        game.Click("rankUpButton");
        game.Picture("steps");

        // Reads the saved player and not the screen. Fighter 0 is Odile because the arrangement
        // put her in the first place.
        int HpOnStage() => game.Saved(player => player.CastFor(GameMode.stage).Fighters[0].Stats.max_hp);
        var before = HpOnStage();
        Collect(game);
        game.Picture("closer");
        game.Click("closeButton");
        game.Expect(HpOnStage() > before, "the bonus counts in a fight");
        // The client keeps its own numbers for the deck, and they must follow the step without a
        // restart.
        game.Expect(Troupe.Casts.GetDeck(1)!.SubUnits.First().PlayerUnit!.BattleParameter.max_hp == HpOnStage(), "the client knows it");

        Collect(game);
        game.Expect(game.TopViewName == "CommonGetMovie" && Archive.IsPossessionMovie(3), "a lantern show has come with the step");
        game.Picture("lantern-show");
        game.Click("playOrDownloadButton");
        game.Click("@download.begin");
        game.WaitFor(() => ArchiveBadgeManager.HasSeenMovie(3), "the lantern show");
        game.Picture("fetched");
        game.PutAwayUntil("TownArchiveCharacterRankUp");
        game.Picture("plate");
        game.PutAwayUntil("TownArchiveCharacterRankDialog");
        game.Picture("collected");
        game.Back();
        game.Back();
        game.Click("characterRankBonusButton");
        game.Picture("bonus");
    }

    /// <summary>
    /// Shows the scrapbook with little in it: an index without plates, a reward that is already
    /// owned, and the page of somebody not yet met.
    /// </summary>
    [Stop]
    public static void ScrapbookOfABeginner(GameSession game)
    {
        // Ruta's icon is given beforehand, so that her first step pays it a second time and the
        // conversion into Coins comes up.
        GoToScrapbook(game, Preset.New, ledger => ledger.Give(new Goods(ItemType.profile_icon, Ruta, 1)));
        game.Picture();
        game.Click("eventButton");
        game.Picture("no-plates");
        game.Back();
        OpenPage(game, Ruta);
        game.Click("rankUpButton");
        // Collect would not do here: it waits for the show to be on top, and the conversion dialog
        // lies there until Back closes it.
        game.Click("alreadyButton");
        game.Expect(game.TopViewName == "CommonItemConvertDialog", "an icon that is owned already turns into Coins");
        game.Back();
        WaitForShow(game);
        game.Click("closeButton");
        game.Back();
        game.Click("nextButton");
        WaitForPage(game);
        game.Click("specialButton");
        game.Expect(game.Shows("@scrapbook.unmet"), "the page says so, as the index does");
        game.Picture("unmet");
        game.Click("profileButton");
        game.Picture("about");
        game.Back();
        game.Expect(game.TopViewName == "TownArchiveMember", "Back closes the panel first");
    }

    [Stop]
    public static void ScrapbookFromTheTroupe(GameSession game)
    {
        game.GoToTroupe("@menu.performers");
        var characterId = game.Pick(unit => unit.character.character_id == Odile).character.character_id;
        game.Click("archiveButton");
        WaitForPage(game);
        game.Expect(game.Layer<TownArchiveMemberLayer>().characterSlide.SelectCharacterId == characterId, "their page is open");
        game.Back();
        game.Expect(game.TopViewName == "TownMember", "the troupe is back");
    }

    /// <summary>
    /// Buys one voice line, then the rest together, and returns to see that the index has kept its
    /// scroll position.
    /// </summary>
    [Stop]
    public static void ScrapbookVoices(GameSession game)
    {
        GoToScrapbook(game, Preset.Mid);
        // The last owned character lies far enough down that the list has to scroll. The final
        // check also asks for a distance above zero, as a list that never moved would pass without
        // having remembered anything.
        OpenPage(game, game.Layer<TownArchiveLayer>().Models.Last(model => model.IsPossession).CharacterId);
        var way = game.Layer<TownArchiveLayer>().characterScroll.StartDistance;
        game.Click("voiceButton");
        var page = game.Layer<TownArchiveVoiceLayer>();
        game.ClickCell(page.voiceList, 11);
        game.Picture();
        game.Click("exchangeButton");
        game.Click("@dialog_button_buy");
        game.Expect(page.Voices[11].IsPossession && !page.Voices[0].IsPossession, "one line is bought");
        game.Click("bulkExchangeButton");
        game.Picture("together");
        game.Click("@dialog_button_buy");
        game.ClickCell(page.voiceList, 3);
        game.Expect(page.Voices.All(voice => voice.IsPossession || voice.IsSpecial()), "the everyday lines are bought together");
        game.Expect(game.Shows(page.Voices[3].Words), "what is heard can be read");
        game.Picture("heard");
        game.Back();
        game.Back();
        game.Expect(game.Layer<TownArchiveLayer>().characterScroll.StartDistance == way && way > 0, "the list to stand where it was left");
    }

    /// <summary>
    /// Goes from the album of event plates, with its zoom and filter, to Neri's own plates and then
    /// to the viewer with its modes.
    /// </summary>
    [Stop]
    public static void ScrapbookPlates(GameSession game)
    {
        GoToScrapbook(game, Preset.Veteran, ledger => ledger.Give(from id in new[] { 7, 8, 1013 } select new Goods(ItemType.still, id, 1)));
        game.Picture("index");
        game.Expect(ArchiveBadgeManager.IsCharacterBadge(Neri), "a new plate is news");
        game.Expect(!ArchiveBadgeManager.IsCharacterBadge(Presto), "those that the troupe came with are not");
        game.Click("eventButton");
        var album = game.Layer<TownArchiveSpecialStillDialogLayer>().album;
        game.ClickCell(album.gridScroll, 1);
        game.Picture("town");
        game.Click("zoomButton");
        game.Expect(game.Layer<TownArchiveStillFullScreenLayer>().scroll.Current.Id == 7, "the chosen plate comes first");
        game.Back();
        game.Click("filterButton");
        game.Click(Scenes.FindAll<CommonMemberThumbnailFilter>().First(face => face.filterIndex == Dot).thumbnail.Button);
        game.Picture("filter");
        game.Click("@dialog_button_decision");
        // The pattern holds the filter to exactly two plates, 11 before 12; a third plate or
        // another order fails.
        game.Expect(album.Models is [{ Still.Id: 11 }, { Still.Id: 12 }], "only the plates with her in them are left");
        game.Click("zoomButton");
        game.Click("rightButton");
        game.Picture("everybody");
        game.Back();
        game.Back();

        OpenPage(game, Neri);
        game.Click("specialButton");
        game.Picture("song");
        game.Click("rightButton");
        game.Picture("wish");
        game.Click("rotateButton");
        game.Picture("turned");
        game.Back();
        game.Expect(!ArchiveBadgeManager.IsStillBadgeInfoList(1012), "a plate that was seen is no longer new");

        game.Click("viewerButton");
        var viewer = game.Layer<TownArchiveViewerLayer>();
        game.Click("changeFaceButton");
        game.Picture("viewer");
        Input.Move(default);
        Input.TurnWheel(new(0, 4));
        game.Settle();
        game.Expect(viewer.zoom.Scale > 1, "the wheel zooms");
        game.Picture("zoomed");
        var before = viewer.zoom.scroll.Position;
        PointerScript.Drag(PointerScript.CenterOf(viewer.zoom.Node), PointerScript.CenterOf(viewer.closeButton.Node));
        game.Expect(viewer.zoom.scroll.Position != before, "the picture follows the pointer");
        game.Click("skeletonModeButton");
        // Scale 1 says something here because the wheel has just brought it above 1.
        game.Expect(viewer.ViewMode == ViewerViewMode.Skeleton && viewer.zoom.Scale == 1, "another mode begins afresh");
        game.Picture("moving");
        game.Click("breakSkinModeButton");
        game.Picture("worn");
    }

    /// <summary>
    /// Gives presents to a liking guest, jumps several ranks at once, and then goes between party,
    /// event and menu.
    /// </summary>
    [Stop]
    public static void TeaOnTheQuay(GameSession game)
    {
        game.GoToTown(Preset.Mid);
        game.ClickShortcut<PresentPartyButton>();
        game.Picture("guests");
        game.ClickCell(game.Layer<TownPresentPartyMemberSelectLayer>().scroll, 1);
        var tea = game.Layer<TownPresentPartyTopLayer>();
        game.Picture();
        game.Click("giftButton");
        game.Click("plusButton");
        game.Click("decideButton");
        // One present to this guest makes 15 points: 10, and half of that again because the guest
        // likes it. The sum also relies on the season starting without points.
        game.Expect(game.Saved(player => player.Season.TeaPoints[2]) == 15, "what the guest likes counts half as much again");
        game.Picture("thanks");

        game.Click("autoButton");
        game.Picture("chosen");
        // Noted before the click, since the question about a surplus comes only if there is one,
        // and Excess may change once the presents are given.
        var isTooMuch = tea.Gift.Excess > 0;
        game.Click("decideButton");
        if (isTooMuch)
            game.Click("@dialog_button_ok");
        // The party's view may still be on top just after the click. Something has to cover it
        // first, or putting away until that same view could end before the thank-yous appear.
        game.WaitFor(() => game.TopViewName != "TownPresentPartyTop", "the thank-yous");
        game.Settle();
        game.PutAwayUntil("TownPresentPartyTop");
        game.Expect(Archive.IsPossessionStill(7), "every rank that was jumped has paid");
        game.Picture("closer");
        game.Click("continueButton");
        game.Click("rewardButton");
        game.Picture("thank-yous");
        game.Back();
        game.Click("memberButton");
        game.ClickCell(game.Layer<TownPresentPartyMemberSelectLayer>().scroll, 6);
        game.Click("giftButton");
        game.Click("plusButton");
        game.Click("decideButton");
        game.Picture("turtle");
        game.Back();
        game.Click("eventButton");
        // Looks through the whole stack, so the event counts as open even with another view above
        // it.
        game.Expect(game.Views.Views.Any(view => view.Name == "TownGameEventTop"), "presents are found at the event");
        game.Picture("event");
        game.Click("menu");
        game.ClickShortcut<PresentPartyButton>();
        game.Click("eventButton");
        game.Expect(!game.Layer<CommonGlobalMenuLayer>().menu.IsOn, "the menu makes way for the event, also over the events");
    }

    [Stop]
    public static void TeaOutOfSeason(GameSession game)
    {
        game.GoToTown(Preset.Mid);
        game.ClickShortcut<PresentPartyButton>();
        game.ClickCell(game.Layer<TownPresentPartyMemberSelectLayer>().scroll, 0);
        game.Click("tipsButton");
        game.PutAwayUntil("TownPresentPartyTop");
        game.Click("giftButton");
        game.Click("plusButton");
        // Set just before the press that sends the present, so that the way there is answered as
        // usual and the refusal meets a player who has already chosen.
        game.Services.Faults.Add("/api/present_party/present=Korvane.PresentParty.OutOfTermError:1");
        game.Click("decideButton");
        game.Picture();
        game.Back();
        // A single Back must lead home, and the save must hold no tea points, so the refused
        // present has left no trace.
        game.Expect(game.TopViewName == "TownHome" && game.Saved(player => player.Season.TeaPoints.Count) == 0, "the party is left");
    }

    /// <summary>
    /// The town comes first, so that there is a player to edit. The restart lets the client load
    /// the changed save; without it the screens would go on with what they had read before. Without
    /// an arrangement both steps are skipped.
    /// </summary>
    static void GoToScrapbook(GameSession game, Preset preset, Action<Ledger>? arrange = null)
    {
        game.GoToTown(preset);
        if (arrange is not null)
        {
            game.Services.Game.EditPlayer(arrange);
            game.Restart();
        }
        game.Click("@menu.scrapbook");
    }

    /// <summary>
    /// Needs the index open and the character among its models, whose order is that of the cells.
    /// For an unknown id FindIndex gives -1, which is no cell.
    /// </summary>
    static void OpenPage(GameSession game, int characterId)
    {
        var index = game.Layer<TownArchiveLayer>();
        game.ClickCell(index.characterScroll, Array.FindIndex(index.Models, model => model.CharacterId == characterId));
        WaitForPage(game);
    }

    static void WaitForPage(GameSession game) => game.WaitFor(() => game.Layer<TownArchiveMemberLayer>().IsAnimationCompleted, "the page");

    static void Collect(GameSession game)
    {
        game.Click("alreadyButton");
        WaitForShow(game);
    }

    /// <summary>
    /// Waits twice: for the show to be on top, as its layer can be fetched only then, and for
    /// CanClose, as a click on the close button before that would come too early.
    /// </summary>
    static void WaitForShow(GameSession game)
    {
        game.WaitFor(() => game.TopViewName == "TownArchiveCharacterRankUp", "the show");
        game.Settle();
        var show = game.Layer<TownArchiveCharacterRankUpLayer>();
        game.WaitFor(() => show.CanClose, "the show's end", seconds: 4);
        game.Settle();
    }
}
