/*
 * Plays story scenes through the interface as a player would and checks what stays on screen, in
 * the log and in the sound after skips, choices, fast-forward and failed downloads. Most steps go
 * through Game.Click, which waits for the game to rest; Tap and PressWhileStalled press directly
 * where that rest would come too late or not at all. Open starts a scene from the title, so such a
 * scene ends at TitleTop, while tests that begin in town end there. StoryLanguageTests repeats the
 * reading in two languages and measures the texts of all workbooks.
 */
using Korvane.Content;
using Korvane.Tour;
using Pellox.Scenario;
using Pellox.Sound;
using SkiaSharp;
using Thandry.Services.Assets;

namespace Korvane.Tests;

public sealed class StoryTests : SessionTest
{
    const string StoryView = "StoryScenePop";

    static SoundManager Sound => SoundManager.Current;
    static bool IsAnyEffectPlaying => Enumerable.Range(0, SoundManager.MaxSe).Any(Sound.IsSEPlaying);

    /// <summary>
    /// Looked up anew at each use, so no test holds on to the movie of an earlier scene.
    /// </summary>
    ScenarioMovie Movie => Game.Layer<ScenarioLayer>().movie;

    [Fact]
    public void OneSkipEndsASceneAndItsSounds()
    {
        Game.GoToTown();
        Game.OpenStory("AreaEvent001");
        Game.ReadTo("A tour, Skipper!", "");
        Assert.EndsWith("story", Sound.GetBGMFileName());

        // Back does here what openButton does in other tests: the skip button can be clicked
        // afterwards.
        Game.Back();
        Game.Click("skipButton");
        // Declining must leave the page as it was. Only the confirmed skip further down ends the
        // scene.
        Game.Click("@dialog_button_cancel");
        Assert.True(Game.Shows("A tour, Skipper!"));
        Game.Click("skipButton");
        Game.Click("@story.skip");
        Assert.NotEqual(StoryView, Game.TopViewName);
        Game.WaitForTown();
        Assert.EndsWith("home", Sound.GetBGMFileName());
        // The effects get time to fade, so this waits for silence instead of demanding it at once.
        Game.WaitFor(() => !IsAnyEffectPlaying, "the waves to fall silent");
    }

    [Fact]
    public void ATapCompletesThePageThenTurnsItAndAutoWaitsForTheLog()
    {
        Open("Tutorial003");
        // Kept in a local because the backlog is read again after the scene has closed.
        var story = Game.Story;
        Game.WaitFor(() => story.window.IsWriting);
        // The first tap arrives while the page is being written and only completes it, so the log
        // still has one entry. The second, by Click, turns the page, and the light moves to the
        // new speaker.
        Tap();
        Assert.False(story.window.IsWriting);
        Assert.Single(story.Backlog);
        Game.Click("fullScreenTap");
        Assert.Equal([("corvin", false), ("odile", true)], story.stage.Layers.Select(layer => (layer.Character.Label, IsLit(layer))));

        Game.Click("openButton");
        Game.Click("visibleButton");
        // With the window hidden, the next tap has to bring it back.
        Assert.False(story.window.Node.ActiveSelf);
        Game.Click("fullScreenTap");
        Assert.True(Game.Shows("They know their parts"));

        Game.Click("autoButton");
        Game.Click("logButton");
        // Twenty seconds with the log open must not carry the scene to its end. Once the log is
        // closed, auto finishes it with no further tap.
        Headless.Run(20);
        Assert.True(story.IsPlaying);
        Game.Back();
        Game.WaitFor(() => Game.TopViewName == "TitleTop");
        Assert.EndsWith("That includes you, Skipper.", story.Backlog[^1].Text);
    }

