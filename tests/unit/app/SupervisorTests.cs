/*
 * Makes requests fail in many ways and checks that the supervisor always brings the player to a
 * screen that can be used. Faults are added to the local services by route; Send queues a request,
 * and its callbacks write words into a shared list whose order is then compared. Most tests answer
 * the question that comes up, by another try or by the title, and look at what became of the
 * screen below. Others cover a failed session renewal, a broken scene move, and errors handled
 * beside the queue.
 */
using System.Collections.Concurrent;
using Korvane.Services;
using Korvane.Tour;
using Korvane.Town.StageUpPass;
using Pellox.Common;
using Pellox.Common.Chat;
using Pellox.SceneLoaders;
using Pellox.Scenario;

namespace Korvane.Tests;

public sealed class SupervisorTests : SessionTest
{
    const string Route = "/api/agreement/status";
    const string Retry = "@dialog_button_retry";
    const string ToTitle = "@dialog_button_title";

    /// <summary>
    /// Holds the path of every request since the session began, so tests clear it just before the
    /// part they count.
    /// </summary>
    readonly ConcurrentQueue<string> requests = new();
    /// <summary>
    /// Collects the callbacks' words in the order they were called; that order is part of what the
    /// tests compare.
    /// </summary>
    readonly List<string> heard = [];

    public SupervisorTests() => Game.Services.Requested += requests.Enqueue;

    static TaskQueue Queue => TaskQueue.Current;

    /// <summary>
    /// A number after the colon says how often the fault strikes; without one it stays. So
    /// "refused:2" with two retries makes three sends, the last of which succeeds. "expired:2" also
    /// makes three, but with no click, since the session is renewed unasked. With a lasting
    /// "expired" the question comes after the third send.
    /// </summary>
    [Theory]
    [InlineData("500:1", Retry, 2, "ok next", "CommonTerms")]
    [InlineData("broken:1", Retry, 2, "ok next", "CommonTerms")]
    [InlineData("refused:2", $"{Retry} {Retry}", 3, "ok next", "CommonTerms")]
    [InlineData("refused:3", $"{Retry} {Retry} {ToTitle}", 3, "givenUp", "TitleTop")]
    [InlineData("500:1", ToTitle, 1, "givenUp", "TitleTop")]
    [InlineData("expired:2", "", 3, "ok next", "CommonTerms")]
    [InlineData("expired", ToTitle, 3, "givenUp", "TitleTop")]
    [InlineData("NORSA.AUTHENTICATION.SESSION_EXPIRED:1", "", 2, "error ok next", "CommonTerms")]
    [InlineData("maintenance", "@button.close", 1, "givenUp", "TitleTop")]
    [InlineData("Korvane.Maintenance.WorldMaintenanceError", "@button.close", 1, "error givenUp", "TitleTop")]
    [InlineData("Korvane.VersionSetting.NotFoundDlcVersionError", "@update.store @quit.button", 1, "givenUp", "TitleTop")]
    [InlineData("NORSA.AUTHENTICATION.DEVICE_REVOKED", ToTitle, 1, "givenUp", "TitleTop")]
    [InlineData("Korvane.Unheard.OfError", ToTitle, 1, "givenUp", "TitleTop")]
    [InlineData("Korvane.DlcVersion.DlcVersionError", ToTitle, 1, "error givenUp", "TitleTop")]
    [InlineData("Korvane.Player.PlayerNotExistsError", ToTitle, 1, "error givenUp", "TitleTop")]
    [InlineData("Korvane.Guild.NotFulfillJoinConditionError", "@dialog_button_back", 1, "error givenUp", "CommonTerms")]
    [InlineData("Korvane.Announcement.BodyTextNotFoundError", "Esc", 1, "error givenUp refresh", "CommonTerms")]
    [InlineData("Korvane.Earn.HomeApiOverCountHomeAPIError:3", $"{Retry} {Retry} {Retry}", 4, "error error error ok next", "CommonTerms")]
    [InlineData("Korvane.Coin.BirthdateDoesNotRegisterError", "", 1, "error givenUp next", "CommonTerms")]
    [InlineData("Korvane.Player.SameNameError", "", 1, "error givenUp", "CommonTerms")]
    [InlineData("Korvane.Maintenance.GuildRaidMaintenanceError", "@dialog_button_home", 1, "error givenUp", "TownHome")]
    [InlineData("Korvane.Guild.MemberNotFoundError", "@dialog_button_home", 1, "error givenUp", "TownHome")]
    public void EveryFailureEndsOnAScreenThatAnswers(string fault, string clicks, int sends, string callbacks, string endView)
    {
        // Rows that end at home start there, because the home button needs a town to return to.
        if (endView == "TownHome")
            Game.GoToTown(Preset.New);
        else
            Game.GoToTitle();
        Game.Open("CommonTerms", new TermsProperties { Body = "Any screen" });
        // Forgets what the way here and the opened screen have asked for, so that only the sends
        // of this request count.
        requests.Clear();
        // Only a return that asks for a refresh is noted; ordinary closings would add words to
        // every row.
        using var refresh = Broker.Default.Subscribe<OnLayerResumeWithPropertiesMessage>(message =>
            heard.AddRange(message.Properties is PopCommonDialogProperties { IsRefresh: true } ? ["refresh"] : []));

        Send(fault);
        foreach (var button in clicks.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            if (button == "Esc")
                Game.Back();
            else
                Game.Click(button);
        }

        Assert.Equal((sends, callbacks), (requests.Count(path => path == Route), string.Join(' ', heard)));
        Assert.Equal(endView, Game.TopViewName);
        // An unreadable answer is the one fault here that is logged as a problem. The call also
        // takes it away, which the base class demands at the end.
        Assert.Equal(fault.StartsWith("broken"), Game.TakeProblems() is [_]);
        // Whatever the outcome, no task, resume block, tap blocker or disabled input may remain,
        // or the screen would be visible but dead.
        Assert.False(Queue.HasTasks() || ViewLayer.IsBlockResume || ComponentLocator.Get<TapBlocker>().IsBlocking || !Input.IsEnabled);
    }

