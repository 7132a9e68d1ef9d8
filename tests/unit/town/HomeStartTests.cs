/*
 * Plays the start of the home screen in whole game sessions, from sign-in to the last greeting.
 * Most cases go through Greetings or a loop like it, which waits for the next view, closes it and
 * waits again until the wanted one is on top. A second Start on the same session acts as a restart
 * that keeps the stored settings, and the clock can be shifted between starts.
 */
using Korvane.Common;
using Korvane.Common.Information;
using Korvane.Tour;
using Korvane.Town.Information;
using Pellox.Sound;
using Pellox.Town.Home;
using Thandry.Services.Network;

namespace Korvane.Tests;

public sealed class HomeStartTests
{
    const string LoginInfo = "TownInformationLoginInfo", Board = "TownInformationTop";

    [Fact]
    public void PicturesAndTheMovieGreetOnceAndTheBoardUntilItIsSentAwayForTheDay()
    {
        using var game = new GameSession();
        Assert.Equal([LoginInfo, "CommonMoviePlayer", Board], Greetings(game));
        game.Start();
        // The button is pressed while the board is open, so the next start greets with nothing. A
        // day later the board is back.
        Assert.Equal([Board], Greetings(game, view => game.Click("disableTodayButton")));
        game.Start();
        Assert.Empty(Greetings(game));
        game.Services.Clock.Shift += TimeSpan.FromDays(1);
        game.Start();
        Assert.Contains(Board, Greetings(game));
        Assert.Empty(game.TakeProblems());
    }

    [Fact]
    public void ASignInForgetsWhatWasStoredForAnEarlierDay()
    {
        using var game = new GameSession();
        game.GoToTown();
        // Three shapes of stored date are covered: a bare stamp, a dateTime field and a dateText
        // field. Yesterday's entries go at sign-in, and today's count of 3 stays.
        var (today, yesterday) = (ServerDateTime.Now.ToISOString(), ServerDateTime.Now.AddDays(-1).ToISOString());
        (string Key, string Value, bool Stays)[] stored =
        [
            (PlayerPrefsKeys.StageUpPassDialogOpenToday, yesterday, false),
            (PlayerPrefsKeys.BossChallengeCounter, $$"""{"dateTime":"{{yesterday}}","count":500}""", false),
            (PlayerPrefsKeys.LessonChallengeCounter, $$"""{"dateTime":"{{today}}","count":3}""", true),
            (PlayerPrefsKeys.GameEventDisableToday, $$"""{"deckBonusConfirmInfo":{},"dateText":"{{yesterday}}"}""", false),
        ];
        Array.ForEach(stored, entry => Settings.SetString(entry.Key, entry.Value));
        // The restart below has to find these entries in the saved settings.
        Settings.Save();
        game.Start();
        game.GoToTown();
        Assert.All(stored, entry => Assert.Equal(entry.Stays, Settings.HasKey(entry.Key)));
    }

    [Theory]
    [InlineData("/api/archive/index=Korvane.Announcement.AnnouncementNotFoundError:1")]
    [InlineData("/api/home/=Korvane.Announcement.AnnouncementNotFoundError:1")]
    [InlineData("*news_extra*=404")]
    public void TheStartEndsWhateverFails(string fault)
    {
        using var game = new GameSession();
        game.Services.Faults.Add(fault);
        // Returns only once home is on top with no step pending, so a start that hangs on the
        // fault fails here.
        Greetings(game);
        // Back on a settled home screen asks about leaving, which shows that it takes input again.
        game.Back();
        Assert.True(game.Shows("@BackKeyDialog-TownHome-Title"));
    }

    [Fact]
    public void AnArticleIsNewUntilItIsReadAndOneThatIsGoneLeadsBack()
    {
        using var game = new GameSession();
        game.GoToTown();
        game.Open(Board, new InformationTopProperties { IsManuallyOpen = true });
        var list = game.Layer<TownInformationTopLayer>().gridScroll;
        // The same cell is checked before and after reading, so the badge has to change in place,
        // without the board being opened anew.
        var first = (InformationCell)list.GetCellList()[0];
        Assert.True(first.newBadge.ActiveSelf);
        game.Click(first);
        game.Back();
        Assert.False(first.newBadge.ActiveSelf);

        // Reaching the end of the list has to bring in further articles.
        var firstPage = list.ViewCount;
        list.ScrollToBottom();
        game.Settle();
        Assert.True(list.ViewCount > firstPage);

        // No article has the id 999. The dialog that says so leads back to the board rather than
        // to an empty page.
        game.Open(CommonInformationComponentLayer.ViewName, new CommonInformationProperties { InformationId = 999 });
        game.Click("@dialog_button_back");
        Assert.Equal(Board, game.TopViewName);
    }

