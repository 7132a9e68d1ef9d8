/*
 * Plays the tutorial in several ways: step by step, with restarts, at random, from the keyboard,
 * in another world and with slow or missing downloads. PlayFirstDay makes the moves until a
 * condition holds, or to the end without one, and the stop's own clicks come in between. Progress
 * is read from GameSession.FirstDayStep, and SetStep jumps ahead where the way there is not the
 * subject. Stops that reach the town call ExpectWhatWasShown, which compares the outcome with Name
 * and a fixed cast.
 */
using Korvane.Network.Entities;
using Korvane.Tutorial;
using Pellox.AppConfigurations;
using Thandry.Services.Assets;
using Thandry.Services.Network;
using static MasterData.TutorialStepType;

namespace Korvane.Tour;

/// <summary>From an empty data folder to the home screen.</summary>
public static class FirstDayStops
{
    /// <summary>
    /// Typed by PlayFirstDay and looked for by ExpectWhatWasShown, so a stop that calls the latter
    /// has to finish with this name.
    /// </summary>
    const string Name = "Wet Socks";

    [Stop]
    public static void FirstDayByClicks(GameSession game)
    {
        var moves = 0;
        game.BeginFirstDay(hasDownloads: false);
        game.PlayFirstDay(Name, () => GameSession.FirstDayStep == DemoProduce && game.NextTip is not null, TakePicture);
        game.Settle();
        game.Click("@tips.understood");
        game.Strip("premiere", seconds: 2);
        game.PlayFirstDay(Name, () => GameSession.FirstDayStep == EquipmentMember, TakePicture);
        var presence = TutorialUtility.FrontUnit.TotalBattlePoint;
        game.PlayFirstDay(Name, () => Scenes.Find<CommonParameterBox>() is { CurrentState: ToastState.Show }, TakePicture);
        game.Expect(TutorialUtility.FrontUnit.TotalBattlePoint > presence, "the first weapon adds Presence");
        game.Picture("armed");
        game.PlayFirstDay(Name, beforeMove: TakePicture);
        game.WaitForTown();
        ExpectWhatWasShown(game);
        game.FollowTips(pictures: "town");

        void TakePicture()
        {
            // The wait lets the screen come to rest. The counter is shared by all runs of this
            // stop, so the pictures number on as 01, 02 and so forth.
            Headless.Run(1.5f);
            game.Picture($"{++moves:00}");
        }
    }

    /// <summary>The program is ended at the first chance after each step, and started again.</summary>
    [Stop]
    public static void FirstDayInterrupted(GameSession game)
    {
        // A run ends as soon as the step is beyond the furthest so far, so each round gains at
        // least one step and the loop comes to End. A step lost in the restart is simply played
        // again in the next round.
        for (var furthest = Start; furthest != End;)
        {
            game.Start();
            game.BeginFirstDay();
            game.PlayFirstDay(Name, until: () => GameSession.FirstDayStep > furthest);
            furthest = GameSession.FirstDayStep;
        }

        // One more start after End must lead to the town with nothing left to play.
        game.Start();
        game.BeginFirstDay();
        game.WaitForTown();
        ExpectWhatWasShown(game);
    }

    /// <summary>Clicks on anything, often twice, and both keys, without waiting for the game.</summary>
    [Stop]
    public static void FirstDayOfAFidget(GameSession game)
    {
        const int MostMoves = 4000;
        // The fixed seed gives the same throws each time; about one move in five is a key, Escape
        // or Enter with equal chance.
        var dice = new Random(1);
        game.BeginFirstDay();
        game.PlayFirstDay(Name, until: () => GameSession.FirstDayStep == OpeningMovie);
        for (var move = 0; move < MostMoves && Scenes.Active.Name == Names.Scenes.Tutorial; move++)
        {
            if (dice.Next(5) == 0)
                PointerScript.Press(dice.Next(2) == 0 ? Key.Escape : Key.Enter);
            else if (game.Pressables() is [_, ..] nodes && nodes[dice.Next(nodes.Count)] is var node)
            {
                PointerScript.Click(node);
                // The first click may have destroyed the node, hence the look whether it is alive
                // before the second.
                if (dice.Next(3) == 0 && node.IsAlive())
                    PointerScript.Click(node);
            }

            Headless.Run(dice.NextSingle() * 0.4f);
        }

        // Fails if the moves run out before End; 4000 of them, at less than 0.4 seconds each, make
        // no more than 1600 seconds of play.
        game.Expect(GameSession.FirstDayStep == End, $"the fidget gets past {GameSession.FirstDayStep}");
        game.WaitForTown();
        ExpectWhatWasShown(game);
    }

    [Stop]
    public static void FirstDayRefusedNames(GameSession game)
    {
        game.BeginFirstDay();
        game.PlayFirstDay(until: () => game.Shows("@firstday.name.enter"));
        game.Settle();
        PointerScript.Press(Key.Enter);
        game.Expect(game.Shows("@firstday.name.missing"), "the grey button says what is missing");
        game.Settle();
        Input.Type("Adm");
        // Escape between the two halves must not throw the typing away, as the check looks for
        // Admin in one piece. The single Step lets the game take in the text before Enter.
        PointerScript.Press(Key.Escape);
        Input.Type("in");
        Headless.Step();
        PointerScript.Press(Key.Enter);
        game.Settle();
        game.Expect(game.Shows("Admin") && game.Views.IsShowingToast(), "the keyboard alone gives a name");
        game.Expect(GameSession.FirstDayStep == InputName && !game.Shows("@firstday.name.missing"), "a reserved name is refused");
        game.Picture("reserved");

        game.PlayFirstDay("Dry Socks", until: () => GameSession.FirstDayStep == OpeningMovie);
        // Jumps ahead to shortly before the sign-up. Its refusal makes the game ask again, and so
        // Name takes the place of Dry Socks before the final checks.
        TutorialManager.Current.SetStep(BeforeEndAdv);
        game.Start();
        game.Services.Faults.Add("/api/player/signup=Korvane.NgWord.NgWordInSignupError:1");
        game.BeginFirstDay();
        game.PlayFirstDay(until: () => game.Shows("@firstday.name.again"));
        game.Settle();
        game.Picture("again");
        game.PlayFirstDay(Name);
        game.WaitForTown();
        ExpectWhatWasShown(game);
    }