    [Fact]
    public void EveryHiccupHasAllTries()
    {
        Game.GoToTitle();
        // Runs RetryMaxCount + 2 times, each with one failure and one retry. A counter of tries
        // carried over from one request to the next would pass the limit before the loop ends.
        for (var hiccup = 0; hiccup <= AppTasksSupervisor.RetryMaxCount + 1; hiccup++)
        {
            Send("500:1");
            Game.Click(Retry);
        }
        Assert.Equal(AppTasksSupervisor.RetryMaxCount + 2, heard.Count(what => what == "ok"));
    }

    /// <summary>The server has carried out what "broken" answers, and knows the request again by its id alone.</summary>
    [Theory, InlineData("expired", "broken"), InlineData("broken", "expired")]
    public void OneClickPostsOnceWhateverBefallsTheAnswer(string first, string second)
    {
        Game.GoToTown();
        var posted = 0;
        // Both faults strike once, so the third send gets through. The expired session is renewed
        // without a question and the broken answer asks one, so a single retry is enough in either
        // order.
        foreach (var fault in (string[])[first, second])
            Game.Services.Faults.Add($"/api/chat/post_message={fault}:1");
        // The answer lists the messages on the server, so a request carried out twice would count
        // two.
        new ChatPostMessageRequest(ChatTabType.World, isFixed: false, "Once", stampId: 0).ToTask()
            .OnResponse(answer => posted = answer.messages.Count(message => message.message == "Once")).AddToTaskQueue();
        Game.Settle();
        Game.Click(Retry);
        Assert.Equal(1, posted);
        Game.TakeProblems();
    }