    /// <summary>
    /// A skip goes no further than the next movie, and the movie needs a skip of its own. With two
    /// movies in the book, the third SkipScene is the first to find none ahead and to end the
    /// scene.
    /// </summary>
    [Fact]
    public void ASkipLandsOnEachMovieBeforeItEndsTheScene()
    {
        Open("Home001");
        foreach (var movie in new[] { "LampsOut", "LampsOn" })
        {
            if (movie == "LampsOn")
                Game.ReadTo("eleven cups", "");
            SkipScene();
            Game.WaitFor(() => Movie.player.IsPlaying);
            Assert.Equal(RawAsset.GetRealPath($"Movies/Story/{movie}.usm"), Movie.player.SingleMoviePath);
            Game.Click("fullScreenTap");
            // Effects that the skipped page had scheduled for later get five seconds to betray
            // themselves; checking at once would prove little.
            Headless.Run(5);
            Assert.False(IsAnyEffectPlaying); // the clock of the page that was skipped
            Game.Click("@dialog_button_cancel");
            Assert.True(Movie.IsMoviePlaying);
            Game.Click("fullScreenTap");
            Game.Click("@story.skip");
            Assert.False(Movie.IsMoviePlaying);
        }
        SkipScene();
        Assert.Equal("TitleTop", Game.TopViewName);
    }

    [Fact]
    public void FastForwardStopsWhereTheWorkbookSays()
    {
        Open("Home001");
        Game.Click("openButton");
        Game.Click("autoButton");
        Game.Click("fastButton");
        // Fast-forward has to switch auto off, or the scene would move on from the page where
        // fast-forward ends.
        Assert.False(Game.Story.IsAuto);
        Game.WaitFor(() => !Game.Story.IsSkip);
        Game.WaitFor(() => Game.Shows("a little breath"));
        // The page must still be there after ten seconds, which shows that neither mode is turning
        // pages any more.
        Headless.Run(10);
        Assert.True(Game.Shows("a little breath"));
        Assert.DoesNotContain(Game.Story.stage.Layers, IsLit);
    }

    /// <summary>
    /// The first round finds no choice ticked. Its pick, "Frown at the tide", is remembered, so the
    /// second round finds exactly one.
    /// </summary>
    [Fact]
    public void AChoiceCannotBeSkippedAndIsTickedTheNextTime()
    {
        Game.GoToTown();
        foreach (var ticks in new[] { 0, 1 })
        {
            Game.OpenStory("Home002");
            var story = Game.Story;
            // The scene opens a town view halfway through, and reading goes on only after Back has
            // closed it.
            Game.ReadUntil(() => Game.TopViewName == "TownInformationTop");
            Game.Settle();
            Game.Back();
            Game.ReadUntil(() => story.Choices.Open.Count == 5);
            Game.Click("openButton");
            Game.Click("skipButton");
            // A skip that was accepted would put its dialog on top, so the unchanged view name
            // shows that none was offered.
            Assert.Equal(StoryView, Game.TopViewName);
            Assert.Equal(ticks, Scenes.FindAll<AdvSelectionButton>().Count(choice => choice.chosenMark.ActiveSelf));

            Game.Click("Frown at the tide");
            Game.ReadUntil(() => Game.TopViewName == "TownHome");
            Game.Settle();
            Assert.Equal("Frown at the tide", Assert.Single(story.Backlog, entry => entry.IsChoice).Text);
            // The log holds the line that follows the pick and none from the branch not taken.
            Assert.Contains(story.Backlog, entry => entry.Text.Contains("Unreliable"));
            Assert.DoesNotContain(story.Backlog, entry => entry.Text.Contains("You wave"));
        }
    }

    [Fact]
    public void TheTutorialCallsThePlayerByANameThatIsNeverATag()
    {
        Game.GoToTown();
        Tutorial.TutorialManager.Current.CurrentTutorialPlayerName = "<b>Jo";
        Game.OpenStory("Tutorial001", isTutorial: true);
        Game.ReadTo("Well done", "");
        // The page must contain the name in escaped form. Ordinal comparison counts each
        // character, even those a cultural comparison may ignore.
        Assert.Contains(RichText.Escape("<b>Jo"), Game.Story.window.pageText.Value, StringComparison.Ordinal);
    }

    [Fact]
    public void AWorkbookThatIsMissingLeadsBack()
    {
        Game.GoToTown();
        Game.Views.Push(StoryView, new ScenarioProperties { FileName = "Stories/Home999" });
        Game.WaitFor(() => Game.Shows("@story.failed"));
        Game.Settle();
        Assert.Equal("TownHome", Game.TopViewName);
        // Assert.All also passes on an empty list, so this demands only that nothing unrelated was
        // reported.
        Assert.All(Game.TakeProblems(), problem => Assert.Contains("Home999", problem));
    }

