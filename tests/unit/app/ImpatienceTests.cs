/*
 * Sends input while something else is still under way, such as an opening panel, a slow answer or
 * another view, and checks which view ends on top. PointerScript presses at once without waiting,
 * while Headless.Run and Step let a measured amount of time or frames go by. Game.Settle then lets
 * everything come to rest before the assertions.
 */
using Korvane.Services;
using Korvane.Tour;
using Korvane.Town.Present;
using Pellox.Common;
using Pellox.Common.Chat;

namespace Korvane.Tests;

/// <summary>What happens when the player, or the game itself, does not wait for one thing to end before the next.</summary>
public sealed class ImpatienceTests : SessionTest
{
    /// <summary>
    /// The seed fixes the random input, so a failure can be repeated.
    /// </summary>
    [Theory, InlineData(9), InlineData(22)]
    public void RandomInputNeverLeadsToAnErrorOrADeadEnd(int seed) => new Soak(Game, seed).Play(rounds: 2);

    [Theory, InlineData("other", "@menu.more.title"), InlineData("chat", "@chat.send")]
    public void ADoubleClickOnlyOpensAPanel(string button, string inPanel)
    {
        Game.GoToTown();
        var opener = Game.Find(button);
        PointerScript.Click(opener);
        // The short pause puts the second click in the middle of the panel's opening.
        Headless.Run(.2f);
        PointerScript.Click(opener);
        Game.Settle();

        // The panel is not a view of its own, so the town stays on top. Another name here would
        // mean that the second click had hit something inside the panel.
        Assert.Equal("TownHome", Game.TopViewName);
        Assert.True(Game.Shows(inPanel));
    }

    [Fact]
    public void WhileMessagesAreFetchedAFaceOpensOneCardAndEscStillLeaves()
    {
        Game.GoToTown(Preset.Mid);
        Game.Click("chat");
        Game.Click("universalChatTab");
        var chat = Game.Layer<CommonChatLayer>();
        var face = Game.Find("profileButton");
        FetchSlowly();
        // No frame runs between the three clicks, yet just one profile may be added to the views.
        for (var click = 0; click < 3; click++)
            PointerScript.Click(face);
        Game.Settle();
        Assert.Equal(["TownHome", "TownOtherPlayerProfile"], Game.Views.Views.Select(view => view.Name));

        Game.Back();
        FetchSlowly();
        PointerScript.Press(Key.Escape);
        // One second is less than the three that the answer takes, so the chat must close while
        // the fetch is still running.
        Headless.Run(1);
        Assert.False(chat.IsOpen);

        void FetchSlowly()
        {
            Game.Services.Faults.Add(new Fault("/api/chat/*", FaultKind.Slow) { Delay = TimeSpan.FromSeconds(3) });
            chat.CheckNewMassages();
            // A few frames let the request set out before the test goes on.
            Headless.Step(3);
        }
    }

    [Fact]
    public void TheTickStaysWithTheRegionInForce()
    {
        Game.GoToTown();
        Game.Open("TownHomeMenuOption");
        Game.Click("@settings.region");
        var region = Scenes.Find<Pellox.Town.Home.MenuOptionRegion>()!;
        Game.Click(region.jpButton);
        Game.Back();
        // Backing out of the question undoes the tick, which returns to the region still in force.
        Assert.Equal((false, true), (region.jpButton.IsOn, region.enButton.IsOn));

        // Enter must not set off the region button again, so no dialog may appear over the town.
        PointerScript.Press(Key.Enter);
        Game.Settle();
        Assert.Equal("TownHome", Game.TopViewName);
    }

    [Theory, InlineData(true), InlineData(false)]
    public void AnAnswerThatOpensAViewKeepsItAndLosesTheDialog(bool replaces)
    {
        Game.GoToTown();
        // The dialog is the second view, above the town. With 1 the note takes its place, and with
        // 2 the note is put above it. In both cases one step back reaches the town, so the dialog
        // is gone.
        Game.Open("CommonDialog", new CommonDialogProperties
        {
            PrimaryButton = "Go",
            PrimaryButtonAction = () => Game.Views.Replace(replaces ? 1 : 2, "TownHomeMenuNote"),
        });

        Game.Click("Go");
        Assert.Equal("TownHomeMenuNote", Game.TopViewName);

        Game.Back();
        Assert.Equal("TownHome", Game.TopViewName);
    }

    [Theory, InlineData(true), InlineData(false)]
    public void AnErrorDialogComesAgainWhenAnotherViewGetsInItsWay(bool replaces)
    {
        Game.GoToTown();
        // One call fails with status 500, so the retry further down succeeds.
        Game.Services.Faults.Add("/api/home/=500:1");
        new HomeRequest().ToTask().AddToTaskQueue();
        Game.WaitFor(() => Game.TopViewName == "CommonDialog");

        Game.Views.Replace(replaces ? 1 : 2, "TownPresentDialog");
        Game.Settle();
        // The error dialog must have returned above the present dialog for this button to be
        // found. After the retry the present dialog is open and in front again.
        Game.Click("@dialog_button_retry");
        Assert.Equal(DialogState.Opened, Game.Layer<TownPresentDialogLayer>().dialog.DialogState);

        Game.Back();
        Assert.Equal("TownHome", Game.TopViewName);
    }
}