    [Fact]
    public void ALinkOutOfTheGreetingLosesNeitherRollCallNorTheMenu()
    {
        using var game = new GameSession();
        game.SignIn();
        game.WaitForGreeting();
        // The link is followed while a greeting is still open, so the steps behind it are pending.
        // Back has to resume them with Roll Call.
        InformationUtility.OnLink(game.Views, "TownGachaTop");
        game.Settle();
        game.Back();
        Assert.Equal("TownLoginBonus", game.TopViewName);
        while (game.TopViewName == "TownLoginBonus")
            game.Click("nextButton");
        game.Click("@button.close"); // the event's movie, which the greeting had not come to either
        // The menu has to answer once the greeting is over.
        game.Click("@news.title");
        Assert.Equal(Board, game.TopViewName);
    }

    [Fact]
    public void TheBoardGreetsOnceThoughItsLinksLedFarAway()
    {
        using var game = new GameSession();
        game.SignIn();
        for (game.WaitForGreeting(); game.TopViewName != Board; game.WaitForGreeting())
            game.Click("@button.close");
        // Three places are stacked above the open board. Going back through them has to uncover
        // the same board, and once closed it must not be shown as a greeting again.
        game.Open("TownGameEventTop");
        game.Open("TownShopTop");
        game.Open("TownMember");
        while (game.TopViewName != Board)
            game.Back();
        game.Back();
        game.WaitForGreeting();
        Assert.NotEqual(Board, game.TopViewName);
    }

    [Fact]
    public void TheMusicGoesOnAfterAStoryAndChangesWithALink()
    {
        using var game = new GameSession();
        // With the stories unseen, the greeting includes StoryScenePop, which the loop below waits
        // for.
        game.SignIn(hasSeenStories: false);
        for (game.WaitForGreeting(); game.TopViewName != "StoryScenePop"; game.WaitForGreeting())
            game.Click("@button.close");
        // The story is closed directly through the view stack instead of by a button.
        game.Views.Close(game.Views.TopView!);
        for (game.WaitForGreeting(); game.TopViewName != "TutorialTipsDialog"; game.WaitForGreeting())
            game.Click("@button.close");
        Assert.EndsWith("home", SoundManager.Current.GetBGMFileName());
        InformationUtility.OnLink(game.Views, "TownGameEventTop");
        game.Settle();
        Assert.EndsWith("event", SoundManager.Current.GetBGMFileName());
    }

    [Fact]
    public void ARankUpEndsInOneAnnouncementOfFreshUnits()
    {
        using var game = new GameSession();
        game.GoToTown();
        List<string> heard = [];
        // Responses and unit messages go into one list, so their order can be compared. The unit
        // message is written as "True" or "False".
        using var answers = Broker.Default.Subscribe<ResponseApiMessage>(message => heard.Add(message.ResponseType!.Name));
        using var units = Broker.Default.Subscribe<UpdatedUnitMessage>(message => heard.Add($"{message.IsAfterResponseUnitList}"));
        Broker.Default.Publish(new PlayerRankUpMessage(80, 81));
        game.Settle();
        // Both lists have to be fetched before the one announcement. Chat responses may fall in
        // between and are left out, as are the announcements marked "False".
        Assert.Equal(["UnitListResponse", "DeckListResponse", "True"], heard.Where(name => name != "False" && !name.StartsWith("Chat")));
    }

    // Signs in, and closes all that the home screen opens. Roll Call has stops of its own and is not listed.
    static List<string> Greetings(GameSession game, Action<string>? look = null)
    {
        List<string> views = [];
        game.SignIn();
        for (game.WaitForGreeting(); game.TopViewName is { } view and not "TownHome"; game.WaitForGreeting())
        {
            if (view == "TownLoginBonus")
            {
                game.Click("nextButton");
                continue;
            }
            views.Add(view);
            // Stops a view that reopens each time it is closed, which would otherwise loop without
            // end.
            Assert.True(views.Count < 10, string.Join(' ', views));
            // Runs before the closing click, while the view still has its buttons.
            look?.Invoke(view);
            game.Click(view == "CommonDialog" ? "@dialog_button_back" : "@button.close");
        }
        // Being at home is not enough: a step left over would open something later.
        Assert.Equal(HomeStartStep.None, game.Layer<TownHomeLayer>().Properties.CurrentStep);
        return views;
    }
}