    /// <summary>The screen's purse and routine outlast the question, which the back key neither answers nor passes on.</summary>
    [Fact]
    public void AfterAnotherTryTheScreenGoesOnWhereItWas()
    {
        Game.GoToTown(Preset.Mid);
        Game.Open("TownStageUpPass");
        var layer = Game.Layer<TownStageUpPassLayer>();
        // The routine halts on its request, which fails, so the question is open once the game has
        // settled.
        layer.StartRoutine(AskAndGoOn());
        Game.Settle();
        // Drops the first send. The single route found later is the retry, which also shows that
        // the screen did not load itself again.
        requests.Clear();
        // The back key must leave the question open; the retry below is what answers it.
        Game.Back();
        Assert.Equal("CommonDialog", Game.TopViewName);

        Game.Click(Retry);
        Assert.Equal(["goes on"], heard);
        Assert.Equal([Route], requests);
        Assert.NotNull(Scenes.Find<CommonWalletBar>()!.CurrentItems);
        Game.Back();
        Assert.Equal("TownHome", Game.TopViewName);

        IEnumerator AskAndGoOn()
        {
            Game.Services.Faults.Add($"{Route}=500:1");
            // Resumes only when the request is over for good, not at its first failure, so the
            // word is added once.
            yield return layer.Send(new AgreementStatusRequest()).WaitUntilOver();
            heard.Add("goes on");
        }
    }

    [Fact]
    public void WhatIsWatchedHaltsUntilTheQuestionIsAnswered()
    {
        Game.GoToTown(Preset.Mid);
        var fight = Game.Watch(new() { BattleResult = Game.Duel(seed: 3) }).Context;
        Halts("Battle", () => fight.CurrentBattleMilliseconds);
        Game.OpenStory("Home001");
        // The movie has to be playing already, or its standing still would prove nothing.
        Game.ReadUntil(() => Game.Layer<ScenarioLayer>().movie.player.IsPlaying);
        Halts("StoryScenePop", () => Game.Layer<ScenarioLayer>().movie.player.Progress);
        MovieStops.PlayList(Game);
        Halts(MovieUtility.PlayerViewName, () => Game.Layer<CommonMoviePlayerLayer>().moviePlayer.moviePlayer.Progress);

        // Takes a reading that grows while the thing is playing. It must stand still while the
        // question is open and grow again after the retry. The view is closed at the end so that
        // the next one starts from below it.
        void Halts(string viewName, Func<float> place)
        {
            Send("500:1");
            // Send has let the game settle, so the question is already up when this reading is
            // taken.
            var halted = place();
            Headless.Run(2);
            Assert.Equal(halted, place());

            Game.Click(Retry);
            Assert.Equal(viewName, Game.TopViewName);
            Game.WaitFor(() => place() > halted);
            Game.Views.Close(Game.Views.TopView!);
            Game.Settle();
        }
    }

    [Fact]
    public void AScreenThatComesOverTheQuestionCoversWhatGoesOnBelow()
    {
        Game.GoToTown(Preset.Mid);
        Game.Open("TownStageUpPass");
        var layer = Game.Layer<TownStageUpPassLayer>();
        Send("500:1");
        // Opened while the question is up: it goes beneath the question but over the pass, which
        // is therefore hidden.
        Game.Open("CommonTerms", new TermsProperties { Body = "Any screen" });
        Assert.Equal(("CommonDialog", false), (Game.TopViewName, layer.Node.ActiveInHierarchy));

        Game.Click(Retry);
        // The retry has removed the question, so this closes the terms and brings the pass back.
        Game.Back();
        Assert.Equal(("TownStageUpPass", true), (Game.TopViewName, layer.Node.ActiveInHierarchy));
        Assert.NotNull(Scenes.Find<CommonWalletBar>()!.CurrentItems);
    }

