using Korvane.Tutorial.Sequences;

namespace Korvane.Tests;

public sealed class TutorialSequenceTests : SessionTest
{
    static bool IsPlaying => ComponentLocator.Get<TutorialSequenceManager>().IsPlaying;

    [Fact]
    public void UnaskedTipsCloseOnlyAfterTheirLastPage()
    {
        var lastPages = 0;
        Game.GoToTown();
        Game.Open(TipsPropertiesBase.ViewName,
            new TutorialTipsDialogProperties { TipsType = TutorialTipsType.ProduceStage, OnLastPageAction = () => lastPages++ });
        Game.Back();
        Assert.Equal((TipsPropertiesBase.ViewName, 0), (Game.TopViewName, lastPages));
        Assert.True(Game.Shows("@TutorialTipsDialogLayer-Toast"));

        Game.Click("rightButton");
        Game.Click("leftButton");
        Game.Back();
        Assert.Equal(("TownHome", 1), (Game.TopViewName, lastPages));
    }

    [Theory]
    [InlineData("/api/pvp")]
    [InlineData("/api/player/tutorial/progress")]
    public void ASequenceThatCannotGoOnLetsGoAndComesAgainAtTheNextSignIn(string route)
    {
        Game.GoToTown();
        Game.Forget(TutorialAfterSignupType.Pvp);
        var path = route == "/api/pvp" ? new Network.Apis.PvpRequest().GetPath : route;
        Game.Services.Faults.Add($"{path}=Korvane.NgWord.NgWordToastError");
        Game.FollowTips();
        Headless.Run(2);
        Assert.False(IsPlaying);
        Assert.False(TutorialSequenceManager.IsFinished(TutorialAfterSignupType.Pvp));
        Assert.DoesNotContain(Hold.Open, hold => hold.ToString()!.Contains(nameof(TutorialSequenceManager)));

        Game.Services.Faults.Clear();
        Game.Start();
        Game.GoToTown();
        Game.FollowTips();
        Assert.True(TutorialSequenceManager.IsFinished(TutorialAfterSignupType.Pvp));
    }

    [Fact]
    public void WithoutTheLetterTheFirstCallCountsAsSeen()
    {
        Game.GoToTown();
        Game.Services.Game.EditPlayer(ledger =>
            ledger.Player.Holdings.RemoveAll(held => held is { Type: ItemType.consumable_item, Id: 41 }));
        Game.Forget(TutorialAfterSignupType.GachaFirst);
        Assert.Equal(0, Game.FollowTips());
        Assert.True(TutorialSequenceManager.IsFinished(TutorialAfterSignupType.GachaFirst));
    }
}