    [Stop]
    public static void FirstDayInASecondHarbour(GameSession game)
    {
        game.GoToTown();
        var first = WorldSettings.CurrentWorldId;
        // Without a preset the next start meets a new player, who has the first day still to come.
        game.Services.Game.Preset = null;
        game.Start();
        game.GoToTitle();
        game.Click("serverPlate");
        var rows = game.Find("allWorldScroll").GetAllBelow<Pellox.Title.ServerListCell>();
        game.Click(rows.First(row => !row.Node.HasState(States.On) && row.Index > 0));
        game.Expect(WorldSettings.CurrentWorldId != first, "another harbour is chosen");

        game.Click("tapScreen");
        game.Picture("skip");
        game.Press(game.Find("@dialog_button_yes"));
        game.PlayFirstDay(Name);
        game.WaitForTown();
        ExpectWhatWasShown(game);
    }

    [Stop]
    public static void FirstDayWithSlowDownloads(GameSession game)
    {
        game.GoToTitle();
        TutorialManager.Current.SetStep(OpeningMovie);
        game.Services.Faults.Add($"/{OpeningMovieFile().DownloadPath}=slow");
        game.BeginFirstDay();
        game.WaitFor(() => game.Shows("@firstday.waiting"), "the wait for the movie");
        Headless.Run(0.5f);
        game.Picture("waiting");
        game.WaitFor(() => game.Shows("@Skip"), "the movie");
        Headless.Run(1.5f);
        game.Picture("movie");
        game.Click("skipButton");
        game.Click("@dialog_button_cancel");
        game.PlayFirstDay(Name, until: () => GameSession.FirstDayStep == DemoProduce && game.NextTip is not null);
        game.Settle();
        game.Click("@tips.understood");
        Headless.Run(3);
        game.Picture("premiere");
        game.WaitFor(() => game.Layer<Tutorial.Produce.TutorialProduceLayer>().Node.HasState("ended"), "the end of the show", seconds: 60);
        Headless.Run(1.5f);
        game.Picture("ovation");
    }

    [Stop]
    public static void FirstDayWithBadDownloads(GameSession game)
    {
        game.GoToTitle();
        var movie = OpeningMovieFile();
        // Has no count and so lasts for the whole stop: retry fails as well, and only Skip leads
        // on.
        game.Services.Faults.Add($"/{movie.DownloadPath}=404");
        game.BeginFirstDay(hasDownloads: false);
        game.WaitFor(() => game.TopViewName == "TutorialDownloadConfirmDialog", "the question about the download");
        game.Settle();
        game.Click("@dialog_button_cancel");
        game.Click("tapScreen");
        game.PlayFirstDay(Name, until: () => game.Shows("@firstday.no_movie"));
        game.Settle();
        game.Picture("no-movie");
        game.Click("@dialog_button_retry");
        game.WaitFor(() => game.Shows("@firstday.no_movie"), "the question again");
        game.Settle();
        game.Click("@Skip");
        game.PlayFirstDay(Name, until: () => GameSession.FirstDayStep == MemberFragment);
        // TrueForAll also holds for an empty list; what it rules out is a problem that does not
        // name the movie's path.
        game.Expect(game.TakeProblems().TrueForAll(problem => problem.Contains(movie.DownloadPath)), "only the movie was missed");
    }

    /// <summary>
    /// Searches the tutorial's download list, and First throws if the movie is not on it. Both
    /// callers go to the title first.
    /// </summary>
    static DownloadInformation OpeningMovieFile() =>
        DlcUtility.CheckDlc(DlcRequiredTimingType.Tutorial).Files.First(file => file.OriginalPath == TutorialMovieType.Tutorial.ToPath());

    /// <summary>
    /// Checks the game's own data first and the services' ledger last, which EditPlayer only opens
    /// for reading here. The cast has to match in its order too: 101, 131, 139 would fail.
    /// </summary>
    static void ExpectWhatWasShown(GameSession game)
    {
        var cast = EntityRepository.Get<DeckEntity>().ProduceDeck!.SubUnits;
        game.Expect(EntityRepository.Get<PlayerEntity>().Player.name == Name, "the player has the name that was typed");
        game.Expect(cast.Select(unit => unit.SubPlayerUnit!.character.unit_id).SequenceEqual([101, 139, 131]), "the cast is as it was put");
        game.Expect(TutorialUtility.FrontWeapon.Equipment is { grow_level: 1 }, "the first weapon is polished");
        game.Services.Game.EditPlayer(ledger =>
            game.Expect(ledger.Player is { ClearedScene: 1, CurrentScene.Number: 2 }, "the first Finale stays won"));
    }
}