    [Fact]
    public void ASceneWhosePicturesNeverComeCanBeSkipped()
    {
        Game.GoToTitle();
        Game.Services.Faults.Add("*figures*=refused");
        Game.Views.Push(StoryView, new ScenarioProperties { FileName = "Stories/MainStory001" });
        Headless.Run(10);
        // After ten seconds the scene is still loading, so the skip has to work before there is a
        // scenario.
        Assert.Null(Game.Story.Scenario);
        PressWhileStalled("openButton", "skipButton", "@story.skip");
        Assert.Equal("TitleTop", Game.TopViewName);
    }

    [Theory]
    [InlineData("404")]
    [InlineData("damaged")]
    [InlineData("refused")]
    public void AMovieThatFailsDoesNotHoldTheScene(string failure)
    {
        const string path = "Movies/Story/LampsOut.usm";
        Open("Home001");
        if (failure == "damaged")
        {
            // The real file is fetched first and then overwritten with zeros at its listed size,
            // so its length does not give the damage away.
            var download = RawAsset.DownloadIfNeeded(path);
            Game.WaitFor(() => download.IsDone);
            File.WriteAllBytes(RawAsset.GetRealPath(path), new byte[RawAsset.GetFileInfo(path).Size]);
        }
        else
            Game.Services.Faults.Add($"*LampsOut*={failure}");
        // A refused download is tried again without end, so the player has to skip the movie.
        // After the other two failures the scene moves on by itself.
        if (failure == "refused")
        {
            Game.ReadUntil(() => Movie.IsMoviePlaying);
            PressWhileStalled("fullScreenTap", "@story.skip");
        }
        Game.ReadUntil(() => Game.Shows("Nobody woke"));
        Game.TakeProblems();
    }

    /// <summary>
    /// A white tint leaves the picture's own colours unchanged; a figure that is not speaking is
    /// tinted otherwise.
    /// </summary>
    static bool IsLit(StoryLayer layer) => layer.figure.Color == SKColors.White;

    void Open(string book)
    {
        Game.GoToTitle();
        Game.OpenStory(book);
    }

    void Tap()
    {
        // A click would wait for the game to rest, and by then the page would have finished
        // writing itself.
        Game.Press(Game.Find("fullScreenTap"));
        Headless.Step();
    }

    // A download that keeps trying never lets the game come to rest, which a click would wait for.
    void PressWhileStalled(params string[] names)
    {
        foreach (var name in names)
        {
            Game.Press(Game.Find(name));
            Headless.Run(3);
        }
    }

    void SkipScene()
    {
        // When the menu is already open its open button is hidden, and the skip button can be
        // clicked directly.
        if (Game.Layer<ScenarioLayer>().scenarioMain.openButton.Node.ActiveSelf)
            Game.Click("openButton");
        Game.Click("skipButton");
        Game.Click("@story.skip");
    }
}

/// <summary>
/// Reads one scene in each language and checks it in the log, then measures the pages of all
/// workbooks in the window's own text widget, so font and width are those the player sees. A page
/// may take at most two lines.
/// </summary>
public sealed class StoryLanguageTests
{
    [Theory]
    [InlineData("en", "Mama Zuri", "Gerald")]
    [InlineData("ja", "ママ・ズリ", "ジェラルド")]
    public void ASceneIsReadBackInTheLogAndEverySceneFitsItsWindow(string language, string name, string words)
    {
        using var game = new GameSession(language);
        game.GoToTitle();
        game.OpenStory("Tutorial004");
        game.ReadTo(words, words);
        var sound = SoundManager.Current;
        // The voice must be silent first, or the check after voiceButton could pass on the page's
        // own playback.
        game.WaitFor(() => !sound.IsVoicePlayingAll);
        game.Click("openButton");
        game.Click("logButton");
        Assert.True(game.Shows(name) && game.Shows(words));
        Assert.Equal(game.Story.Backlog[^1].Icon, game.Story.Backlog[^2].Icon);
        game.Click("voiceButton");
        Assert.True(sound.IsVoicePlayingAll);
        game.Back();

        var text = game.Story.window.pageText;
        var pages = StoryStep.Books.SelectMany(file => new Sheet(file, Sources.ReadText(file)).Lines).Select(line => line[language]);
        Assert.DoesNotContain(pages, page => text.Measure(page, text.Rect.Size.X).LineCount > 2);
        game.ReadUntil(() => game.TopViewName == "TitleTop");
        Assert.Empty(game.TakeProblems());
    }
}