    /// <summary>As when a guild has been founded, and the request that comes with its new screen fails while the sheet closes.</summary>
    [Fact]
    public void TheScreenBelowASheetThatClosesUnderTheQuestionHearsOfIt()
    {
        Game.GoToTown(Preset.Mid);
        Game.Open("TownStageUpPass");
        Game.Open("CommonTerms", new TermsProperties { Body = "Any sheet" });
        using var answers = Broker.Default.Subscribe<OnLayerResumeWithPropertiesMessage>(
            message => heard.Add($"{message.FromViewName} closed"));
        Send("500:1");
        // Closes the sheet while the question still lies over it.
        Game.Layer<CommonTermsDialogLayer>().CloseView();

        Game.Click(Retry);
        // The pass hears of the closing before the request's answer, and neither is lost.
        Assert.Equal(("TownStageUpPass", "CommonTerms closed ok next"), (Game.TopViewName, string.Join(' ', heard)));
    }

    [Fact]
    public void SessionThatCannotBeRenewedLeadsToTheTitle()
    {
        Game.GoToTitle();
        // The renewal fails as well, so the expired session cannot be mended unasked.
        Game.Services.Faults.Add("/das/access_token=500:1");
        Send("expired");
        Assert.True(Game.Shows("@dialog_message_session_failed"));
        // Taking the logged problem here also keeps the base class from failing the test.
        Assert.Contains("Session Failed", Assert.Single(Game.TakeProblems()));
        Game.Click(ToTitle);
        Assert.Equal("TitleTop", Game.TopViewName);
    }

    [Fact]
    public void BrokenMoveOffersARestartFromTheLoadingScene()
    {
        Game.GoToTitle();
        new SceneTransitionTask(new Nowhere()).AddToTaskQueue();
        Game.Settle();
        Assert.NotEmpty(Game.TakeProblems());
        Game.Click("@dialog_button_reboot");
        Assert.Equal("TitleTop", Game.TopViewName);
    }

    [Fact]
    public void SignInInsideTheMoveToTheTownIsSupervisedToo()
    {
        Game.GoToTitle();
        // Two failures serve two moves: the first is given up at the title, the second is met by a
        // retry, after which sign-in succeeds.
        Game.Services.Faults.Add("/api/player/signin=500:2");
        new SceneTransitionTask(new TownLoader()).AddToTaskQueue();
        Game.Settle();
        Game.Click(ToTitle);
        Assert.Equal("TitleTop", Game.TopViewName);

        new SceneTransitionTask(new TownLoader()).AddToTaskQueue();
        Game.Settle();
        Game.Click(Retry);
        Assert.Equal("Town", Scenes.Active.Name);
    }

    /// <summary>
    /// These codes go straight to the handler, without a task. An unheard-of code yields no result
    /// yet still leads to the title, and maintenance shows its own dialog without one.
    /// </summary>
    [Theory]
    [InlineData("NORSA.AUTHENTICATION.SESSION_EXPIRED", true, "TitleTop")]
    [InlineData("Korvane.Unheard.OfError", false, "TitleTop")]
    [InlineData("Korvane.DlcVersion.DlcVersionError", true, "CommonDialog")]
    [InlineData("NORSA.MAINTENANCE", false, "CommonMaintenanceDialog")]
    public void ErrorBesideTheQueueAnswersItsRow(string code, bool hasRow, string view)
    {
        Game.GoToTitle();
        var handling = ComponentLocator.Get<AppTasksSupervisor>().AsyncApiErrorHandle(code);
        Game.WaitFor(() => handling.IsDone);
        Game.Settle();
        Assert.Equal((hasRow, view), (handling.Result is not null, Game.TopViewName));
    }

    void Send(string fault)
    {
        // The fault is added before the request is queued, so that the very first send meets it.
        Game.Services.Faults.Add($"{Route}={fault}");
        // Each callback leaves its own word: an answer, an error, giving up, and the step chained
        // behind the task.
        new AgreementStatusRequest().ToTask().OnResponse(_ => heard.Add("ok"), _ => heard.Add("error"), () => heard.Add("givenUp"))
            .AddToTaskQueue().Then(_ => heard.Add("next"));
        Game.Settle();
    }

    /// <summary>
    /// Names a scene that cannot be loaded, which makes the move fail.
    /// </summary>
    sealed class Nowhere : BaseLoader
    {
        public override string SceneName => nameof(Nowhere);
    }
}
